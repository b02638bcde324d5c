import { onActivity } from '../input/activity';
import { pause } from '../pause';
import { isPrintedNow } from './useIsPrinting';

const PLACE = 'leftByPage';

/** In milliseconds, until the next look whether the back ends know of the session's end. */
const SOON = 200;
/** In milliseconds, after a browser could only have shown an error. Each time, it waits longer. */
const MOMENT = 2000;
/** In milliseconds, for the first answer. On a slow line, it waits longer for the next. */
const PATIENCE = 5000;
/** In milliseconds: how long nobody can use a resting page that waits to be loaded afresh. */
const HELD = 9000;

/** In milliseconds: how long nobody can use the page while the app loads afresh. */
const SLOW = 10_000;
/** In milliseconds, until it is certain that the app won't load any more. */
const STOPPED = 50_000;

/**
 * In milliseconds. After this time, a tab behind others no longer waits for the plan: nobody sees the error that the
 * browser may show there, but everybody could see the tab's small picture of the old page.
 */
const LONGEST_BEHIND = 20_000;

const canLoad = (patience: number) =>
  fetch(location.href, { method: 'HEAD', cache: 'no-store', signal: AbortSignal.timeout(patience) }).then(
    ({ ok }) => ok,
    () => false,
  );

/** In an open print preview, or in the picture of a tab behind others for as long as the plan can't be reached. */
const isOldPageSeen = (since: number) =>
  isPrintedNow() || (document.hidden && (!navigator.onLine || Date.now() - since > LONGEST_BEHIND));

/** The browser is loading the page. */
let isLeaving = false;

/** Aborted as soon as somebody uses the page. */
function untilUsed() {
  const use = new AbortController();
  const stopListening = onActivity(() => {
    stopListening();
    use.abort();
  });
  return use.signal;
}

/**
 * After a session, a browser goes on showing things of a page that the app has closed: its print preview, its small
 * picture of the tab, a password that it offers to store. Loading the app afresh removes them, and also empties the
 * tab's memory. `left` is what the app will find again with `takeLeft`.
 * Nothing happens once `over` is aborted: a reload would end what somebody else has begun. While the browser could only
 * show an error, it waits, unless the old page can still be seen.
 */
export async function loadAfresh(isBusy: () => boolean, left: () => object, over = untilUsed()) {
  const since = Date.now();
  let wait = 0;
  do {
    await pause(isBusy() ? SOON : wait);
    if (!isBusy()) wait += MOMENT;
  } while (!over.aborted && !isOldPageSeen(since) && (isBusy() || !(await canLoad(PATIENCE + wait))));
  if (over.aborted) return;
  sessionStorage.setItem(PLACE, JSON.stringify(left()));
  // Whatever is pressed from now on would be lost.
  isLeaving = true;
  document.body.inert = true;
  location.reload();
  // Either the line is slow, or somebody has stopped the browser.
  await pause(SLOW);
  isLeaving = false;
  document.body.inert = false;
  await pause(STOPPED);
  await loadAfresh(isBusy, left, over);
}

/**
 * The same for a page that rests until `over` is aborted. At first, it takes no presses: the second click on "Sign out"
 * would open whatever is there now, and nothing would be loaded afresh. The next person would also be asked what the
 * browser still wanted to know from the last one, such as whether to save several files.
 */
export async function loadAtRest(isBusy: () => boolean, left: () => object, over: AbortSignal) {
  const { body } = document;
  body.inert = true;
  const release = () => {
    body.inert = isLeaving;
  };
  const held = setTimeout(release, HELD);
  over.addEventListener('abort', release);
  await loadAfresh(isBusy, left, over);
  clearTimeout(held);
}

export function takeLeft<Left extends object>(): Left | undefined {
  const left = sessionStorage.getItem(PLACE);
  sessionStorage.removeItem(PLACE);
  return left ? JSON.parse(left) : undefined;
}
