import type { MyAccountTexts } from '@/texts/myAccount';
import { textByKey } from '@/texts/textByKey';

/** What the plan's content calls a category: in the menu, beneath that, and on its own page. */
export const textsOf = (texts: MyAccountTexts, key: string) => ({
  label: textByKey(texts, `${key}Label`),
  note: textByKey(texts, `${key}Desc`),
  title: textByKey(texts, `${key}MenuLabel`),
});
