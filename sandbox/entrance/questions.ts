import type { QuestionsAndAnswers } from '../../src/services/registration/accounts';
import { emailOf } from '../account/books';
import { userIdOf } from '../members/accounts';
import type { DemoMember } from '../members/members';
import { languageOf } from '../members/openPlan';
import { memoryOf } from '../memory';
import { entrance as en } from '../texts/en/registration/entrance';
import { entrance as es } from '../texts/es/registration/entrance';
import { isSame } from './isSame';
import { getsLetters } from './placeOnFile';

const FIRST: QuestionsAndAnswers = {
  Q1: 'What was the name of your first pet?',
  A1: 'Rex',
  Q2: 'In which town were you born?',
  A2: 'Linden',
  Q3: 'What was your first job?',
  A3: 'Baker',
};

/** Members who get their codes by letter, or whom the plan can't write to, don't have any questions. */
const firstOf = (member: DemoMember) =>
  userIdOf(member) && !getsLetters(member) && emailOf(member) ? FIRST : {};

/** The security questions as "Q1" to "Q3", with their answers as "A1" to "A3". */
export const questionsOf = (member: DemoMember) =>
  memoryOf(member).get('security questions', (): QuestionsAndAnswers => firstOf(member));

export const chooseQuestions = (member: DemoMember, chosen: QuestionsAndAnswers) =>
  memoryOf(member).set('security questions', chosen);

const READY = { en: en.readyQuestions, es: es.readyQuestions };

/** Shows the plan's own questions in the member's current language, and those by the member as they wrote them. */
function readBy(member: DemoMember, question = '') {
  const place = Math.max(...Object.values(READY).map(questions => questions.indexOf(question)));
  return READY[languageOf({ member, memory: memoryOf(member) })][place] ?? question;
}

/** The questions without their answers. Undefined if there are none. */
export function askedOf(member: DemoMember) {
  const questions = Object.entries(questionsOf(member))
    .filter(([key]) => key.startsWith('Q'))
    .map(([key, question]) => [key, readBy(member, question)]);
  return questions.length ? Object.fromEntries(questions) : undefined;
}

/** People may leave out what they don't remember, but each answer that they give has to be right. */
export function areRight(member: DemoMember, answers: QuestionsAndAnswers) {
  const given = Object.entries(questionsOf(member)).filter(
    ([key]) => key.startsWith('A') && answers[key] !== undefined,
  );
  return given.length > 0 && given.every(([key, answer]) => isSame(answer, answers[key]));
}
