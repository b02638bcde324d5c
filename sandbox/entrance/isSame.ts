/** "josé " is José: people aren't turned away over accents, capitals and blanks. */
const tidy = (text: string) =>
  text
    .normalize('NFD')
    .replace(/\p{M}|\s/gu, '')
    .toLowerCase();

export const isSame = (one: string, other = '') => tidy(one) === tidy(other) && tidy(one) !== '';
