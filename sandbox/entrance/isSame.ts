import { plain } from '../writing';

/** "josé " is José: people aren't turned away over accents, capitals and blanks. */
export const tidy = (text: string) => plain(text).replace(/\s/g, '');

/** What somebody says may be anything. An answer that is no text is wrong, too: it would go uncounted otherwise. */
export const isSame = (one: string, other: unknown) =>
  typeof other === 'string' && tidy(one) === tidy(other) && tidy(one) !== '';
