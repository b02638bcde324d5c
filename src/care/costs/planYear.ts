import { addYears } from 'date-fns/addYears';
import { isAfter } from 'date-fns/isAfter';
import { subDays } from 'date-fns/subDays';
import { readDate } from '@/format/readDate';
import type { CostLimits, LimitBar, Network } from '@/services/member/costs';
import { numberOf } from '../selectors';

/** The last day of the plan year. The deductible starts over on the next day. */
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

/** If the price adds nothing to a partly used deductible, it's unknown whether it otherwise would, so this is false. */
function isUsed(deductible?: LimitBar) {
  const { most, spent, adds } = amountsIn(deductible);
  return spent > 0 && (adds > 0 || spent >= most);
}

function isReached(limit?: LimitBar) {
  const { most, spent, adds } = amountsIn(limit);
  return spent > 0 && spent + adds >= most;
}

/** Whether care at this price brings the member to the out-of-pocket maximum. */
export const reachesMaximum = (costs: CostLimits, network: Network, price: number) =>
  [costs[`${network}MemberOutOfPocket`], costs[`${network}FamilyOutOfPocket`]].some(limit => {
    const { most, spent } = amountsIn(limit);
    // Allows for rounded cents.
    return spent + price > most - 0.01;
  });

/** Whether the member has reached the out-of-pocket maximum and has nothing more to pay this year. */
export const isMaximumReached = (costs: CostLimits, network: Network) =>
  isReached(costs[`${network}MemberOutOfPocket`]) || isReached(costs[`${network}FamilyOutOfPocket`]);

/** Whether this year's earlier payments lower the price. */
export const isLowered = (costs: CostLimits, network: Network) =>
  isUsed(costs[`${network}MemberDeductible`]) || isMaximumReached(costs, network);
