/** Browsers apply the reader's text size only to lengths in rem. */
export const fontUnit = (points: number) => `${points / 16}rem` as unknown as number;

/**
 * For headings and days, whose words must not be broken on narrow screens, however large the reader's text is. `room`
 * is smaller where there are buttons next to them.
 */
export const wholeUnit = (points: number, room = 0.5) =>
  `min(${points / 16}rem, ${points * room}vw)` as unknown as number;

/** The same for properties that only take numbers. */
export const fontPoints = (points: number) =>
  (points / 16) * Number.parseFloat(getComputedStyle(document.documentElement).fontSize);
