import type { CostLimits, LimitBar, LimitName, Network } from '@/services/member/costs';

/** A family limit is only shown if the member's own limit exists too. */
const GUARDS: Partial<Record<LimitName, LimitName>> = {
  inNetworkFamilyOutOfPocket: 'inNetworkMemberOutOfPocket',
  preferredNetworkFamilyDeductible: 'preferredNetworkMemberDeductible',
  preferredNetworkFamilyOutOfPocket: 'preferredNetworkMemberOutOfPocket',
};

/** How a cost counts toward one of the plan's limits, for provider prices and estimates alike. */
export const limitOf = (costs: CostLimits | null | undefined, name: LimitName): LimitBar | undefined =>
  (costs?.[GUARDS[name] ?? name] && costs[name]) || undefined;

export const hasLimit = (costs: CostLimits | null, network: Network, who: 'Member' | 'Family') =>
  Boolean(limitOf(costs, `${network}${who}Deductible`) ?? limitOf(costs, `${network}${who}OutOfPocket`));
