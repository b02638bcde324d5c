/**
 * There is one attempt for the whole app. Opening another page or pressing again ends it, but an Android device that
 * recreates the pages behind the provider's page doesn't.
 */
let endLast = () => {};

export const endAttempt = () => endLast();

/** `giveUp` is called if the attempt ends before `finish`, and `signal` is aborted. After that, nobody may be signed in. */
export function beginAttempt(giveUp: () => void) {
  endLast();
  const over = new AbortController();
  const finish = () => {
    if (endLast === end) endLast = () => {};
  };
  const end = () => {
    finish();
    over.abort();
    giveUp();
  };
  endLast = end;
  return { signal: over.signal, finish };
}
