import type { NavigationItem } from '../../src/services/member/configuration';
import type { Language } from '../../src/services/member/session';
import type { AppNavigationTexts } from '../../src/texts/appNavigation';
import { texts } from '../texts/texts';

/** A menu entry in the member's language. */
export type Item = (language: Language) => NavigationItem & { link: string };

/** A page, by its key in `navigationKeys`, with a name of its own. */
export const namedPage =
  (key: string, en: string, es: string): Item =>
  language => ({ key, title: { en, es }[language], link: '', type: 'link', disclaimer: false });

/** A page, by its key in `navigationKeys`, with the name in its header. */
export const page = (name: keyof AppNavigationTexts, key: string = name): Item =>
  namedPage(key, texts.en.appNavigation[name], texts.es.appNavigation[name]);

/** Another company's website. */
export const site =
  (key: string, link: string, en: string, es: string): Item =>
  language => ({ key, title: { en, es }[language], link, type: 'externalLink', disclaimer: true });

export const group =
  (key: string, en: string, es: string, ...items: Item[]): Item =>
  language => ({ key, title: { en, es }[language], link: '', subNav: items.map(item => item(language)) });

/** Groups with a page of their own, which has the same name in its header. */
export const pageGroup = (key: 'myPlan' | 'myCare', ...items: Item[]) =>
  group(key, texts.en.appNavigation[key], texts.es.appNavigation[key], ...items);
