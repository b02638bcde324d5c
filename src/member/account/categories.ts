import { createSelector } from 'reselect';
import type { AccountCategory } from '@/services/member/account';
import { myAccount } from '../account';

const NONE: readonly AccountCategory[] = [];

/** The account's menu in the plan's order. Entries without a key lead nowhere. */
export const getCategoryList = createSelector(
  [(root: object) => myAccount.read(root).accountConfigSuccess?.data?.categories],
  (categories: readonly AccountCategory[] = NONE) => categories.filter(({ key }) => key),
);

/** Finds a category at any level of the menu. */
export function findCategory(
  categories: readonly AccountCategory[],
  key: string,
): AccountCategory | undefined {
  for (const category of categories) {
    const found = category.key === key ? category : findCategory(category.children ?? NONE, key);
    if (found) return found;
  }
  return undefined;
}
