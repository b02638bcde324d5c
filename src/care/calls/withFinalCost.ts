import type { FinalCost, OutOfStateList } from '@/services/member/findCare';
import type { ProviderEntry } from '@/services/member/providerRecords';

/**
 * Adds the cost of one provider to the list. Costs are dropped unless the provider is in `onShow`, because the member
 * may have left that page.
 */
export function withFinalCost(
  list: OutOfStateList | null,
  { providerKey, finalCostEstimate }: FinalCost,
  onShow: readonly ProviderEntry[],
): OutOfStateList | null {
  const provider = onShow.find(shown => shown.providerKey === providerKey);
  if (!list || !provider) return list;
  const priced = { ...provider, estimatedCostShare: finalCostEstimate ?? null };
  const providerList = list.provider?.providerList?.map(each => (each === provider ? priced : each));
  return { ...list, provider: { ...list.provider, providerList } };
}
