/** Phones send a press to the element where it began. */
export const afterPress = (act: () => void) => act();
