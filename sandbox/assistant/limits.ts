import { selfNumber } from '../care/team/people';
import { openPlan } from '../members/openPlan';
import { seesEverybody } from '../members/peopleSeen';
import { accumulatorsOf } from '../members/spending/spendingOf';
import type { Asking } from './speech';

const LIMITS = {
  deductible: 'deductible.individualDeductible',
  familyDeductible: 'deductible.familyDeductible',
  outOfPocket: 'deductible.indOOPmax',
};

export type LimitName = keyof typeof LIMITS;

/** How far somebody, mostly the member, has come with one of the plan's limits in its own network, if it has that limit. */
export function limitOf(asking: Asking, name: LimitName, person = selfNumber(asking)) {
  const contract = openPlan(asking)?.contract.contractNumber ?? '';
  const group = accumulatorsOf(contract, person, seesEverybody(asking)).find(
    ({ key }) => key === LIMITS[name],
  );
  const [row] = group?.data ?? [];
  return row?.deductibleAmount ? row : undefined;
}
