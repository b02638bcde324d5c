/** Replaces all kinds of apostrophes by the one that records use. */
export const straight = (text: string) => text.replace(/[‘’`´ʼ]/g, "'");

/** Without accents and capitals, as members often type. */
export const plain = (text: string) =>
  straight(text).normalize('NFD').replace(/\p{M}/gu, '').toLowerCase().trim();
