import { useSelector } from 'react-redux';
import { createSelector } from 'reselect';
import { settings } from '@/session/settings';
import { builtInTexts } from '@/texts/builtIn';
import { fileContent } from '@/texts/fileContent';
import { fill } from '@/texts/fill';
import type { LanguageContent } from '@/texts/LanguageContent';
import { getHelpedName } from './plan/contracts';

type Texts = { readonly [Section in keyof LanguageContent]: LanguageContent[Section] };

/** Missing texts are "" instead of an error, because all texts come from the back end. */
const withoutGaps = (section: object): object =>
  new Proxy(section, { get: (texts, key) => Reflect.get(texts, key) ?? '' });

const NO_TEXTS = withoutGaps({});

/** Fills in the name of the person whom the reader helps. Other placeholders stay open. */
const naming = (member: string, sentences: object = {}) =>
  Object.fromEntries(
    Object.entries(sentences).map(([key, sentence]) => [key, fill(String(sentence), { member })]),
  );

/** The texts in the member's language. Members who help somebody read that person's name instead of "you". */
export const getLanguageContent = createSelector(
  [(root: object) => settings.read(root).contentSuccess?.texts, getHelpedName],
  (texts = {}, helped): Texts => {
    const builtIn: Record<string, object> = { ...builtInTexts, ...fileContent };
    const named: Record<string, object> = (helped && texts.aboutSomebody) || {};
    const names = Object.keys({ ...builtIn, ...texts });
    const complete = names.map(name => [
      name,
      withoutGaps({ ...builtIn[name], ...texts[name], ...naming(helped ?? '', named[name]) }),
    ]);
    return new Proxy(Object.fromEntries(complete), {
      get: (tree, name) => Reflect.get(tree, name) ?? NO_TEXTS,
    });
  },
);

export const useTexts = <Section extends keyof LanguageContent>(section: Section): LanguageContent[Section] =>
  useSelector((root: object) => getLanguageContent(root)[section]);
