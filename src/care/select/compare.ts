import type { ProviderEntry } from '@/services/member/providerRecords';

const MOST_COMPARED = 3;

type Identity = Pick<ProviderEntry, 'providerKey' | 'providerAddressKey'>;

/** The same provider at the same address. Other fields, such as costs and distances, may have changed. */
export const isSameProvider = (one: Identity, other: Identity) =>
  one.providerKey === other.providerKey && one.providerAddressKey === other.providerAddressKey;

/** Checked before adding a provider, so that the member is told when no more can be compared. */
export const isCompareFull = (list: readonly unknown[] | null | undefined) =>
  (list?.length ?? 0) >= MOST_COMPARED;

/** Returns a new list with the provider at the end, unless the list is full or already has the provider. */
export function addToCompareProvider<Provider extends Identity>(
  list: readonly Provider[] | null | undefined,
  provider: Provider,
): Provider[] {
  const held = [...(list ?? [])];
  return isCompareFull(held) || held.some(other => isSameProvider(other, provider))
    ? held
    : [...held, provider];
}
