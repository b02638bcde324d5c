/** A font size in the unit that follows the reader's text size. Phones scale points themselves. */
export const fontUnit = (points: number) => points;

/** For words that must not be broken on narrow screens. On phones, `AppText` takes care of this. */
export const wholeUnit = (points: number, _room?: number) => points;

/** The same for properties that only take numbers. */
export const fontPoints = fontUnit;
