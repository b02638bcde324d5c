/** In milliseconds; without a number, only until the page has drawn and heard what waits. */
export const pause = (time = 0) => new Promise(resolve => setTimeout(resolve, time));
