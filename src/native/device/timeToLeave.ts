/** In milliseconds. After this time, somebody else may be using the device. */
export const TIME_TO_LEAVE = 2 * 60_000;

/** In milliseconds. If nobody has answered by then whether they want to leave, they probably have. */
export const TIME_TO_ANSWER = 30_000;
