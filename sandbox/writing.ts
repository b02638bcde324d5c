/** "$1,234.50" */
export const dollars = (amount: unknown) =>
  Number(amount ?? 0).toLocaleString('en-US', { style: 'currency', currency: 'USD' });

/** Besides the letters of usual names, there are some that look like digits or like these: Ƽ, ɑ, ᴠ, 𝖢. */
const RARE = /(?![A-Za-zÀ-ſƠơƯưǍ-ǜȘ-țḀ-ỿʼ])(?=\p{L})[\p{sc=Latin}\p{sc=Common}]/u;
/** Between two letters, they hide a web address or a number from all other checks. */
const INVISIBLE = /\p{Default_Ignorable_Code_Point}/u;
const OF_ANOTHER_ALPHABET = /(?![\p{sc=Latin}\p{sc=Common}\p{sc=Inherited}])\p{L}/u;

/** Whether somebody could have written it to imitate another name, or a number. */
export const imitates = (name: string) =>
  INVISIBLE.test(name) || RARE.test(name) || (/\p{sc=Latin}/u.test(name) && OF_ANOTHER_ALPHABET.test(name));

/** Ignores accents, capitals and kinds of apostrophes, which differ between members and keyboards. */
export const plain = (text: string) =>
  text
    .normalize('NFD')
    .replace(/\p{M}/gu, '')
    .replace(/[‘’`´ʼ]/g, "'")
    .toLowerCase();
