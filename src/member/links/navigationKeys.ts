import type { NavigationKeys } from '@/services/member/configuration';
import { dashboard } from '../dashboard';

export interface NavigationTarget {
  /** The name of the route. */
  navKey: string;
  /** The screen within the route's feature; null for its first one. */
  route: string | null;
  originalKey: string;
}

export const getNavigationData = (root: object) => dashboard.read(root).config?.data?.navigationKeys;

/** Where a key from menus, cards or links leads; undefined if the member's plan doesn't have it. */
export function getNavigationKey(
  data: NavigationKeys | undefined,
  key: string,
): NavigationTarget | undefined {
  const entries = data?.keys ?? [];
  const entry =
    entries.find(({ mainKey }) => mainKey === key) ??
    entries.find(({ relativeKeys }) => relativeKeys?.includes(key));
  if (!entry?.mainKey) return undefined;
  const screen = entry.componentRoutes?.find(({ componentKey }) => componentKey === key);
  return { navKey: entry.mainKey, route: screen?.route ?? null, originalKey: key };
}

/** Whether the member's plan has this page. */
const offers = (key: string) => (root: object) =>
  getNavigationKey(getNavigationData(root), key) !== undefined;

export const hasIdCard = offers('idCard');
export const showTaxStatementsFlag = offers('taxStatements');
export const showPaymentsFlag = offers('Payments');
export const showCareManagementDash = offers('careManagement');
