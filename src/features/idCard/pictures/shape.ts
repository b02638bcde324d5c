/** A card's length by its height, as every purse knows it. */
export const CARD_SHAPE = 243 / 153;
