import type { Celebration } from '../../src/services/member/rewards';
import type { Asking } from '../answering';
import type { ServiceName } from '../members/claims/catalogue';
import { services } from '../members/claims/catalogue';
import { latestRewarded } from '../members/claims/ledger';
import { hasCover } from '../members/cover';
import { day, newYear } from '../members/days';
import { contractOf, openDelegation, planMemory } from '../members/openPlan';
import { peopleHelped } from '../members/peopleSeen';
import { peopleOn } from '../members/relationshipList';
import type { Words } from '../words';

export interface Earning {
  name: Words;
  /** The first name of the person who earned it. Empty if it must not be shown. */
  person: string;
  date: string;
  points: number;
  /** Some activities are paid in dollars. They count as points too. */
  paidIn: 'points' | 'dollars';
}

export interface Redemption {
  date: string;
  cents: number;
  /** The part that helpers see in the same year, without what other adults have earned. */
  centsForHelpers?: number;
  /** Not yet on a card that the member has. */
  isUnderWay?: boolean;
}

/** The rewards of one contract, which are the same for everybody who sees them. */
interface RewardsBook {
  hasJoined: boolean;
  earned: readonly Earning[];
  /** All amounts that went to the gift card, latest first. */
  redeemed: Redemption[];
  cardsShipped: number;
  /** Milestones that the member hasn't seen yet. */
  celebrations: Celebration[];
}

/** A hundred points are worth a dollar. */
export const centsOf = (points: number) => points;

export const dollars = (cents: number) =>
  (cents / 100).toLocaleString('en-US', { style: 'currency', currency: 'USD' });

const own =
  (points: number, days: number, en: string, es: string, paidIn: Earning['paidIn'] = 'points') =>
  (contract: string): Earning => ({
    name: { en, es },
    person: peopleOn(contract)[0]?.firstName ?? '',
    date: day({ days: -days }),
    points,
    paidIn,
  });

/** The day and the person come from the bill. */
const billed =
  (points: number, service: ServiceName) =>
  (contract: string): Earning => {
    const bill = latestRewarded(contract, service);
    return {
      name: services[service].name,
      person: peopleOn(contract)[bill?.person ?? 0]?.firstName ?? '',
      date: bill?.date ?? day({ days: -90 }),
      points,
      paidIn: 'points',
    };
  };

const walked = (points: number) => own(points, 20, 'Walking challenge', 'Reto de caminatas');
const slept = own(1000, 66, 'Sleep course', 'Curso para dormir mejor');
const moved = own(1000, 140, 'Course: moving more', 'Curso: moverse más', 'dollars');

interface Start extends Partial<Omit<RewardsBook, 'earned' | 'redeemed'>> {
  earned?: readonly ((contract: string) => Earning)[];
  redeemed?: readonly (readonly [days: number, cents: number, isUnderWay?: boolean])[];
}

/** By contract number. All others can join. */
const STARTS: Readonly<Record<string, Start>> = {
  C1001: {
    hasJoined: true,
    earned: [
      walked(2500),
      billed(500, 'flu'),
      slept,
      billed(1000, 'cleaning'),
      moved,
      own(500, 200, 'Quiz: eating well', 'Cuestionario: comer bien'),
    ],
    redeemed: [
      [35, 25_00],
      [150, 15_00],
    ],
    cardsShipped: 1,
  },
  C1003: {
    hasJoined: true,
    earned: [own(1500, 35, 'Walking with Ardevo', 'Caminatas con Ardevo'), moved],
  },
  C1004: {
    hasJoined: true,
    earned: [
      walked(6000),
      slept,
      billed(1000, 'cleaning'),
      moved,
      own(1000, 210, 'Nutrition course', 'Curso de nutrición'),
    ],
    celebrations: [{ name: 'group-10000-rewards', id: 'M-10000', url: '/myHealthyActivities' }],
  },
  C1005: {
    hasJoined: true,
    earned: [own(400, 45, 'Quiz: sleep', 'Cuestionario: dormir bien'), billed(1000, 'cleaning')],
    redeemed: [[30, 10_00]],
    cardsShipped: 1,
  },
  C1008: { hasJoined: true, earned: [walked(2000), billed(1000, 'cleaning')], redeemed: [[3, 30_00, true]] },
};

function openBook(contract: string): RewardsBook {
  const { earned = [], redeemed = [], ...start } = STARTS[contract] ?? {};
  return {
    hasJoined: false,
    cardsShipped: 0,
    celebrations: [],
    ...start,
    earned: earned.map(earning => earning(contract)).sort((one, other) => other.date.localeCompare(one.date)),
    redeemed: redeemed.map(([days, cents, isUnderWay]) => ({
      date: day({ days: -days }),
      cents,
      isUnderWay,
    })),
  };
}

export const rewardsOf = (asking: Asking): RewardsBook =>
  planMemory(asking).get('rewards', () => openBook(contractOf(asking)));

const ELSEWHERE: Words = { en: 'Somebody else on the plan', es: 'Otra persona del plan' };

/**
 * The book as helpers may see it. For other adults, it only has the total of each year that is over: with the day and
 * the points, or a sum that grows, they could guess what somebody had done.
 */
export function bookForHelpers(asking: Asking): RewardsBook {
  const book = rewardsOf(asking);
  const helped = new Set(peopleHelped(asking).map(({ firstName }) => firstName));
  const others = book.earned.filter(({ person }) => !helped.has(person));
  const years = new Set(others.flatMap(({ date }) => (date < newYear() ? date.slice(0, 4) : [])));
  const sums = [...years].map(
    (year): Earning => ({
      name: ELSEWHERE,
      person: '',
      date: `${year}-01-01`,
      points: pointsIn(others.filter(({ date }) => date.startsWith(year))),
      paidIn: 'points',
    }),
  );
  return {
    ...book,
    earned: [...book.earned.filter(({ person }) => helped.has(person)), ...sums].sort((one, other) =>
      other.date.localeCompare(one.date),
    ),
    redeemed: book.redeemed
      .map(one => (one.date < newYear() ? one : { ...one, cents: one.centsForHelpers ?? one.cents }))
      .filter(({ cents }) => cents),
  };
}

/** The book as the asking person may see it. */
export const bookFor = (asking: Asking) =>
  openDelegation(asking) ? bookForHelpers(asking) : rewardsOf(asking);

/** Dental plans don't have rewards, and neither do plans that have ended. */
export const hasRewards = (asking: Asking) => hasCover(asking);

const sum = (amounts: readonly number[]) => amounts.reduce((whole, amount) => whole + amount, 0);

export const pointsIn = (earned: readonly Earning[]) => sum(earned.map(({ points }) => points));
export const pointsThisYear = ({ earned }: RewardsBook) =>
  pointsIn(earned.filter(({ date }) => date >= newYear()));

const centsIn = (redeemed: readonly Redemption[]) => sum(redeemed.map(({ cents }) => cents));
export const centsUnderWay = ({ redeemed }: RewardsBook) =>
  centsIn(redeemed.filter(({ isUnderWay }) => isUnderWay));
/** Everything that went to the card, including amounts that haven't arrived yet. */
const centsMoved = ({ redeemed }: RewardsBook) => centsIn(redeemed);
/** The balance of the member's card. */
export const centsOnCard = (book: RewardsBook) => centsMoved(book) - centsUnderWay(book);
export const centsLeft = (book: RewardsBook) =>
  Math.max(centsOf(pointsIn(book.earned)) - centsMoved(book), 0);
