import { getNavigationData, getNavigationKey } from '@/member/links/navigationKeys';

/** False for plans whose cards aren't in the app. */
export const getShowsIdCard = (root: object) =>
  getNavigationKey(getNavigationData(root), 'idCard') !== undefined;
