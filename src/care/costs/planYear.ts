import { addYears } from 'date-fns/addYears';
import { isAfter } from 'date-fns/isAfter';
import { subDays } from 'date-fns/subDays';
import { readDate } from '@/format/readDate';
import type { CostLimits, LimitBar, Network } from '@/services/member/costs';
import { numberOf } from '../selectors';

/** The last day of the plan's year: after it, the deductible starts over. */
export function deductibleEnd(planBegan: string | undefined, today: Date): Date | undefined {
  const began = planBegan ? readDate(planBegan) : undefined;
  if (!began) return undefined;
  const years = today.getFullYear() - began.getFullYear();
  const next = addYears(began, years);
  return subDays(isAfter(next, today) ? next : addYears(began, years + 1), 1);
}

const amountsIn = (bar?: LimitBar) => ({
  most: numberOf(bar?.max) ?? Infinity,
  spent: numberOf(bar?.firstBar) ?? 0,
  adds: numberOf(bar?.secondBar) ?? 0,
});

/** Of a price that adds nothing nobody knows whether it would, had the deductible not been paid. */
function isUsed(deductible?: LimitBar) {
  const { most, spent, adds } = amountsIn(deductible);
  return spent > 0 && (adds > 0 || spent >= most);
}

function isReached(limit?: LimitBar) {
  const { most, spent, adds } = amountsIn(limit);
  return spent > 0 && spent + adds >= most;
}

/** Whether the member has nothing more to pay this year after care of this price. */
export const reachesMaximum = (costs: CostLimits, network: Network, price: number) =>
  [costs[`${network}MemberOutOfPocket`], costs[`${network}FamilyOutOfPocket`]].some(limit => {
    const { most, spent } = amountsIn(limit);
    // Cents were rounded on the way.
    return spent + price > most - 0.01;
  });

/** Whether the member has nothing more to pay this year. */
export const isMaximumReached = (costs: CostLimits, network: Network) =>
  isReached(costs[`${network}MemberOutOfPocket`]) || isReached(costs[`${network}FamilyOutOfPocket`]);

/** Whether what was paid this year makes a price lower. */
export const isLowered = (costs: CostLimits, network: Network) =>
  isUsed(costs[`${network}MemberDeductible`]) || isMaximumReached(costs, network);
