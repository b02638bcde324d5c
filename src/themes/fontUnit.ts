/** A type size in the unit that follows the reader's own text size. Phones scale points by themselves. */
export const fontUnit = (points: number) => points;

/** For the largest words. `AppText` keeps them whole. */
export const greetingUnit = fontUnit;

/** The same for what takes numbers only. */
export const fontPoints = fontUnit;
