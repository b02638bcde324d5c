/** In milliseconds. Without a number, just long enough for the page to draw and handle events. */
export const pause = (time = 0) => new Promise(resolve => setTimeout(resolve, time));
