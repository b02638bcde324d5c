import { onActivity } from './activity.web';

/** In milliseconds. By then the back ends have heard of the sign-out, and nobody has begun something new. */
const REST = 2000;

/**
 * A browser notes each request, and each page that the app has measured, for as long as its tab stands: whoever opens its
 * tools next would read what the member has looked up. From now on it notes no requests.
 */
export function forgetTraces() {
  performance.setResourceTimingBufferSize(0);
  performance.clearResourceTimings();
  performance.clearMarks();
  // The address of what failed stands there, too.
  if (!__DEV__) console.clear();
}

/** The tools also show what is left in a page's memory. So a new page takes its place, unless somebody uses it already. */
export function startAnew() {
  let isUsed = false;
  const stopListening = onActivity(() => {
    isUsed = true;
  });
  setTimeout(async () => {
    const isThere = await fetch(location.href, { method: 'HEAD', cache: 'no-store' }).then(
      ({ ok }) => ok,
      () => false,
    );
    stopListening();
    if (isThere && !isUsed) location.reload();
  }, REST);
}
