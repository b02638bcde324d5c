import { startStopwatch } from '../device/stopwatch';

/**
 * In milliseconds. When the sign-in window closes, the browser may show another tab or another app, such as the one
 * with the member's code. It takes them a while to find this tab again.
 */
const PATIENCE = 30_000;

/** Where the part of the screen begins that windows can use. All browsers tell, but the standard doesn't. */
type UsableScreen = Screen & { availLeft?: number; availTop?: number };

/** In points. Less of a page shows nobody that a plan has opened. Members who enlarge it five times still have more. */
const LEAST = 100;

/** A window keeps the focus even if somebody has dragged nearly all of it out of the screen, or made it a strip. */
function isInSight() {
  const { availLeft = 0, availTop = 0, availWidth, availHeight }: UsableScreen = screen;
  const x = screenX + outerWidth / 2 - availLeft;
  const y = screenY + outerHeight / 2 - availTop;
  const isOnScreen = x >= 0 && x <= availWidth && y >= 0 && y <= availHeight;
  return isOnScreen && Math.min(innerWidth, innerHeight) >= LEAST;
}

/** A window behind another one may still be partly visible, but only the one in front has the focus. */
const isInFront = () => document.visibilityState === 'visible' && document.hasFocus() && isInSight();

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
