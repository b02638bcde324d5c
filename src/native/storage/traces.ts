/** A phone's app has no tools that the next person could open. */
export function forgetTraces() {}
