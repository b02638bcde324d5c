import { day } from '../days';
import { kindOfCare } from '../kindsOfCare';
import { FAMILY, type NetworkCode, networksOf, termsOf } from '../planTerms';
import { daysSinceEnd, kindOf } from '../planYear';
import type { Bill } from './bills';
import { type ReasonName, type ServiceName, services } from './catalogue';
import { costsOf, countedOf } from './costs';
import { fourDigits } from './fourDigits';
import { billsOf, households } from './households';
import { cents, type Room } from './shares';

interface Where {
  /** The day of the care. */
  date: string;
  /** The patient's position among the people on the plan. */
  person: number;
  network: NetworkCode;
}

interface Line {
  service: ServiceName;
  costs: ReturnType<typeof costsOf>;
  /** How much counts towards each limit. */
  counted: Room;
}

export interface DecidedBill extends Where {
  /** The claim's number. */
  id: string;
  bill: Bill;
  lines: readonly Line[];
}

/** Counts how much of a plan's limits is used, by year and network, for each person and for the whole family. */
function countFor(contract: string) {
  const sums = new Map<string, Room>();
  const sumOf = ({ date, network }: Where, whose: number | 'family') => {
    const name = [date.slice(0, 4), network, whose].join();
    const sum = sums.get(name) ?? { deductible: 0, outOfPocket: 0 };
    sums.set(name, sum);
    return sum;
  };
  return {
    roomFor(where: Where): Room {
      const limits = termsOf(contract).limits[where.network];
      const [own, family] = [sumOf(where, where.person), sumOf(where, 'family')];
      const left = (limit: keyof Room, unlimited: number) => {
        const most = limits?.[limit];
        return most === undefined ? unlimited : Math.min(most - own[limit], most * FAMILY - family[limit]);
      };
      return {
        deductible: left('deductible', 0),
        outOfPocket: left('outOfPocket', Number.POSITIVE_INFINITY),
      };
    },
    add(where: Where, { deductible, outOfPocket }: Room) {
      for (const sum of [sumOf(where, where.person), sumOf(where, 'family')]) {
        sum.deductible = cents(sum.deductible + deductible);
        sum.outOfPocket = cents(sum.outOfPocket + outOfPocket);
      }
    },
  };
}

const NO_LIMITS: Room = { deductible: 0, outOfPocket: Number.POSITIVE_INFINITY };
const NOTHING: Room = { deductible: 0, outOfPocket: 0 };

const numberOf = (contract: string, date: string, position: number) =>
  `${date.slice(0, 4)}-${date.slice(5).replace('-', '')}-${fourDigits(contract, date, position)}`;

const PROVIDERS_FAULTS: readonly (ReasonName | undefined)[] = ['noApprovalInNetwork', 'noRecordsYet'];

/**
 * Members of Medicare don't have to pay if a provider of their network forgot to ask the plan, or if any provider
 * forgot to send documents.
 */
function asTheLawHasIt(bill: Bill, contract: string): Bill {
  const kind = kindOf(contract);
  if (bill.reason === 'noApproval' && bill.network !== 'OON' && kind === 'advantage')
    return { ...bill, reason: 'noApprovalInNetwork' };
  return bill.reason === 'noRecords' && (kind === 'advantage' || kind === 'supplement')
    ? { ...bill, reason: 'noRecordsYet' }
    : bill;
}

/** Decides the bills in the order of their dates, because earlier payments change what is due for later bills. */
function decide(contract: string): DecidedBill[] {
  const household = households[contract];
  if (!household) return [];
  const count = countFor(contract);
  const [usual = 'INN'] = networksOf(contract);
  const { uncounted = [] } = termsOf(contract);
  const decideOn = (told: Bill, position: number): DecidedBill => {
    const bill = asTheLawHasIt(told, contract);
    const date = day({ days: -bill.days });
    const person = Math.min(bill.person ?? 0, household.people.length - 1);
    const where = { date, person, network: bill.network ?? usual };
    const isProvidersFault = PROVIDERS_FAULTS.includes(bill.reason);
    const lines = bill.services.map((service, place) => {
      const isCounted = !uncounted.includes(kindOfCare(services[service].care).rate);
      const room = isCounted ? count.roomFor(where) : NO_LIMITS;
      const { network } = where;
      const costs = costsOf(bill.status, place, { service, contract, network, room, isProvidersFault });
      const counted = isCounted ? countedOf(costs) : NOTHING;
      count.add(where, counted);
      return { service, costs, counted };
    });
    return { ...where, id: numberOf(contract, date, position), bill, lines };
  };
  return billsOf(household, daysSinceEnd(contract))
    .map((bill, position) => [bill, position] as const)
    .reverse()
    .map(([bill, position]) => decideOn(bill, position));
}

const decided = new Map<string, readonly DecidedBill[]>();

/**
 * All treatments of the people on a plan and what they have cost them, oldest first. It is the source of claims,
 * spending, estimates and statements. There may be a thousand bills, so they are only decided once a day.
 */
export function ledgerOf(contract: string): readonly DecidedBill[] {
  const name = `${contract} ${day()}`;
  const bills = decided.get(name) ?? decide(contract);
  decided.set(name, bills);
  return bills;
}

/** The last time that an adult of the family had this treatment. Children don't earn rewards. */
export const latestRewarded = (contract: string, service: ServiceName, isSeen = (_person: number) => true) =>
  ledgerOf(contract).findLast(
    ({ lines, person }) =>
      isSeen(person) &&
      lines.some(line => line.service === service) &&
      (households[contract]?.people[person]?.age ?? 18) >= 18,
  );
