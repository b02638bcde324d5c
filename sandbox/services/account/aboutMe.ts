import {
  aboutMemberOperations,
  type DisabilityAnswer,
  type Question,
} from '../../../src/services/member/aboutMember';
import { type Answers, answersOf, firstAnswers } from '../../account/aboutMe';
import { checkMayChange } from '../../account/rights';
import { type Asking, answer, refuse } from '../../answering';
import type { DemoMember } from '../../members/members';
import { contractOf, languageOf, ownerOf, seesIntimate } from '../../members/openPlan';
import { personSeen } from '../../members/peopleSeen';
import { memoryOf } from '../../memory';
import { tellOfHelp } from '../../post/tellOfHelp';
import { aboutMe } from '../../texts/en/account/aboutMe';

const LANGUAGES = Object.keys(aboutMe.contactLanguages);

/** Others on the plan have numbers. Helpers can't see or give answers for adults who haven't asked them for help. */
function placeOf(asking: Asking, kind: string, personNumber: string) {
  if (personNumber) personSeen(asking, personNumber);
  // Each plan has its own numbers.
  return personNumber ? [kind, contractOf(asking), personNumber].join(' ') : kind;
}

/** The codes of the answers by kind of question, which are the same in all languages. */
function chosenBy(asking: Asking, personNumber = '') {
  if (!seesIntimate(asking)) throw refuse(451);
  if (!personNumber) return answersOf(ownerOf(asking));
  const place = placeOf(asking, 'aboutMe', personNumber);
  return memoryOf(ownerOf(asking)).get(place, (): Answers => new Map());
}
/** Members whose plan started in Spanish prefer Spanish, whatever language they choose for the app later. */
const firstLanguages = ({ plans }: DemoMember) =>
  firstAnswers(plans.some(({ flags }) => flags.isEnglish === false) ? 'es' : 'en').languages;
const languagesOf = (asking: Asking, personNumber = '') =>
  memoryOf(ownerOf(asking)).get(placeOf(asking, 'contactLanguages', personNumber), () =>
    firstLanguages(ownerOf(asking)),
  );

const EDUCATION = 'Education Level';
const COUNTRY = 'Country of Origin/Ancestry';

const questionsFor = (call: Asking, personNumber?: string) => {
  const chosen = chosenBy(call, personNumber);
  const isChosen = (kind: string, code = '') => chosen.get(kind)?.includes(code) ?? false;
  const answered = (set: string, question: Question): Question => {
    const kind = set === 'Disability' ? (question.code ?? '') : set;
    const answers = question.answers?.map(option => ({
      ...option,
      selected: isChosen(kind, option.selectedCode),
      ...(option.subItems && {
        subItems: option.subItems.map(item => ({ ...item, selected: isChosen(COUNTRY + kind, item.code) })),
      }),
    }));
    const [typed] = chosen.get(kind) ?? [];
    if (!answers) return { ...question, personalEnteredText: typed, selected: Boolean(typed) };
    return { ...question, answers, selected: answers.some(({ selected }) => selected) };
  };
  return firstAnswers(languageOf(call)).sets.map(({ id, questions, branchingQuestions }) => ({
    id,
    questions: questions?.map(question => answered(id, question)),
    branchingQuestions: branchingQuestions?.map(question => answered(id, question)),
  }));
};

/** Replaces the answers to the kinds of questions that it gets. */
function keep(
  asking: Asking,
  kinds: readonly (readonly [kind: string, code?: string])[],
  personNumber?: string,
) {
  // Otherwise, a helper could send something that no page can show, and the member couldn't open theirs any more.
  if (kinds.flat().some(text => typeof (text ?? '') !== 'string')) throw refuse(400, 'Answers are texts');
  const chosen = chosenBy(asking, personNumber);
  for (const [kind] of kinds) chosen.delete(kind);
  for (const [kind, code = ''] of kinds) chosen.set(kind, [...(chosen.get(kind) ?? []), code]);
}

const keptAnswer = ({ code = '', selectedCode, text, optType, optValue }: DisabilityAnswer) =>
  [code, optType && optValue !== '1' ? '' : (text ?? selectedCode)] as const;

answer(aboutMemberOperations, {
  getMyAccountRELD: call => ({ data: questionsFor(call, call.request.personNumber) }),
  updateEthnicityRace: call => {
    checkMayChange(call);
    // The member hears of changes to the questions about disabilities, which have numbers.
    if (call.request.request.some(({ type }) => /^Q\d/.test(type)))
      throw refuse(400, 'This is a question about disabilities');
    const [first] = call.request.request;
    // Ethnicity and race each have countries of their own, which change with them.
    const country = COUNTRY + first?.type;
    const kinds = call.request.request.map(
      ({ type, selectedCode }) => [type === COUNTRY ? country : type, selectedCode] as const,
    );
    keep(call, [[country], ...kinds], first?.personNumber);
    return { responseCode: '0' };
  },
  updateDisabilityInfo: call => {
    checkMayChange(call);
    keep(call, call.request.request.map(keptAnswer), call.request.request[0]?.personNumber);
    // The answers decide, for instance, whether letters come in large print.
    tellOfHelp(call, 'contactByHelper');
    return { responseCode: '0' };
  },
  getEducationLevel: call => ({
    data: firstAnswers(languageOf(call)).education.map(level => ({
      ...level,
      selected: chosenBy(call).get(EDUCATION)?.includes(level.value) ?? false,
    })),
  }),
  getLanguagePref: call => ({ data: languagesOf(call, call.request.personNo) }),
  setLanguagePref: call => {
    checkMayChange(call);
    const { preferenceSpoken, preferenceWritten } = call.request;
    // Otherwise, a helper could enter any text here, which the member would read as the plan's.
    if ([preferenceSpoken, preferenceWritten].some(chosen => chosen && !LANGUAGES.includes(chosen)))
      throw refuse(400, 'There is no such language');
    for (const language of languagesOf(call, call.request.personNumber))
      language.value = String(Reflect.get(call.request, language.type ?? '') ?? language.value);
    tellOfHelp(call, 'contactByHelper');
    return { responseCode: 'ICV000' };
  },
});
