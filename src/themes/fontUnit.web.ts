/** Browsers scale only what is measured in their own text size. */
export const fontUnit = (points: number) => `${points / 16}rem` as unknown as number;

/**
 * For headings and days: their words stay whole on a narrow screen, however large the reader's text is. `room` is less
 * where buttons stand beside them.
 */
export const wholeUnit = (points: number, room = 0.5) =>
  `min(${points / 16}rem, ${points * room}vw)` as unknown as number;

/** The same for what takes numbers only. */
export const fontPoints = (points: number) =>
  (points / 16) * Number.parseFloat(getComputedStyle(document.documentElement).fontSize);
