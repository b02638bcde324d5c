/**
 * A browser records each request and each page that the app has measured until the tab is closed. The next
 * person could read in its developer tools what the member has looked up. From now on it records no requests.
 */
export function forgetTraces() {
  performance.setResourceTimingBufferSize(0);
  performance.clearResourceTimings();
  performance.clearMarks();
  // Failed requests are listed there with their addresses.
  if (!__DEV__) console.clear();
}
