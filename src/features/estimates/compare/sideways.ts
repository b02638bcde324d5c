/** The margin of all pages. Rows extend over it, so that the edge of the next card is visible. */
export const MARGIN = 20;
