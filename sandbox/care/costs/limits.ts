import type { Plan } from '../../members/plans';
import { type NetworkCode, termsOf } from '../../members/planTerms';
import { accumulatorsOf } from '../../members/spending/spendingOf';
import { networksFor } from '../networks';

export interface Limit {
  most: number;
  spent: number;
}

export interface Limits {
  deductible?: Limit;
  outOfPocket?: Limit;
  familyDeductible?: Limit;
  familyOutOfPocket?: Limit;
}

const GROUPS: Readonly<Record<keyof Limits, string>> = {
  deductible: 'deductible.individualDeductible',
  outOfPocket: 'deductible.indOOPmax',
  familyDeductible: 'deductible.familyDeductible',
  familyOutOfPocket: 'deductible.familyOOPmax',
};

/** What the plan's spending page says: the limits of a network, and what has counted toward them. */
function limitsOf(contract: string, person: string, network: NetworkCode): Limits {
  const groups = accumulatorsOf(contract, person);
  const limitIn = (key: string): Limit | undefined => {
    const row = groups
      .find(group => group.key === key)
      ?.data?.find(({ key: name }) => name?.endsWith(network));
    return row && { most: Number(row.deductibleAmount), spent: Number(row.amountSpent) };
  };
  return {
    deductible: limitIn(GROUPS.deductible),
    outOfPocket: limitIn(GROUPS.outOfPocket),
    familyDeductible: limitIn(GROUPS.familyDeductible),
    familyOutOfPocket: limitIn(GROUPS.familyOutOfPocket),
  };
}

export const leftOf = ({ most, spent }: Limit) => Math.max(0, most - spent);

/** Some plans have two levels within their network: the first is the preferred one. */
export const hasLevels = (contract: string) => 'Tier1' in termsOf(contract).limits;

/** Whose costs are asked for, and how their plan stands today. */
export interface Payer {
  contract: string;
  /** The networks that the plan pays in. */
  networks: readonly string[];
  limitsIn: (network: NetworkCode) => Limits;
}

/** "01" is the first person on the plan. */
export function payerOf(plan: Plan, person: string): Payer {
  const contract = plan.contract.contractNumber ?? '';
  const known = new Map<NetworkCode, Limits>();
  return {
    contract,
    networks: networksFor(plan),
    limitsIn: network => {
      const limits = known.get(network) ?? limitsOf(contract, person, network);
      known.set(network, limits);
      return limits;
    },
  };
}
