import type { With } from './fill';
import type { LanguageContent } from './LanguageContent';

type Sentences<Section> = {
  readonly [Key in keyof Section as Section[Key] extends string ? Key : never]?: Section[Key] &
    With<'member'>;
};

/**
 * What sentences with "you" and "your" become for who helps somebody with their plan: "your doctor" is "[member]'s
 * doctor". They stand under the section and key of the text whose place they take, and every page gets them by itself.
 */
export type AboutSomebodyTexts = {
  readonly [Section in Exclude<keyof LanguageContent, 'aboutSomebody'>]?: Sentences<LanguageContent[Section]>;
};
