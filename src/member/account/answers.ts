import type { Question, QuestionSet } from '@/services/member/aboutMember';

export interface Option {
  /** The answer's code. */
  value: string;
  label: string;
  selected: boolean;
  /** Where somebody's family comes from, for answers that ask further. */
  subItems: readonly { value: string; code: string; type: string; selected: boolean }[];
}

/** The answers to the only question of a set. */
export const optionsOf = (set: QuestionSet | undefined): Option[] =>
  (set?.questions?.[0]?.answers ?? []).map(({ value = '', selectedCode = '', selected, subItems = [] }) => ({
    value: selectedCode,
    label: value,
    selected: selected === true,
    subItems: subItems.map(item => ({
      value: item.value ?? '',
      code: item.code ?? '',
      type: item.type ?? '',
      selected: item.selected === true,
    })),
  }));

const YES = '1';
const DECLINED = 'D';
const chosenIn = ({ answers = [] }: Question) => answers.filter(({ selected }) => selected);

/** Such as "Hearing, Vision: Low vision". */
export function summaryOf(set: QuestionSet | undefined, words: { none: string; declined: string }): string {
  const { questions = [], branchingQuestions = [] } = set ?? {};
  const others = questions.filter(({ code }) => code !== 'Q15');
  const parts = [
    ...others
      .filter(question => chosenIn(question).some(({ selectedCode }) => selectedCode === YES))
      .map(({ disabilityTypeText = '' }) => disabilityTypeText),
    ...branchingQuestions
      .filter(question => question.selected && question.code === 'Q15a' && chosenIn(question).length)
      .map(question => `${question.disabilityTypeText}: ${chosenIn(question)[0]?.value ?? ''}`),
  ];
  const hasDeclined = others.some(question =>
    chosenIn(question).some(({ selectedCode }) => selectedCode === DECLINED),
  );
  const isAnswered = [...questions, ...branchingQuestions].some(question => chosenIn(question).length);
  const nothing = isAnswered ? words.none : '';
  return parts.filter(Boolean).join(', ') || (hasDeclined ? words.declined : nothing);
}
