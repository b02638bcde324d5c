import type { MyAccountTexts } from '@/texts/myAccount';
import { textByKey } from '@/texts/textByKey';

/** The plan's texts for a category: in the menu, in the note below that, and on its own page. */
export const textsOf = (texts: MyAccountTexts, key: string) => ({
  label: textByKey(texts, `${key}Label`),
  note: textByKey(texts, `${key}Desc`),
  title: textByKey(texts, `${key}MenuLabel`),
});
