/** The width of a card divided by its height. */
export const CARD_SHAPE = 243 / 153;
