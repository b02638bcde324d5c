/** The margin of all pages: a row reaches over it, so that the next card looks in. */
export const MARGIN = 20;
