import { onActivity } from '../input/activity';
import { pause } from '../pause';
import { isPrintedNow } from './useIsPrinting';

const PLACE = 'leftByPage';

/** In milliseconds. What the page sends outside the app's client, such as in a hidden frame, arrives meanwhile. */
const MOMENT = 2000;

const canLoad = () =>
  fetch(location.href, { method: 'HEAD', cache: 'no-store' }).then(
    ({ ok }) => ok,
    () => false,
  );

/** In an open print preview. Or in the picture of a tab behind others, which stays for as long as there is no line. */
const isOldPageSeen = () => isPrintedNow() || (document.hidden && !navigator.onLine);

/**
 * After a session, a browser goes on showing things of a page that the app has closed: its print preview, its small
 * picture of the tab, a new password that it offers to store. Loading the app afresh removes them, and also empties the
 * tab's memory. `left` is what the app will find again with `takeLeft`.
 * Nothing happens if somebody uses the page before: a reload would end their own session. While the browser could only
 * show an error, it waits, unless the old page can still be seen.
 */
export async function loadAfresh(isBusy: () => boolean, left: () => object) {
  let isUsed = false;
  const stopListening = onActivity(() => {
    isUsed = true;
  });
  let looks = 0;
  do await pause(MOMENT * ++looks);
  while (!isUsed && !isOldPageSeen() && (isBusy() || !(await canLoad())));
  stopListening();
  if (isUsed) return;
  sessionStorage.setItem(PLACE, JSON.stringify(left()));
  location.reload();
}

export function takeLeft<Left extends object>(): Left | undefined {
  const left = sessionStorage.getItem(PLACE);
  sessionStorage.removeItem(PLACE);
  return left ? JSON.parse(left) : undefined;
}
