import type { ProviderEntry } from '@/services/member/providerRecords';

const MOST_COMPARED = 3;

type Identity = Pick<ProviderEntry, 'providerKey' | 'providerAddressKey'>;

/** The same provider at the same address. Costs and distances may have changed meanwhile. */
export const isSameProvider = (one: Identity, other: Identity) =>
  one.providerKey === other.providerKey && one.providerAddressKey === other.providerAddressKey;

/** The member is told when no more can be compared, before one is added in vain. */
export const isCompareFull = (list: readonly unknown[] | null | undefined) =>
  (list?.length ?? 0) >= MOST_COMPARED;

/** A new list with the provider at its end, unless it is full or holds that provider. */
export function addToCompareProvider<Provider extends Identity>(
  list: readonly Provider[] | null | undefined,
  provider: Provider,
): Provider[] {
  const held = [...(list ?? [])];
  return isCompareFull(held) || held.some(other => isSameProvider(other, provider))
    ? held
    : [...held, provider];
}
