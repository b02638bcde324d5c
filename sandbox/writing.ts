/** "$1,234.50" */
export const dollars = (amount: unknown) =>
  Number(amount ?? 0).toLocaleString('en-US', { style: 'currency', currency: 'USD' });

/** Members leave out accents and capitals, and each keyboard has another apostrophe. */
export const plain = (text: string) =>
  text
    .normalize('NFD')
    .replace(/\p{M}/gu, '')
    .replace(/[‘’`´ʼ]/g, "'")
    .toLowerCase();
