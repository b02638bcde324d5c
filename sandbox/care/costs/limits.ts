import { type CareTerms, careTerms } from '../../members/careTerms';
import type { Room } from '../../members/claims/shares';
import { phaseOf } from '../../members/cover';
import { day, newYear } from '../../members/days';
import type { KindName } from '../../members/kindsOfCare';
import type { Plan } from '../../members/plans';
import { type NetworkCode, termsOf } from '../../members/planTerms';
import { accumulatorsOf, GROUP_NAMES, positionOf } from '../../members/spending/spendingOf';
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

/** The limits of a network and what has counted towards them, as on the plan's spending page. */
function limitsOf(contract: string, person: string, network: NetworkCode): Limits {
  const groups = accumulatorsOf(contract, person);
  const limitIn = (name: keyof Limits): Limit | undefined => {
    const row = groups
      .find(({ key }) => key === GROUP_NAMES[name])
      ?.data?.find(({ key: name }) => name?.endsWith(network));
    return row?.deductibleAmount
      ? { most: Number(row.deductibleAmount), spent: Number(row.amountSpent) }
      : undefined;
  };
  return {
    deductible: limitIn('deductible'),
    outOfPocket: limitIn('outOfPocket'),
    familyDeductible: limitIn('familyDeductible'),
    familyOutOfPocket: limitIn('familyOutOfPocket'),
  };
}

const leftOf = ({ most, spent }: Limit) => Math.max(0, most - spent);

const leastLeft = (...limits: (Limit | undefined)[]) =>
  Math.min(...limits.flatMap(limit => (limit ? leftOf(limit) : [])));

/** How much the next bill can still add: up to the person's limits, or to the family's if less is left of those. */
export const roomIn = ({ deductible, familyDeductible, outOfPocket, familyOutOfPocket }: Limits): Room => ({
  deductible: deductible ? leastLeft(deductible, familyDeductible) : 0,
  outOfPocket: leastLeft(outOfPocket, familyOutOfPocket),
});

/** In some plans, the network has two levels, of which the first is the preferred one. */
export const hasLevels = (contract: string) => 'Tier1' in termsOf(contract).limits;

/** The person whose costs are requested, and their plan's terms and limits on the day of the care. */
export interface Payer {
  contract: string;
  /** The networks that the plan covers. */
  networks: readonly string[];
  hasEnded: boolean;
  /** Hides what the others on the plan have spent from those who may not see it. It still counts. */
  hidesFamily?: boolean;
  termsFor: (kind: KindName) => CareTerms;
  limitsIn: (network: NetworkCode) => Limits;
}

/** Caches the answers, because a list of providers asks the same questions many times. */
function once<Question, Answer>(answerTo: (question: Question) => Answer) {
  const known = new Map<Question, Answer>();
  return (question: Question) => {
    const answer = known.get(question) ?? answerTo(question);
    known.set(question, answer);
    return answer;
  };
}

const unused = (limit?: Limit) => limit && { ...limit, spent: 0 };

/** All limits start again each year. */
const allUnused = ({ deductible, outOfPocket, familyDeductible, familyOutOfPocket }: Limits): Limits => ({
  deductible: unused(deductible),
  outOfPocket: unused(outOfPocket),
  familyDeductible: unused(familyDeductible),
  familyOutOfPocket: unused(familyOutOfPocket),
});

/** "01" is the first person on the plan. By default, the day is today, or the first day of a plan that hasn't begun. */
export function payerOf(plan: Plan, personNumber: string, date?: string): Payer {
  const { contractNumber: contract = '', effectiveDate = '' } = plan.contract;
  const [, nearest = ''] = [effectiveDate, day()].sort();
  const on = date ?? nearest;
  const person = positionOf(personNumber) ?? 0;
  return {
    contract,
    networks: networksFor(plan),
    hasEnded: phaseOf(plan) === 'ended',
    termsFor: once(kind => careTerms(plan, kind, { person, on })),
    limitsIn: once(network => {
      const limits = limitsOf(contract, personNumber, network);
      return on < newYear(1) ? limits : allUnused(limits);
    }),
  };
}
