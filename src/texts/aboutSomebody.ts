import type { With } from './fill';
import type { LanguageContent } from './LanguageContent';

type Sentences<Section> = {
  readonly [Key in keyof Section as NonNullable<Section[Key]> extends string ? Key : never]?: NonNullable<
    Section[Key]
  > &
    With<'member'>;
};

/**
 * Replaces sentences with "you" and "your" for people who help with somebody else's plan: "your doctor" becomes
 * "[member]'s doctor". Each text has the section and key of the one that it replaces. Pages use these texts
 * automatically.
 */
export type AboutSomebodyTexts = {
  readonly [Section in Exclude<keyof LanguageContent, 'aboutSomebody'>]?: Sentences<LanguageContent[Section]>;
};
