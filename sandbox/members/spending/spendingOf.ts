import type {
  AccumulatorGroup,
  AccumulatorRow,
  SpendingGraph,
  SpendingPoint,
  SpendingViewRequest,
} from '../../../src/services/member/accumulators';
import { households } from '../claims/households';
import { ledgerOf } from '../claims/ledger';
import { cents } from '../claims/shares';
import { day, newYear } from '../days';
import { FAMILY, type NetworkCode, priceOf, termsOf } from '../planTerms';
import { type Payment, paymentsOf } from './payments';

type Limit = 'deductible' | 'outOfPocket';

interface Whose {
  /** The position among the people on the plan. Omitted for the whole family. */
  person?: number;
  network: NetworkCode;
}

/** "01" is the first person on the plan. */
export const positionOf = (personNumber = '') => (personNumber ? Number(personNumber) - 1 : undefined);

/** All tiers are part of the network. */
const isIn = (network: NetworkCode, wanted: NetworkCode) =>
  network === wanted || (wanted === 'INN' && network !== 'OON');

const isOf =
  ({ person, network }: Whose) =>
  (care: Pick<Payment, 'person' | 'network'>) =>
    isIn(care.network, network) && (person === undefined || care.person === person);

const countedFor = (contract: string, limit: Limit, whose: Whose) =>
  paymentsOf(contract)
    .filter(isOf(whose))
    .filter(payment => payment[limit] > 0);

const sum = (payments: readonly Payment[], limit: Limit) =>
  cents(payments.reduce((total, payment) => total + payment[limit], 0));

function limitOf(contract: string, limit: Limit, { person, network }: Whose) {
  const amount = termsOf(contract).limits[network]?.[limit];
  return amount === undefined ? undefined : amount * (person === undefined ? FAMILY : 1);
}

function rowOf(contract: string, key: string, limit: Limit, whose: Whose): AccumulatorRow {
  const most = limitOf(contract, limit, whose);
  // Empty texts mean that the plan has no such limit. Without this row, nobody would know.
  if (most === undefined)
    return {
      key: `${key}${whose.network}`,
      contentKey: key,
      deductibleAmount: '',
      amountSpent: '',
      deductibleRemaining: '',
    };
  const spent = Math.min(sum(countedFor(contract, limit, whose), limit), most);
  const isMet = spent >= most;
  return {
    key: `${key}${whose.network}`,
    contentKey: key,
    deductibleAmount: most.toFixed(2),
    amountSpent: spent.toFixed(2),
    deductibleRemaining: (most - spent).toFixed(2),
    isDeductibleMet: limit === 'deductible' && isMet,
    isOOPMet: limit === 'outOfPocket' && isMet,
  };
}

/** The names of the groups in responses. */
export const GROUP_NAMES = {
  deductible: 'deductible.individualDeductible',
  outOfPocket: 'deductible.indOOPmax',
  familyDeductible: 'deductible.familyDeductible',
  familyOutOfPocket: 'deductible.familyOOPmax',
};

const GROUPS: readonly [group: string, row: string, limit: Limit, isFamily: boolean][] = [
  [GROUP_NAMES.deductible, 'deductible.individualDeductible', 'deductible', false],
  [GROUP_NAMES.outOfPocket, 'deductible.individualOOP', 'outOfPocket', false],
  [GROUP_NAMES.familyDeductible, 'deductible.familyDeductible', 'deductible', true],
  [GROUP_NAMES.familyOutOfPocket, 'deductible.familyOOP', 'outOfPocket', true],
];

/** The limits, and how much of them is used, for one person and for the family. */
export function accumulatorsOf(
  contract: string,
  personNumber: string,
  tellsFamily = true,
): AccumulatorGroup[] {
  const { limits } = termsOf(contract);
  const hospital = priceOf(contract, 'hospital');
  const person = positionOf(personNumber) ?? 0;
  const hasFamily = tellsFamily && (households[contract]?.people.length ?? 0) > 1;
  const networks = Object.keys(limits) as NetworkCode[];
  const groups = GROUPS.filter(([, , , isFamily]) => hasFamily || !isFamily).map(
    ([group, row, limit, isFamily]) => ({
      key: group,
      data: networks.map(network =>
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

const isThisMonth = ({ date }: Payment) => date.slice(0, 7) === day().slice(0, 7);

const limitNamed = ({ benefitType }: SpendingViewRequest): Limit =>
  benefitType === 'OOP' ? 'outOfPocket' : 'deductible';

const whoseIn = ({ personNumber, networkType = 'INN' }: SpendingViewRequest): Whose => ({
  person: positionOf(personNumber),
  network: networkType,
});

/** The payments on a page, oldest first, and their total. */
export function paymentsFor(contract: string, view: SpendingViewRequest) {
  const limit = limitNamed(view);
  const payments = countedFor(contract, limit, whoseIn(view));
  return {
    payments,
    sumOf: (some: readonly Payment[]) => sum(some, limit),
    ofThisMonth: payments.filter(isThisMonth),
    /** The number of all claims, including those that cost nothing. */
    claims: ledgerOf(contract)
      .filter(isOf(whoseIn(view)))
      .filter(({ date }) => date >= newYear()).length,
  };
}

/** How the total has grown with each payment. */
export function graphOf(contract: string, view: SpendingViewRequest): SpendingGraph {
  const limit = limitNamed(view);
  const most = limitOf(contract, limit, whoseIn(view)) ?? Number.POSITIVE_INFINITY;
  const { payments, ofThisMonth } = paymentsFor(contract, view);
  let total = 0;
  const annual = payments.map((payment): SpendingPoint => {
    const wasMet = total >= most;
    total = cents(total + payment[limit]);
    const isMetNow = !wasMet && total >= most;
    const [year, month, date] = payment.date.split('-');
    return {
      date: `${month}/${date}/${year}`,
      claimAmt: payment[limit],
      accumulatedClaimAmt: total,
      isDEDMet: isMetNow && limit === 'deductible',
      isOOPMet: isMetNow && limit === 'outOfPocket',
    };
  });
  return {
    annual,
    current_month: annual.slice(annual.length - ofThisMonth.length),
    isClaimReversed: ledgerOf(contract)
      .filter(isOf(whoseIn(view)))
      .some(({ bill, date }) => bill.status === 'Reversed' && date >= newYear()),
  };
}
