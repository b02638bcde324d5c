/** Phones send a press to where it began. */
export const afterPress = (act: () => void) => act();
