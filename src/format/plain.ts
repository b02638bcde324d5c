/** With the apostrophe that records are written with: each keyboard has another one. */
export const straight = (text: string) => text.replace(/[‘’`´ʼ]/g, "'");

/** As members type it: without accents and capitals. */
export const plain = (text: string) =>
  straight(text).normalize('NFD').replace(/\p{M}/gu, '').toLowerCase().trim();
