import { selfNumber } from '../care/team/people';
import { contractOf } from '../members/openPlan';
import { seesEverybody } from '../members/peopleSeen';
import { accumulatorsOf, GROUP_NAMES } from '../members/spending/spendingOf';
import type { Asking } from './speech';

export type LimitName = keyof typeof GROUP_NAMES;

/** How much of an in-network limit somebody has used, by default the member. Undefined if the plan doesn't have it. */
export function limitOf(asking: Asking, name: LimitName, person = selfNumber(asking)) {
  const contract = contractOf(asking);
  const group = accumulatorsOf(contract, person, seesEverybody(asking)).find(
    ({ key }) => key === GROUP_NAMES[name],
  );
  const [row] = group?.data ?? [];
  return row?.deductibleAmount ? row : undefined;
}
