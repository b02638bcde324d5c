import { startStopwatch } from '../device/stopwatch';
import { onOtherTab } from './otherTabs';

/**
 * In milliseconds. When the sign-in window closes, the browser may show another tab or another app, such as the one
 * with the member's code. It takes them a while to find this tab again.
 */
const PATIENCE = 10_000;

/** Where the part of the screen begins that windows can use. All browsers tell, but the standard doesn't. */
type UsableScreen = Screen & { availLeft?: number; availTop?: number };

/** In points. Less of a page shows nobody that a plan has opened. Two apps on one small phone leave more to each. */
const LEAST = 150;
/** The same for those who have enlarged a page five times. */
const LEAST_ENLARGED = 80;

/** How much of a stretch of a window lies within the screen. */
const within = (start: number, length: number, from: number, to: number) =>
  Math.min(start + length, to) - Math.max(start, from);

/**
 * A window keeps the focus even if somebody has dragged nearly all of it out of the screen, or made it a strip. The
 * browser's own bars are no part of the page: they stand above it.
 */
function isInSight() {
  const { availLeft = 0, availTop = 0, availWidth, availHeight }: UsableScreen = screen;
  const width = outerWidth || innerWidth;
  // On Linux, browsers may know the screen, but no place on it.
  const [left, top] = [screenX || availLeft, screenY || availTop];
  // A panel may stand on either side of the page.
  const besidePage = Math.max(width - innerWidth, 0);
  const isHighEnough = (height: number, least: number) => {
    const pageTop = top + Math.max(outerHeight - height, 0);
    return within(pageTop, height, availTop, availTop + availHeight) >= least;
  };
  return (
    within(left, width, availLeft, availLeft + availWidth) >= LEAST &&
    [left, left + besidePage].every(
      pageLeft => within(pageLeft, innerWidth, availLeft, availLeft + availWidth) >= LEAST_ENLARGED,
    ) &&
    // A window that is wider than its page has an enlarged one, or a panel beside it.
    isHighEnough(innerHeight * (width / innerWidth), LEAST) &&
    isHighEnough(innerHeight, LEAST_ENLARGED)
  );
}

/** A window behind another one may still be partly visible, but only the one in front has the focus. */
const isInFront = () => document.visibilityState === 'visible' && document.hasFocus() && isInSight();

/** In milliseconds. Only after a tab was closed, the browser brings another one to the front, but its news may be slower. */
const NEWS_TAKES = 200;

/** In milliseconds. The page is in view, but the member has turned to another program. */
const SOON = 1500;

/** Resolves when this tab is in front, or after a while. */
const untilInFront = () =>
  new Promise<void>(resolve => {
    const waiting = new AbortController();
    const end = () => {
      waiting.abort();
      resolve();
    };
    const look = () => isInFront() && end();
    document.addEventListener('visibilitychange', look, waiting);
    addEventListener('focus', look, waiting);
    addEventListener('resize', look, waiting);
    setTimeout(end, document.visibilityState === 'visible' ? SOON : PATIENCE);
    look();
  });

/** In milliseconds. Whoever opens the sign-in window rarely needs longer until their plan is ready. */
const ONE_PERSON = 60_000;

/**
 * Whether the person who has signed in sees this tab, now or soon. If they see another one of the app's tabs and close it,
 * they have given up. And no page knows what lies above it, such as a small video: if `passed` tells that the sign-in began
 * long ago, somebody else may have left its window open, with their own tab out of sight.
 */
export async function isSeen(passed: () => number) {
  if (passed() > ONE_PERSON) return false;
  const waited = startStopwatch();
  const wasHidden = document.visibilityState !== 'visible';
  let isGivenUp = false;
  const stopListening = onOtherTab('closed', () => {
    isGivenUp = true;
  });
  await untilInFront();
  // Timers stand still while a device sleeps.
  const isInTime = waited() <= PATIENCE;
  if (wasHidden) await new Promise(resolve => setTimeout(resolve, NEWS_TAKES));
  stopListening();
  return isInTime && !isGivenUp && isInFront();
}
