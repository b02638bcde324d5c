import type { GivenAnswer, QuestionAnswer, VendorQuestion } from '@/services/member/appointments';
import type { AnsweredQuestion } from '../state';

type Answers = readonly QuestionAnswer[];

const WRITTEN = ['input', 'date'];
const CHOSEN = ['radio', 'list', 'checkbox'];

/** Whether the member can answer this question. Offices sometimes use unknown kinds of input, or send no choices. */
export const canBeAnswered = ({ questionUI = '', answers = [] }: VendorQuestion) =>
  WRITTEN.includes(questionUI) ||
  (CHOSEN.includes(questionUI) && answers.some(({ answerLabel }) => answerLabel));

/** The values of the chosen options, or the typed text. Empty without an answer. */
export function answerIn({ questionUI = '', answers = [] }: VendorQuestion): string | readonly string[] {
  if (WRITTEN.includes(questionUI)) return answers[0]?.answerValue ?? '';
  const chosen = answers.filter(({ selected }) => selected).map(({ answerValue = '' }) => answerValue);
  if (questionUI === 'checkbox') return chosen.length ? chosen : '';
  return chosen[0] ?? '';
}

/** Converts a day from the offices' format, "03-05-1980", to the app's, "1980-03-05". */
export const dayIn = (written: string) => written.replace(/^(\d\d)-(\d\d)-(\d{4})$/, '$3-$1-$2');

/** The answer in the office's words, for the review. */
export const wordsOf = ({ questionUI = '', answers = [] }: VendorQuestion): string[] =>
  WRITTEN.includes(questionUI)
    ? [answers[0]?.answerValue ?? ''].filter(Boolean)
    : answers.flatMap(({ selected, answerLabel }) => (selected && answerLabel ? [answerLabel] : []));

export const write = (answers: Answers, answerValue: string): Answers => [
  { ...answers[0], answerValue },
  ...answers.slice(1),
];

export const choose = (answers: Answers, position: number): Answers =>
  answers.map((answer, place) => ({ ...answer, selected: place === position }));

const saysNone = ({ answerValue }: QuestionAnswer) => answerValue === 'None' || answerValue === 'none';

/** Selecting "None" clears the other options, and the other way round. */
export function tick(answers: Answers, position: number): Answers {
  const pressed = answers[position];
  if (pressed && saysNone(pressed)) return choose(answers, position);
  return answers.map((answer, place) => ({
    ...answer,
    selected: place === position ? !answer.selected : Boolean(answer.selected) && !saysNone(answer),
  }));
}

export const givenAnswer = (question: VendorQuestion): GivenAnswer => ({
  questionId: question.questionId ?? '',
  answerValue: answerIn(question),
  workflowNodeId: question.nodeId ?? '',
  questionUI: question.questionUI ?? null,
});

interface Questionnaire {
  questions: readonly VendorQuestion[];
  answered: readonly (AnsweredQuestion | undefined)[];
}

const unanswered = (question: VendorQuestion): VendorQuestion => ({
  ...question,
  answers:
    question.questionUI === 'input' ? [] : question.answers?.map(answer => ({ ...answer, selected: false })),
});

/**
 * The questionnaire after an answer. Later pages depended on the earlier answer, so they are removed and requested
 * again. The other questions on the same page stay, and so do the closing questions, but without their answers.
 */
export function withAnswer(
  { questions, answered }: Questionnaire,
  position: number,
  answers: Answers,
): Questionnaire & { isCutShort: boolean } {
  const question = questions[position];
  if (!question) return { questions, answered, isCutShort: false };
  const now = { ...question, answers };
  const isClosing = question.isOperationalQuestion === true;
  const isChanged = JSON.stringify(answerIn(question)) !== JSON.stringify(answerIn(now));
  const endOfPage = answered.findIndex((entry, place) => place >= position && entry?.endsPage);
  const isCutShort = isChanged && !isClosing && endOfPage !== -1 && endOfPage < questions.length - 1;
  const end = isCutShort ? endOfPage + 1 : questions.length;
  const later = questions.slice(position + 1, end);
  const losesAnswers = isClosing && isChanged && answered[position]?.visitedPage === true;
  const entry: AnsweredQuestion = {
    ...answered[position],
    visitedPage: true,
    questionId: question.questionId ?? '',
    answer: answerIn(now),
    isOperationalQuestion: isClosing,
  };
  const before = Array.from({ length: position }, (_, place) => answered[place]);
  return {
    questions: [...questions.slice(0, position), now, ...(losesAnswers ? later.map(unanswered) : later)],
    answered: [...before, entry, ...(losesAnswers ? [] : answered.slice(position + 1, end))],
    isCutShort,
  };
}
