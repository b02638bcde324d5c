import { onActivity } from '../input/activity';
import { pause } from '../pause';
import { isPrintedNow } from './useIsPrinting';

const PLACE = 'leftByPage';

/** In milliseconds. What the page sends outside the app's client, such as in a hidden frame, arrives meanwhile. */
const MOMENT = 2000;

const canLoad = () =>
  fetch(location.href, { cache: 'no-store' }).then(
    ({ ok }) => ok,
    () => false,
  );

/**
 * A browser's print preview and its small picture of a tab go on showing a page that the app has closed. Loading the
 * app afresh removes them, and also empties the tab's memory. `left` is what the app will find again with `takeLeft`.
 * Nothing happens if somebody uses the page before it is `ready`, or if the browser could only show an error. But an
 * open print preview can be read until then, so it waits for neither.
 */
export async function loadAfresh(ready: Promise<unknown>, left: () => object) {
  let isUsed = false;
  const stopListening = onActivity(() => {
    isUsed = true;
  });
  const isPrinted = isPrintedNow();
  if (!isPrinted) await ready;
  await pause(MOMENT);
  const mayLoad = isPrinted || ((await canLoad()) && !isUsed);
  stopListening();
  if (!mayLoad) return;
  sessionStorage.setItem(PLACE, JSON.stringify(left()));
  location.reload();
}

export function takeLeft<Left extends object>(): Left | undefined {
  const left = sessionStorage.getItem(PLACE);
  sessionStorage.removeItem(PLACE);
  return left ? JSON.parse(left) : undefined;
}
