/** Only browsers keep pages that somebody has left. */
export {};
