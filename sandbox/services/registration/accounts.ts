/*
 * Opens accounts and changes passwords and security questions. Somebody without a session brings
 * the token of an attempt, which has a purpose and must be proven before it allows a change; the
 * right answers to the security questions are one way to prove it. Expected failures come back as
 * a status code, while unusable input is refused with an error. Changes to an account come after
 * the checks, and the member gets a warning about each of them.
 */
import { ValidationRules } from '../../../src/components/form/ValidationRules';
import {
  type QuestionsAndAnswers,
  registrationOperations,
} from '../../../src/services/registration/accounts';
import { STATUS } from '../../../src/services/registration/statuses';
import { answer, type Call, refuse } from '../../answering';
import { type Attempt, attemptOf, endAttemptsOf } from '../../entrance/attempts';
import { areRight, askedOf, chooseQuestions } from '../../entrance/questions';
import { endSignInsOf, hasJustStarted } from '../../identity/signIns';
import { chooseCredentials, memberOf, userIdOf } from '../../members/accounts';
import type { DemoMember } from '../../members/members';
import { changeFlags } from '../../members/openPlan';
import { memoryOf } from '../../memory';
import { sendWarning } from '../../post/news';
import { countTry, endLock, passwordOf } from '../../post/tries';

/** The attempt of somebody who has proven who they are for this purpose. */
function provenBy(token: unknown, purpose: Attempt['purpose']) {
  const attempt = attemptOf(token);
  // The purpose has to match as well, so a proven attempt at a new password can't open an account,
  // nor the other way round. Callers see the same undefined for an unknown token, an unproven
  // attempt and a wrong purpose.
  return attempt?.isProven && attempt.purpose === purpose ? attempt : undefined;
}

function isSignedIn(call: Pick<Call, 'member'>, member: DemoMember) {
  try {
    // Reading member from the call can throw, as it may for requests without a session. Here that
    // just means "not signed in", because a forgotten password is changed without a session.
    return call.member === member;
  } catch {
    return false;
  }
}

/** A session alone isn't enough, because an unlocked phone shows the user ID and the birthday. */
const hasJustSignedIn = (call: Call, member: DemoMember) =>
  isSignedIn(call, member) && hasJustStarted(call.memory.session);

/** Anything but texts would make later requests fail. */
function questionsIn(sent: unknown): QuestionsAndAnswers {
  const questions = Object.entries(sent ?? {});
  // Null or a missing value has become an empty list by now, so it is refused here too, as are
  // texts made of spaces.
  if (!questions.length || questions.some(([, text]) => typeof text !== 'string' || !text.trim()))
    throw refuse(400, 'No questions');
  return Object.fromEntries(questions);
}

/** The app checks this too, but anybody can send requests without it. */
function mustMeetRules(password: string, userId: string) {
  // An empty list of broken rules is the one result that passes. If the validator returns
  // undefined, the password is refused as well.
  if (ValidationRules.validateTypeRules('PASSWORD', password, userId)?.length !== 0)
    throw refuse(400, 'This password is too weak');
}

answer(registrationOperations, {
  getUserID: ({ request }) => {
    if (!provenBy(request.token, 'register')) return { responseCode: STATUS.tokenExpired };
    return { responseCode: memberOf(request.userId) ? STATUS.userIdTaken : STATUS.done };
  },
  postSecurityHints: ({ request }) => {
    const { token, languagePreference } = request as { token?: string; languagePreference?: string };
    const { member } = provenBy(token, 'register') ?? {};
    if (!member) return { responseCode: STATUS.tokenExpired };
    if (userIdOf(member)) return { responseCode: STATUS.hasAccount };
    if (memberOf(request.userId)) return { responseCode: STATUS.userIdTaken };
    // This and the next line can still throw, so they come before the first change. A weak
    // password or a blank question then leaves no half-opened account behind, and the attempt can
    // be used again.
    mustMeetRules(request.password, request.userId);
    const questions = questionsIn(request.questionsAndAnswers);
    chooseCredentials(member, request.userId, request.password);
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
    // The answers alone aren't enough, because families also know the first pet.
    if (!attempt.knowsMore) return { response: { responseCode: STATUS.noMatch } };
    const isRight = areRight(member, request.answers);
    // Tries at the answers are counted under a name of their own, apart from those at the
    // password. The lock is looked at before the result is used, so even right answers prove
    // nothing while it lasts.
    const retryAfterMinutes = countTry({ memberNumber: `answers of ${member.memberNumber}` }, isRight);
    if (retryAfterMinutes) return { response: { responseCode: STATUS.locked, retryAfterMinutes } };
    // Once proven, an attempt stays proven: a wrong answer later on doesn't take it back.
    attempt.isProven ||= isRight;
    return { response: { responseCode: isRight ? STATUS.done : STATUS.noMatch } };
  },
  putResetPassword: call => {
    const { token, password } = call.request;
    const attempt = attemptOf(token);
    // Needs a password attempt in both cases. An unproven one will do if the caller has just
    // signed in as the same member, which is how a password is changed from within the app.
    const mayChange =
      attempt?.purpose === 'password' && (attempt.isProven || hasJustSignedIn(call, attempt.member));
    if (!mayChange) return { responseCode: STATUS.tokenExpired };
    const { member } = attempt;
    const userId = userIdOf(member) ?? '';
    mustMeetRules(password, userId);
    chooseCredentials(member, userId, password);
    // The caller's session is passed along only if it belongs to this member. Somebody who came
    // without one, or is signed in as somebody else, passes undefined.
    endSignInsOf(userId, isSignedIn(call, member) ? call.memory.session : undefined);
    endAttemptsOf(member);
    // Somebody who has forgotten their password may have tried too often.
    endLock(passwordOf(member));
    sendWarning(member, 'passwordChanged');
    return { responseCode: STATUS.done };
  },
  getSecurityQuestions: ({ member }) => ({ responseCode: STATUS.done, questions: askedOf(member) ?? {} }),
  updateSecurityQuestions: ({ member, request }) => {
    chooseQuestions(member, questionsIn(request.questionsAndAnswers));
    sendWarning(member, 'questionsChanged');
    return { responseCode: STATUS.done };
  },
});
