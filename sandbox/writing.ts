/** "$1,234.50" */
export const dollars = (amount: unknown) =>
  Number(amount ?? 0).toLocaleString('en-US', { style: 'currency', currency: 'USD' });

/** Ignores accents, capitals and kinds of apostrophes, which differ between members and keyboards. */
export const plain = (text: string) =>
  text
    .normalize('NFD')
    .replace(/\p{M}/gu, '')
    .replace(/[‘’`´ʼ]/g, "'")
    .toLowerCase();
