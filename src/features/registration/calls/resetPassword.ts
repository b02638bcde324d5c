/*
 * Builds the slice through which a password is changed, and the flow that does it in one go for a
 * signed-in member. The calls either name a service of their own or, like resetPasswordWithAuth,
 * leave the work to the flow at the end. That flow dispatches two of the slice's own requests: it
 * identifies the member, then sends the new password with the token from that answer. All calls
 * share one state that starts as FLOW, and clearRegistration brings it back there.
 */
import { registrationOperations } from '@/services/registration/accounts';
import { codeOperations } from '@/services/registration/codes';
import { type IdentificationRequest, identificationOperations } from '@/services/registration/identification';
import { STATUS } from '@/services/registration/statuses';
import { ask, flow, type Outcome } from '@/slices/flowMiddleware';
import { makeSlice } from '@/slices/makeSlice';
import { FLOW, keepToken } from './flow';
import { judged } from './judged';
import { anyFailure, identificationFailure } from './reasons';

/**
 * Picks the service for each request. The welcome ID step sends a welcomeId such as 'ABC123' and
 * gets sendVerifyWelcomeId; the flow below sends none and gets postIdentification. An empty
 * welcomeId counts as none.
 */
const identification = (request: IdentificationRequest) =>
  request.welcomeId
    ? identificationOperations.sendVerifyWelcomeId
    : identificationOperations.postIdentification;

/**
 * Payload of resetPasswordWithAuthRequest. Identification uses everything except the password,
 * which goes out only with the second request.
 */
interface PasswordChange {
  appId: string;
  userId: string;
  dateOfBirth: string;
  password: string;
}

/** Changes a password, both for people who have forgotten theirs and for signed-in members. */
export const resetPassword = makeSlice(
  'resetPassword',
  {
    state: FLOW,
    shared: ['clearRegistration'],
    calls: {
      sendIdentificationRequest: {
        request: 'sendIdentificationRequest',
        success: 'sendIdentificationSuccess',
        failure: 'sendIdentificationFailure',
        keys: ['fetching', null, null],
        service: identification,
        types: {} as { payload: IdentificationRequest },
        ...judged(identificationOperations.postIdentification, 'identificationStatus'),
        fails: identificationFailure,
      },
      sendResetPasswordVerificationRequest: {
        request: 'sendResetPasswordVerificationRequest',
        success: 'sendResetPasswordVerificationSuccess',
        failure: 'sendResetPasswordVerificationFailure',
        keys: ['verificationFetching', null, null],
        service: codeOperations.getResetPasswordVerification,
        ...judged(codeOperations.getResetPasswordVerification, 'personalInformationStatus'),
        fails: anyFailure,
      },
      sendResetPasswordVerificationCodeRequest: {
        request: 'sendResetPasswordVerificationCodeRequest',
        success: 'sendResetPasswordVerificationCodeSuccess',
        failure: 'sendResetPasswordVerificationCodeFailure',
        keys: ['verificationCodeFetching', null, null],
        service: codeOperations.getResetPasswordVerificationCode,
        ...judged(codeOperations.getResetPasswordVerificationCode, 'registrationCodeStatus'),
        fails: anyFailure,
      },
      putSecurityAnswers: {
        request: 'verifySecurityQuestionsCodeRequest',
        success: 'verifySecurityQuestionsCodeSuccess',
        failure: 'verifySecurityQuestionsCodeFailure',
        keys: [null, null, null],
        service: registrationOperations.putSecurityAnswers,
        ...judged(registrationOperations.putSecurityAnswers, 'verifySecurityQuestionsCodeStatus'),
        fails: anyFailure,
      },
      putResetPassword: {
        request: 'resetPasswordCodeRequest',
        success: 'resetPasswordCodeSuccess',
        failure: 'resetPasswordCodeFailure',
        keys: [null, null, null],
        service: registrationOperations.putResetPassword,
        ...judged(registrationOperations.putResetPassword, 'resetPasswordCodeStatus'),
        fails: anyFailure,
        writes: 'sets',
      },
      resetPasswordWithAuth: {
        request: 'resetPasswordWithAuthRequest',
        success: 'resetPasswordWithAuthSuccess',
        failure: 'resetPasswordWithAuthFailure',
        keys: [null, null, null],
        types: {} as { payload: PasswordChange; result: null; failure: boolean },
      },
    },
  },
  {
    // Replaces the whole state instead of resetting single fields, so nothing from an earlier
    // attempt reaches the next one.
    clearRegistration: () => FLOW,
    sendIdentificationSuccess: keepToken,
    sendResetPasswordVerificationSuccess: keepToken,
    sendResetPasswordVerificationCodeSuccess: keepToken,
    verifySecurityQuestionsCodeSuccess: keepToken,
  },
);

const { actions } = resetPassword;

/** The plan's answer, if it confirms that the request was carried out. */
function takenIn<Status extends string, Answer extends Record<Status, string | null>>(
  outcome: Outcome<Answer>,
  status: Status,
) {
  // A failed outcome has no answer to look at, and a successful one may still carry null, hence
  // the optional access below.
  const answer = outcome.ended === 'succeeded' ? outcome.answer : null;
  // A call that ended well is not enough, because the plan may have answered with a refusal. An
  // outcome of 'succeeded' whose identificationStatus is STATUS.noMatch gives undefined here, just
  // like a failed call.
  return answer?.[status] === STATUS.done ? answer : undefined;
}

/** For signed-in members. The password only changes once the plan has accepted the new one. */
flow(actions.resetPasswordWithAuthRequest, async (change, tools) => {
  const { appId, userId, dateOfBirth: dob, password } = change;
  // Reports a failure twice: to the state through the failure action, and to whoever asked through
  // the returned outcome. isStranger is true if the member could not be identified, and false if
  // they were but the password was not confirmed.
  const fail = (outcome: Outcome, isStranger: boolean): Outcome => {
    tools.dispatch(actions.resetPasswordWithAuthFailure(isStranger));
    // Only a call that itself failed can be unanswered. If the plan answered with a refusal, the
    // outcome ended as 'succeeded' and this is false.
    const isUnanswered = outcome.ended === 'failed' && outcome.isUnanswered;
    return { ended: 'failed', failure: isStranger, isUnanswered };
  };
  // The constant assertion keeps role as the literal 'member' instead of widening it to string.
  const person = { role: 'member', appId, userId, dob } as const;
  const identified = await ask(
    tools,
    actions.sendIdentificationRequest({ ...person, context: 'password', transactionId: '12345' }),
  );
  const known = takenIn(identified, 'identificationStatus');
  // Stops before the password is sent, since without a confirmed identification there is no token
  // to send with it.
  if (!known) return fail(identified, true);
  // The token is taken straight from the identification's answer, so this step doesn't depend on
  // what the state holds by now.
  const changed = await ask(tools, actions.resetPasswordCodeRequest({ appId, password, token: known.token }));
  // Comes before the result is checked, so the state returns to FLOW whether or not the password
  // was accepted. The outcome is already in `changed` and survives this.
  tools.dispatch(actions.clearRegistration());
  if (!takenIn(changed, 'resetPasswordCodeStatus')) return fail(changed, false);
  tools.dispatch(actions.resetPasswordWithAuthSuccess(null));
  return { ended: 'succeeded', answer: null };
});
