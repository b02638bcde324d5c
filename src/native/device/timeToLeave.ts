/** In milliseconds. After this time, somebody else may be using the device. */
export const TIME_TO_LEAVE = 2 * 60_000;
