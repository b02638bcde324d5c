import { startStopwatch } from '../device/stopwatch';

/**
 * In milliseconds. When the sign-in window closes, the browser may show another tab or another app, such as the one
 * with the member's code. It takes them a while to find this tab again.
 */
const PATIENCE = 30_000;

/** A window behind another one may still be partly visible, but only the one in front has the focus. */
const isInFront = () => document.visibilityState === 'visible' && document.hasFocus();

/** Whether this tab is in front, now or soon. */
export async function isSeen() {
  const passed = startStopwatch();
  const waiting = new AbortController();
  await new Promise<void>(resolve => {
    const look = () => isInFront() && resolve();
    document.addEventListener('visibilitychange', look, waiting);
    addEventListener('focus', look, waiting);
    setTimeout(resolve, PATIENCE);
    look();
  });
  waiting.abort();
  // Timers stand still while a device sleeps.
  return isInFront() && passed() <= PATIENCE;
}
