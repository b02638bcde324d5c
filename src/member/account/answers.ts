import { createSelector } from 'reselect';
import type { Question, QuestionSet } from '@/services/member/aboutMember';
import { myAccount } from '../account';

const NO_SETS: readonly QuestionSet[] = [];

const setOf = (kind: string) =>
  createSelector([(root: object) => myAccount.read(root).myAccountRELDSuccess?.data ?? NO_SETS], sets =>
    sets.find(({ id }) => id === kind),
  );

/** The plan's questions about the member as a person, each with the answers so far. */
export const getMyAccountEthnicityData = setOf('Ethnicity');
export const getMyAccountRaceData = setOf('Race');
export const getMyAccountDisabilityData = setOf('Disability');

export interface Option {
  /** The answer's code. */
  value: string;
  label: string;
  selected: boolean;
  /** Countries of origin, for answers that ask for them. */
  subItems: readonly { value: string; code: string; type: string; selected: boolean }[];
}

interface Answered {
  label: string;
  selected?: boolean;
  subItems?: Option['subItems'];
}

/** Such as "Asian (India), White". */
export const inWords = (options: readonly Answered[]) =>
  options
    .filter(({ selected }) => selected)
    .map(({ label, subItems = [] }) => {
      const countries = subItems.filter(({ selected }) => selected).map(({ value }) => value);
      return countries.length ? `${label} (${countries.join(', ')})` : label;
    })
    .join(', ');

/** The answers to a set's only question. */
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

export const getEthnicity = createSelector([getMyAccountEthnicityData], optionsOf);
export const getRace = createSelector([getMyAccountRaceData], optionsOf);

const YES = '1';
const DECLINED = 'D';
const chosenIn = ({ answers = [] }: Question) => answers.filter(({ selected }) => selected);

/** Such as "Hearing, Vision: Low vision, Letters in large print". */
export function summaryOf(set: QuestionSet | undefined, words: { none: string; declined: string }): string {
  const { questions = [], branchingQuestions = [] } = set ?? {};
  const others = questions.filter(({ code }) => code !== 'Q15');
  const said = (question: Question, wanted: string) =>
    chosenIn(question).some(({ selectedCode }) => selectedCode === wanted);
  const help = questions.find(({ code }) => code === 'Q15');
  const needsHelp = help && said(help, YES) ? help : undefined;
  const parts = [
    ...others
      .filter(question => said(question, YES))
      .map(({ disabilityTypeText = '' }) => disabilityTypeText),
    ...branchingQuestions
      .filter(
        question =>
          // Plans may keep the level of help of somebody who no longer needs any.
          (needsHelp || !help) && question.selected && question.code === 'Q15a' && chosenIn(question).length,
      )
      .map(question => `${question.disabilityTypeText}: ${chosenIn(question)[0]?.value ?? ''}`),
    ...branchingQuestions
      .filter(({ code }) => needsHelp && code === 'Q15b')
      .flatMap(question => chosenIn(question).map(({ value = '' }) => value)),
  ];
  parts.push(...others.map(({ personalEnteredText = '' }) => personalEnteredText));
  if (!parts.some(Boolean) && needsHelp) parts.push(needsHelp.disabilityTypeText ?? '');
  const hasDeclined = questions.some(question => said(question, DECLINED));
  const isAnswered = [...questions, ...branchingQuestions].some(question => chosenIn(question).length);
  const nothing = isAnswered ? words.none : '';
  return parts.filter(Boolean).join(', ') || (hasDeclined ? words.declined : nothing);
}
