import type { NavigationItem } from '../../src/services/member/configuration';
import type { Language } from '../../src/services/member/session';

/** An entry of the menus, in the member's language. */
type Item = (language: Language) => NavigationItem;

/** One of the app's pages, by a key of `navigationKeys`. */
export const page =
  (key: string, en: string, es: string): Item =>
  language => ({ key, title: { en, es }[language], link: '', type: 'link', disclaimer: false });

/** A site of somebody else's. */
export const site =
  (key: string, link: string, en: string, es: string): Item =>
  language => ({ key, title: { en, es }[language], link, type: 'externalLink', disclaimer: true });

export const group =
  (key: string, en: string, es: string, ...items: Item[]): Item =>
  language => ({ key, title: { en, es }[language], link: '', subNav: items.map(item => item(language)) });
