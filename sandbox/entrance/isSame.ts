import { plain } from '../writing';

/** "josé " is José: people aren't turned away over accents, capitals and blanks. */
export const tidy = (text: string) => plain(text).replace(/\s/g, '');

export const isSame = (one: string, other = '') => tidy(one) === tidy(other) && tidy(one) !== '';
