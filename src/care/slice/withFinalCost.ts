import type { FinalCost, OutOfStateList } from '@/services/member/findCare';

/**
 * Puts the cost of one provider into the list. Only providers on show take one: costs of a page that the member has
 * left are dropped. `first` and `last` count from 1.
 */
export function withFinalCost(
  list: OutOfStateList | null,
  { providerKey, finalCostEstimate }: FinalCost,
  first: number,
  last: number,
): OutOfStateList | null {
  const providers = list?.provider?.providerList ?? [];
  const place = providers.findIndex(
    (provider, index) => index >= first - 1 && index < last && provider.providerKey === providerKey,
  );
  const provider = providers[place];
  if (!list || !provider) return list;
  const priced = { ...provider, estimatedCostShare: finalCostEstimate ?? null };
  return {
    ...list,
    provider: { ...list.provider, providerList: providers.map(each => (each === provider ? priced : each)) },
  };
}
