const twoDigits = (value: number) => String(Math.floor(value)).padStart(2, '0');

/** "01:15" for 75 seconds. An hour is 60 minutes. */
export const playingTime = (seconds: number) => `${twoDigits(seconds / 60)}:${twoDigits(seconds % 60)}`;
