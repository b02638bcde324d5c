import { createSelector } from '@reduxjs/toolkit';
import { useSelector } from 'react-redux';
import { settings } from '@/session/settings';
import { builtInTexts } from '@/texts/builtIn';
import { fileContent } from '@/texts/fileContent';
import type { LanguageContent } from '@/texts/LanguageContent';

type Texts = { readonly [Section in keyof LanguageContent]: LanguageContent[Section] };

/** A missing text is "", never a crash: the tree comes from the back end. */
const withoutGaps = (section: object): object =>
  new Proxy(section, { get: (texts, key) => Reflect.get(texts, key) ?? '' });

const NO_TEXTS = withoutGaps({});

/** The texts in the member's language. */
export const getLanguageContent = createSelector(
  [(root: object) => settings.read(root).contentSuccess?.texts],
  (texts = {}): Texts => {
    const builtIn: Record<string, object> = { ...builtInTexts, ...fileContent };
    const names = Object.keys({ ...builtIn, ...texts });
    const complete = names.map(name => [name, withoutGaps({ ...builtIn[name], ...texts[name] })]);
    return new Proxy(Object.fromEntries(complete), {
      get: (tree, name) => Reflect.get(tree, name) ?? NO_TEXTS,
    });
  },
);

export const useTexts = <Section extends keyof LanguageContent>(section: Section): LanguageContent[Section] =>
  useSelector((root: object) => getLanguageContent(root)[section]);
