/** A phone's app has no developer tools that the next person could open. */
export function forgetTraces() {}
