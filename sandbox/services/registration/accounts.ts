import { ValidationRules } from '../../../src/components/form/ValidationRules';
import {
  type QuestionsAndAnswers,
  registrationOperations,
} from '../../../src/services/registration/accounts';
import { STATUS } from '../../../src/services/registration/statuses';
import { answer, type Call, refuse } from '../../answering';
import { type Attempt, attemptOf, endAttemptsOf, prove } from '../../entrance/attempts';
import { knowNetwork, networksOf } from '../../entrance/network';
import { areRight, askedOf, changeQuestions, chooseQuestions } from '../../entrance/questions';
import { endSignInsOf, hasJustStarted } from '../../identity/signIns';
import { chooseCredentials, memberOf, userIdOf } from '../../members/accounts';
import type { DemoMember } from '../../members/members';
import { changeFlags } from '../../members/openPlan';
import { memoryOf } from '../../memory';
import { sendWarning } from '../../post/news';
import { answersOf, countTry, minutesLocked, passwordOf } from '../../post/tries';

/** The attempt of somebody who has proven who they are for this purpose. */
function provenBy(token: unknown, purpose: Attempt['purpose']) {
  const attempt = attemptOf(token);
  return attempt?.isProven && attempt.purpose === purpose ? attempt : undefined;
}

function isSignedIn(call: Pick<Call, 'member'>, member: DemoMember) {
  try {
    return call.member === member;
  } catch {
    return false;
  }
}

/** A session alone isn't enough, because an unlocked phone shows the user ID and the birthday. */
const hasJustSignedIn = (call: Call, member: DemoMember) =>
  isSignedIn(call, member) && hasJustStarted(call.memory.session);

/** Whether somebody can have this user ID. Requests for existing ones are limited, so that nobody can collect them. */
function judgeUserId(member: DemoMember, userId: string) {
  const taken = { memberNumber: `taken user IDs for ${member.memberNumber}`, most: 20 };
  const isTaken = memberOf(userId) !== undefined;
  if (isTaken && !minutesLocked(taken)) countTry(taken, false);
  const retryAfterMinutes = minutesLocked(taken);
  if (retryAfterMinutes) return { responseCode: STATUS.locked, retryAfterMinutes };
  return { responseCode: isTaken ? STATUS.userIdTaken : STATUS.done };
}

/** Anything but texts would make later requests fail. */
function questionsIn(sent: unknown): QuestionsAndAnswers {
  const questions = Object.entries(sent ?? {});
  if (!questions.length || questions.some(([, text]) => typeof text !== 'string' || !text.trim()))
    throw refuse(400, 'No questions');
  return Object.fromEntries(questions);
}

/** The app checks this too, but anybody can send requests without it. */
function mustMeetRules(password: string, userId: string) {
  if (ValidationRules.validateTypeRules('PASSWORD', password, userId)?.length !== 0)
    throw refuse(400, 'This password is too weak');
}

answer(registrationOperations, {
  getUserID: ({ request }) => {
    const { member } = provenBy(request.token, 'register') ?? {};
    return member ? judgeUserId(member, request.userId) : { responseCode: STATUS.tokenExpired };
  },
  postSecurityHints: ({ request, context }) => {
    const { token, languagePreference } = request as { token?: string; languagePreference?: string };
    const { member } = provenBy(token, 'register') ?? {};
    if (!member) return { responseCode: STATUS.tokenExpired };
    if (userIdOf(member)) return { responseCode: STATUS.hasAccount };
    const judged = judgeUserId(member, request.userId);
    if (judged.responseCode !== STATUS.done) return judged;
    mustMeetRules(request.password, request.userId);
    const questions = questionsIn(request.questionsAndAnswers);
    chooseCredentials(member, request.userId, request.password);
    knowNetwork(member, context);
    chooseQuestions(member, questions);
    changeFlags(memoryOf(member), { isEnglish: languagePreference !== 'es' });
    endAttemptsOf(member);
    sendWarning(member, 'accountOpened');
    return { responseCode: STATUS.done };
  },
  putSecurityAnswers: ({ request }) => {
    const attempt = attemptOf(request.token);
    if (!attempt) return { response: { responseCode: STATUS.tokenExpired } };
    const { member } = attempt;
    // The answers alone aren't enough, because families also know the first pet. They aren't counted either, or anybody
    // could keep the member from answering.
    if (!attempt.knowsMore) return { response: { responseCode: STATUS.noMatch } };
    const answers = answersOf(member);
    const isRight = !minutesLocked(answers) && areRight(member, request.answers);
    if (!minutesLocked(answers)) countTry(answers, isRight);
    const retryAfterMinutes = minutesLocked(answers);
    if (retryAfterMinutes) return { response: { responseCode: STATUS.locked, retryAfterMinutes } };
    if (!isRight) return { response: { responseCode: STATUS.noMatch } };
    return { response: { responseCode: STATUS.done }, token: prove(attempt) };
  },
  putResetPassword: call => {
    const { token, password } = call.request;
    const attempt = attemptOf(token);
    const mayChange =
      attempt?.purpose === 'password' && (attempt.isProven || hasJustSignedIn(call, attempt.member));
    if (!mayChange) return { responseCode: STATUS.tokenExpired };
    const { member } = attempt;
    const userId = userIdOf(member) ?? '';
    mustMeetRules(password, userId);
    chooseCredentials(member, userId, password);
    // Removes the security questions, because somebody who knew the old password may have chosen them.
    chooseQuestions(member, {});
    endSignInsOf(userId, isSignedIn(call, member) ? call.memory.session : undefined);
    endAttemptsOf(member);
    // Ends the locks: somebody who has forgotten their password may have tried too often. Here, no stranger can lock them
    // out again before they sign in.
    for (const from of ['everywhere', ...networksOf(member)]) countTry(passwordOf(member, from), true);
    knowNetwork(member, call.context);
    sendWarning(member, 'passwordChanged');
    return { responseCode: STATUS.done };
  },
  getSecurityQuestions: ({ member }) => ({ responseCode: STATUS.done, questions: askedOf(member) ?? {} }),
  updateSecurityQuestions: ({ member, request }) => {
    changeQuestions(member, questionsIn(request.questionsAndAnswers));
    sendWarning(member, 'questionsChanged');
    return { responseCode: STATUS.done };
  },
});
