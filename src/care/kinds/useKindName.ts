import { useTexts } from '@/member/texts';
import { textByKey } from '@/texts/textByKey';
import type { KindTile } from './TileList';

/** Returns the name of a kind of care in the member's language. */
export function useKindName() {
  const texts = useTexts('careTeam');
  const textOf = (key = '') => textByKey(texts, key);
  return ({ triageCategoryType, categoryName, label, temp }: KindTile) =>
    (temp ? label : textOf(triageCategoryType) || textOf(categoryName) || label) || texts.costEstimate;
}
