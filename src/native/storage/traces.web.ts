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
