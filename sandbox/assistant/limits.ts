import { selfNumber } from '../care/team/people';
import { contractOf } from '../members/openPlan';
import { seesEverybody } from '../members/peopleSeen';
import { accumulatorsOf, GROUP_NAMES } from '../members/spending/spendingOf';
import type { Asking } from './speech';

export type LimitName = keyof typeof GROUP_NAMES;

/** How far somebody, mostly the member, has come with one of the plan's limits in its own network, if it has that limit. */
export function limitOf(asking: Asking, name: LimitName, person = selfNumber(asking)) {
  const contract = contractOf(asking);
  const group = accumulatorsOf(contract, person, seesEverybody(asking)).find(
    ({ key }) => key === GROUP_NAMES[name],
  );
  const [row] = group?.data ?? [];
  return row?.deductibleAmount ? row : undefined;
}
