import { plain } from '../writing';

/** Accents, capitals and spaces don't matter: "josé " is José. */
export const tidy = (text: string) => plain(text).replace(/\s/g, '');

/** `other` comes from a request, so it may be anything. If it isn't a text, it counts as a wrong answer. */
export const isSame = (one: string, other: unknown) =>
  typeof other === 'string' && tidy(one) === tidy(other) && tidy(one) !== '';
