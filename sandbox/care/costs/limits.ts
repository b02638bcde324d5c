import type { Room } from '../../members/claims/shares';
import { coverOf } from '../../members/cover';
import type { Plan } from '../../members/plans';
import { type NetworkCode, termsOf } from '../../members/planTerms';
import { accumulatorsOf, positionOf } from '../../members/spending/spendingOf';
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
    return row?.deductibleAmount
      ? { most: Number(row.deductibleAmount), spent: Number(row.amountSpent) }
      : undefined;
  };
  return {
    deductible: limitIn(GROUPS.deductible),
    outOfPocket: limitIn(GROUPS.outOfPocket),
    familyDeductible: limitIn(GROUPS.familyDeductible),
    familyOutOfPocket: limitIn(GROUPS.familyOutOfPocket),
  };
}

const leftOf = ({ most, spent }: Limit) => Math.max(0, most - spent);

const leastLeft = (...limits: (Limit | undefined)[]) =>
  Math.min(...limits.flatMap(limit => (limit ? leftOf(limit) : [])));

/** What a next bill can still add: to the person's limits, or to the family's if less is left of them. */
export const roomIn = ({ deductible, familyDeductible, outOfPocket, familyOutOfPocket }: Limits): Room => ({
  deductible: deductible ? leastLeft(deductible, familyDeductible) : 0,
  outOfPocket: leastLeft(outOfPocket, familyOutOfPocket),
});

/** Some plans have two levels within their network: the first is the preferred one. */
export const hasLevels = (contract: string) => 'Tier1' in termsOf(contract).limits;

/** Whose costs are asked for, and how their plan stands today. */
export interface Payer {
  contract: string;
  /** The position among the people on the plan. */
  person: number;
  /** The networks that the plan pays in. */
  networks: readonly string[];
  hasEnded: boolean;
  limitsIn: (network: NetworkCode) => Limits;
}

/** "01" is the first person on the plan. */
export function payerOf(plan: Plan, person: string): Payer {
  const contract = plan.contract.contractNumber ?? '';
  const known = new Map<NetworkCode, Limits>();
  return {
    contract,
    person: positionOf(person) ?? 0,
    networks: networksFor(plan),
    hasEnded: coverOf(plan, 'Dental') === 'ended',
    limitsIn: network => {
      const limits = known.get(network) ?? limitsOf(contract, person, network);
      known.set(network, limits);
      return limits;
    },
  };
}

const unused = (limit?: Limit) => limit && { ...limit, spent: 0 };

/** The same payer next year, when all limits count anew. */
export const nextYear = (payer: Payer): Payer => ({
  ...payer,
  limitsIn: network => {
    const { deductible, outOfPocket, familyDeductible, familyOutOfPocket } = payer.limitsIn(network);
    return {
      deductible: unused(deductible),
      outOfPocket: unused(outOfPocket),
      familyDeductible: unused(familyDeductible),
      familyOutOfPocket: unused(familyOutOfPocket),
    };
  },
});
