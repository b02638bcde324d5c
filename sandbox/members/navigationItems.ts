import type { NavigationItem } from '../../src/services/member/configuration';
import type { Language } from '../../src/services/member/session';
import type { AppNavigationTexts } from '../../src/texts/appNavigation';
import { texts } from '../texts/texts';

/** An entry of the menus, in the member's language. */
export type Item = (language: Language) => NavigationItem & { link: string };

/** A page by a key of `navigationKeys`, under a name of its own. */
export const namedPage =
  (key: string, en: string, es: string): Item =>
  language => ({ key, title: { en, es }[language], link: '', type: 'link', disclaimer: false });

/** A page called as its header calls it, by a key of `navigationKeys`. */
export const page = (name: keyof AppNavigationTexts, key: string = name): Item =>
  namedPage(key, texts.en.appNavigation[name], texts.es.appNavigation[name]);

/** A site of somebody else's. */
export const site =
  (key: string, link: string, en: string, es: string): Item =>
  language => ({ key, title: { en, es }[language], link, type: 'externalLink', disclaimer: true });

export const group =
  (key: string, en: string, es: string, ...items: Item[]): Item =>
  language => ({ key, title: { en, es }[language], link: '', subNav: items.map(item => item(language)) });
