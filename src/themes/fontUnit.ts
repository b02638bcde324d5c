/** A type size in the unit that follows the reader's own text size. Phones scale points by themselves. */
export const fontUnit = (points: number) => points;

/** For words that must stay whole on a narrow screen. `AppText` sees to it. */
export const wholeUnit = (points: number, _room?: number) => points;

/** The same for what takes numbers only. */
export const fontPoints = fontUnit;
