/**
 * A browser notes the address of each request for as long as the page stands: whoever opens its tools next would read what
 * the member has looked up. From now on it notes none.
 */
export function forgetRequests() {
  performance.setResourceTimingBufferSize(0);
  performance.clearResourceTimings();
}
