import type { CostLimits, LimitBar, LimitName } from '@/services/member/costs';

/** A family's limit says nothing where the member has none of their own. */
const GUARDS: Partial<Record<LimitName, LimitName>> = {
  inNetworkFamilyOutOfPocket: 'inNetworkMemberOutOfPocket',
  preferredNetworkFamilyDeductible: 'preferredNetworkMemberDeductible',
  preferredNetworkFamilyOutOfPocket: 'preferredNetworkMemberOutOfPocket',
};

/** How a cost counts towards one of the plan's limits, for a provider's price as for an estimate. */
export const limitOf = (costs: CostLimits | null | undefined, name: LimitName): LimitBar | undefined =>
  (costs?.[GUARDS[name] ?? name] && costs[name]) || undefined;
