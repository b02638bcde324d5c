import { addDays } from 'date-fns/addDays';
import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { format } from 'date-fns/format';
import { startOfYear } from 'date-fns/startOfYear';
import type {
  AccumulatorGroup,
  AccumulatorRow,
  SpendingGraph,
  SpendingPoint,
  SpendingViewRequest,
} from '../../../src/services/member/accumulators';
import { households } from '../claims/households';
import { type NetworkCode, priceOf, termsOf } from '../planTerms';
import { type Payment, spendingPlans } from './spendingPlans';

type Limit = 'deductible' | 'outOfPocket';

interface Whose {
  /** The position among the people on the plan; nobody's stands for the family. */
  person?: number;
  network: NetworkCode;
}

const FAMILY = 2;

const planOf = (contract: string) => spendingPlans[contract] ?? { payments: [] };

const countsToward = (limit: Limit, { beforePlanPays }: Payment) => limit === 'outOfPocket' || beforePlanPays;

export const sum = (payments: readonly Payment[]) =>
  payments.reduce((total, { amount }) => total + amount, 0);

/** "01" is the first person on the plan. */
const positionOf = (personNumber = '') => (personNumber ? Number(personNumber) - 1 : undefined);

/** Whoever has reached the limit pays nothing more toward it. */
function upTo(most: number, payments: readonly Payment[]): Payment[] {
  const paid = new Map<number, number>();
  return payments.flatMap(payment => {
    const before = paid.get(payment.person) ?? 0;
    const amount = Math.min(payment.amount, most - before);
    paid.set(payment.person, before + amount);
    return amount > 0 ? { ...payment, amount } : [];
  });
}

/** What was paid in a network toward a limit, in the order of time. */
function paymentsOf(contract: string, limit: Limit, { person, network }: Whose) {
  const payments = planOf(contract)
    .payments.filter(payment => countsToward(limit, payment))
    .filter(payment => (payment.network ?? 'INN') === network)
    .filter(payment => person === undefined || payment.person === person)
    .sort((one, other) => one.at - other.at);
  return upTo(termsOf(contract).limits[network]?.[limit] ?? Number.POSITIVE_INFINITY, payments);
}

/** Families have twice the limits of one person. */
function limitOf(contract: string, limit: Limit, { person, network }: Whose) {
  const amount = termsOf(contract).limits[network]?.[limit];
  return amount === undefined ? undefined : amount * (person === undefined ? FAMILY : 1);
}

function rowOf(contract: string, key: string, limit: Limit, whose: Whose): AccumulatorRow[] {
  const most = limitOf(contract, limit, whose);
  if (most === undefined) return [];
  const spent = Math.min(sum(paymentsOf(contract, limit, whose)), most);
  const isMet = spent >= most;
  return [
    {
      key: `${key}${whose.network}`,
      contentKey: key,
      deductibleAmount: most.toFixed(2),
      amountSpent: spent.toFixed(2),
      deductibleRemaining: (most - spent).toFixed(2),
      isDeductibleMet: limit === 'deductible' && isMet,
      isOOPMet: limit === 'outOfPocket' && isMet,
    },
  ];
}

const GROUPS: readonly [group: string, row: string, limit: Limit, isFamily: boolean][] = [
  ['deductible.individualDeductible', 'deductible.individualDeductible', 'deductible', false],
  ['deductible.indOOPmax', 'deductible.individualOOP', 'outOfPocket', false],
  ['deductible.familyDeductible', 'deductible.familyDeductible', 'deductible', true],
  ['deductible.familyOOPmax', 'deductible.familyOOP', 'outOfPocket', true],
];

/** Limits and what is used of them: those of one person beside those of the family. */
export function accumulatorsOf(contract: string, personNumber: string): AccumulatorGroup[] {
  const { limits } = termsOf(contract);
  const hospital = priceOf(contract, 'hospital');
  const person = positionOf(personNumber) ?? 0;
  const hasFamily = (households[contract]?.people.length ?? 0) > 1;
  const networks = Object.keys(limits) as NetworkCode[];
  const groups = GROUPS.filter(([, , , isFamily]) => hasFamily || !isFamily).map(
    ([group, row, limit, isFamily]) => ({
      key: group,
      data: networks.flatMap(network =>
        rowOf(contract, row, limit, { person: isFamily ? undefined : person, network }),
      ),
    }),
  );
  const share = { key: 'deductible.coinsuranceINN', coinsuranceAmount: hospital.replace('%', '') };
  return [
    ...groups,
    { key: 'deductible.coinsurance', data: networks.length && hospital.endsWith('%') ? [share] : [] },
  ];
}

/** The plan year began with the calendar's. */
export function dateOf({ at }: Payment) {
  const today = new Date();
  const firstDay = startOfYear(today);
  return addDays(firstDay, Math.round(at * differenceInCalendarDays(today, firstDay)));
}

const isThisMonth = (payment: Payment) => format(dateOf(payment), 'MM') === format(new Date(), 'MM');

export const sumOfMonth = (payments: readonly Payment[]) => sum(payments.filter(isThisMonth));

const limitNamed = ({ benefitType }: SpendingViewRequest): Limit =>
  benefitType === 'OOP' ? 'outOfPocket' : 'deductible';

const whoseIn = ({ personNumber, networkType = 'INN' }: SpendingViewRequest): Whose => ({
  person: positionOf(personNumber),
  network: networkType,
});

export const paymentsFor = (contract: string, view: SpendingViewRequest) =>
  paymentsOf(contract, limitNamed(view), whoseIn(view));

/** How the sum has grown, payment by payment. */
export function graphOf(contract: string, view: SpendingViewRequest): SpendingGraph {
  const limit = limitNamed(view);
  const most = limitOf(contract, limit, whoseIn(view)) ?? Number.POSITIVE_INFINITY;
  const payments = paymentsFor(contract, view);
  let total = 0;
  const annual = payments.map((payment): SpendingPoint => {
    const wasMet = total >= most;
    total += payment.amount;
    const isMetNow = !wasMet && total >= most;
    return {
      date: format(dateOf(payment), 'MM/dd/yyyy'),
      claimAmt: payment.amount,
      accumulatedClaimAmt: total,
      isDEDMet: isMetNow && limit === 'deductible',
      isOOPMet: isMetNow && limit === 'outOfPocket',
    };
  });
  return {
    annual,
    current_month: annual.slice(annual.length - payments.filter(isThisMonth).length),
    isClaimReversed: Boolean(planOf(contract).hasReversedClaim),
  };
}
