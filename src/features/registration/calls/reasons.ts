/*
 * Translates the outcomes of registration requests into messages. There are two paths: reasonOf
 * handles answers that carry a status code, and the failure functions handle requests that got no
 * usable answer. Most of the latter are built by byProblem, which looks up the kind of problem in
 * a table and falls back to anyFailure.
 */
import { STATUS } from '@/services/registration/statuses';
import type { ServiceResponse } from '@/services/response';
import { getReasonMessage, STANDARD_FAILURE_TEXT } from '@/slices/answers';

const REASONS: Readonly<Record<string, string>> = {
  [STATUS.done]: 'Success',
  [STATUS.doneWithRemark]: 'Success',
  [STATUS.noMatch]: 'no match',
  [STATUS.tokenExpired]: 'token expired',
  [STATUS.noAccount]: 'member without account',
  [STATUS.hasAccount]: 'member has an account',
  [STATUS.userIdTaken]: 'user ID is taken',
  [STATUS.codeWrong]: 'invalid code',
  [STATUS.codeExpired]: 'code expired',
  [STATUS.locked]: 'account locked',
  [STATUS.noWayToProve]: 'no questions and email',
};

export const reasonOf = (code: string | undefined) => getReasonMessage(REASONS, code);

/**
 * Has the same two fields whatever went wrong, so a page can read any failure in the same way.
 */
export interface RequestFailure {
  identificationStatus: string;
  identificationStatusMessage: string;
}

const failure = (
  identificationStatus: string,
  identificationStatusMessage = STANDARD_FAILURE_TEXT,
): RequestFailure => ({ identificationStatus, identificationStatusMessage });

const NO_CONNECTION = failure(
  'NetworkError',
  'Please check that you are connected to the internet. Please reboot your device if the connection problem persists.',
);

/**
 * Makes a new object with the standard text on each call. It also covers problems that a table
 * doesn't list and responses without a problem.
 */
export const anyFailure = () => failure('1234');

export const shortFailure = () =>
  failure('1234', "Looks like we're having trouble with your request. Please try again later.");

/** Returns the failure for the problem that prevented an answer. */
const byProblem =
  (failures: Readonly<Record<string, RequestFailure>>) =>
  ({ problem }: ServiceResponse) =>
    failures[problem ?? ''] ?? anyFailure();

export const requestFailure = byProblem({
  NETWORK_ERROR: NO_CONNECTION,
  TIMEOUT_ERROR: failure(
    'TimeoutError',
    'Having issue with service with Timeout Error. Please try again Later',
  ),
  SERVER_ERROR: failure('ServerError', 'Having issue with service with Server Error. Please try again Later'),
});

/**
 * Differs from requestFailure only in its texts for timeouts and server errors, which here speak
 * about creating the account.
 */
export const identificationFailure = byProblem({
  NETWORK_ERROR: NO_CONNECTION,
  TIMEOUT_ERROR: failure(
    'TimeoutError',
    'Sorry – you’ll need to start again. Click Ok\u00a0to create your account.',
  ),
  SERVER_ERROR: failure('ServerError', 'Sorry, something went wrong. Please try again later'),
});

/**
 * Timeouts and server errors aren't listed, so they get the general failure: TIMEOUT_ERROR finds
 * no entry and ends as '1234' with the standard text.
 */
export const forgotUserIdFailure = byProblem({
  NETWORK_ERROR: NO_CONNECTION,
  CLIENT_ERROR: failure('ClientError'),
});
