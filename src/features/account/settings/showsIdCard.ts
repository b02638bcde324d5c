import { getNavigationData, getNavigationKey } from '@/member/links/navigationKeys';

/** Plans without a card in the app have none here either. */
export const getShowsIdCard = (root: object) =>
  getNavigationKey(getNavigationData(root), 'idCard') !== undefined;
