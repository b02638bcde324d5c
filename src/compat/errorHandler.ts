/*
 * Reports missing props and network failures through the session's `handleError`. The first kind
 * is then thrown to the caller; the second is retried if a retry was given.
 */
import { handleError, log, messageOf } from '@/session/errorHandler';

export function validateRequiredProps(
  props: Readonly<Record<string, unknown>>,
  names: readonly string[],
  component: string,
) {
  // Undefined, null and false count as missing, while 0 and an empty string pass.
  const missing = names.filter(name => (props[name] ?? false) === false);
  if (!missing.length) return;
  const error = new Error(`${component}: Missing required props: ${missing.join(', ')}`);
  handleError(error, `Props validation in ${component}`);
  throw error;
}

const NETWORK_ERRORS: readonly [sign: RegExp, meaning: string][] = [
  [/Network request failed/, 'Network connectivity issue detected'],
  [/timeout/, 'Request timeout occurred'],
  [/401|Unauthorized/, 'Authentication issue - may need to re-login'],
  [/403|Forbidden/, 'Permission denied'],
  [/500|Internal Server Error/, 'Server error - retry may be appropriate'],
];

/** Retries after one, two and three seconds, until it works. */
export function handleNetworkError(error: unknown, retry?: () => unknown, attemptsLeft = 3) {
  // The first matching row wins, so a message with both "timeout" and "500" is logged as a
  // timeout.
  const meaning = NETWORK_ERRORS.find(([sign]) => sign.test(messageOf(error)))?.[1];
  if (meaning) log(meaning);
  handleError(error, 'Network operation');
  if (!retry || attemptsLeft <= 0) return;
  log(`Retrying... ${attemptsLeft} attempts remaining`);
  // The async wrapper turns a synchronous throw into a rejection, so the `catch` below handles
  // both.
  const tryAgain = async () => retry();
  setTimeout(
    () => tryAgain().catch((next: unknown) => handleNetworkError(next, retry, attemptsLeft - 1)),
    1000 * (4 - attemptsLeft),
  );
}
