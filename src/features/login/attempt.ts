import { startStopwatch } from '@/native/device/stopwatch';
import { whenOver } from '@/native/device/whenOver';

/** In milliseconds. After this time, somebody else may be sitting in front of the provider's page. */
const LONGEST_ATTEMPT = 15 * 60_000;

/**
 * There is one attempt for the whole app. Opening another page or pressing again ends it, but an Android device that
 * recreates the pages behind the provider's page doesn't.
 */
let endLast = () => {};

export const endAttempt = () => endLast();

/**
 * `giveUp` is called if the attempt ends before `finish`, and `signal` is aborted. After that, nobody may be signed in,
 * because somebody else may be using the device.
 */
export function beginAttempt(giveUp: () => void) {
  endLast();
  const over = new AbortController();
  const end = () => {
    finish();
    over.abort();
    giveUp();
  };
  const passed = startStopwatch();
  const stopLooking = whenOver(() => passed() >= LONGEST_ATTEMPT, end);
  const finish = () => {
    stopLooking();
    if (endLast === end) endLast = () => {};
  };
  endLast = end;
  return { signal: over.signal, finish };
}
