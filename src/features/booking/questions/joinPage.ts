import type { QuestionPage, VendorQuestion } from '@/services/member/appointments';

const isTicked = ({ questionUI = '' }: VendorQuestion) => questionUI.includes('checkbox');

/** Removes the selections that the office sends, because only the member should make them. */
const unticked = ({ answers = [], ...question }: VendorQuestion): VendorQuestion => ({
  ...question,
  answers: answers.map(({ answerId = '', answerLabel = '', answerValue = '' }) => ({
    answerId,
    answerLabel,
    answerValue,
    selected: false,
  })),
});

const fresh = (question: VendorQuestion): VendorQuestion => {
  if (isTicked(question)) return unticked(question);
  return question.questionUI === 'input' ? { ...question, answers: [] } : question;
};

const pageOf = ({ questions = [] }: QuestionPage) =>
  questions[0] && isTicked(questions[0]) ? questions.map(unticked) : questions;

const closingOf = ({ operationalQuestion = [] }: QuestionPage) =>
  operationalQuestion.map(question => fresh({ ...question, isOperationalQuestion: true }));

const eachOnce = (questions: readonly VendorQuestion[]) => {
  const ids = questions.map(({ questionId }) => questionId);
  return questions.filter(({ questionId }, place) => ids.indexOf(questionId) === place);
};

/** The questions on a page. The last page includes the closing questions. */
const questionsOn = (page: QuestionPage) => [...pageOf(page), ...(page.lastQuestion ? closingOf(page) : [])];

export const firstQuestions = (page: QuestionPage | null) => (page ? eachOnce(questionsOn(page)) : []);

/** Appends the questions of a new page. Undefined if the page has none. */
export function joinPage(held: readonly VendorQuestion[], page: QuestionPage | null) {
  const added = page ? questionsOn(page) : [];
  return held.length && added.length ? eachOnce([...held, ...added]) : undefined;
}
