import { type Bill, emergency, familyBills, infusions } from './bills';

export interface Person {
  firstName: string;
  lastName: string;
  sex: 'F' | 'M';
  /** For people who aren't members themselves. */
  age?: number;
}

type Visit = Pick<Bill, 'provider' | 'kind' | 'services'>;

const VISITS: readonly Visit[] = [
  { provider: 'Linden Pharmacy', kind: 'pharmacy', services: ['tablets'] },
  { provider: 'Harbor Family Practice', kind: 'medical', services: ['visit', 'blood'] },
  { provider: 'Dr. Amara Lindqvist', kind: 'dental', services: ['cleaning'] },
  { provider: 'Clínica Ñandú, Fisioterapia', kind: 'medical', services: ['therapy'] },
  { provider: 'Linden Pharmacy', kind: 'pharmacy', services: ['insulin'] },
  { provider: 'Harbor Family Practice', kind: 'medical', services: ['checkup', 'cholesterol'] },
  { provider: 'Calvera Imaging Center', kind: 'medical', services: ['xray'] },
];

/** Medicare and its supplements cover neither medicine from the pharmacy nor dental care. */
const WITH_MEDICARE: readonly Visit[] = [
  ...VISITS.filter(({ kind }) => kind === 'medical'),
  { provider: 'Harbor Family Practice', kind: 'medical', services: ['visit'] },
  { provider: 'Linden General Hospital', kind: 'hospital', services: ['emergency'] },
  { provider: 'Calvera Imaging Center', kind: 'medical', services: ['ultrasound'] },
];

interface Household {
  people: readonly Person[];
  /** Bills with something special about them. */
  told: readonly Bill[];
  /** The number of other bills, and the days between them. */
  routine: { count: number; every: number };
  /** By default, those of most people. */
  visits?: readonly Visit[];
}

const woman = (firstName: string, age?: number): Person => ({ firstName, lastName: 'Sample', sex: 'F', age });
const man = (firstName: string, age?: number): Person => ({ firstName, lastName: 'Sample', sex: 'M', age });

const adas = [...familyBills([0, 1, 2]), emergency];
/** For plans that have just started. */
const untreated = { told: [], routine: { count: 0, every: 0 } };

/** By contract number. */
export const households: Readonly<Record<string, Household>> = {
  C1001: {
    people: [
      woman('Ada'),
      man('Ben', 40),
      { ...woman('Cleo Marguerite', 9), lastName: 'Sample-Featherstonehaugh' },
    ],
    told: adas,
    routine: { count: 25, every: 27 },
  },
  C1002: {
    people: [woman('Bea')],
    told: [...familyBills([0, 0, 0]).slice(1, 3), ...infusions],
    routine: { count: 58, every: 12 },
  },
  C1003: {
    people: [man('Carl')],
    told: [],
    routine: { count: 1000, every: 0.7 },
    visits: WITH_MEDICARE,
  },
  C1004: {
    people: [man('Tom', 66), woman('Dina'), man('Eli', 17)],
    told: familyBills([1, 0, 2]),
    // Their plan may have started a year ago.
    routine: { count: 30, every: 11 },
  },
  C1014: {
    people: [woman('Dina')],
    told: familyBills([0, 0, 0]).filter(
      ({ services: [first] }) => first === 'visit' || first === 'ultrasound',
    ),
    routine: { count: 12, every: 50 },
  },
  C1024: { people: [woman('Dina')], ...untreated },
  C1034: { people: [woman('Dina')], told: [], routine: { count: 6, every: 40 } },
  C1005: { people: [man('Emil'), woman('Flora', 67)], told: adas, routine: { count: 34, every: 20 } },
  C1007: { people: [man('Gus')], told: [], routine: { count: 3, every: 90 } },
  C1008: { people: [woman('Hope'), man('Iván', 38)], told: adas, routine: { count: 14, every: 45 } },
  C1009: { people: [woman('Nia')], ...untreated },
  C1010: { people: [man('Ivo'), woman('Jana', 41)], ...untreated },
  C1011: { people: [man('Otto')], ...untreated },
  C1018: { people: [woman('Pilar')], ...untreated },
  C1012: { people: [woman('Vera')], ...untreated },
  C1013: { people: [woman('Jo')], ...untreated },
  C1065: { people: [woman('Kay')], ...untreated },
  C1066: { people: [man('Lou')], ...untreated },
};

const LAST_ROUTINE = 19;

/** The plan reminds its owner of their check-up, so the last one must be more than a year ago. */
const isDue = ({ services }: Visit, person: number, days: number) =>
  services.includes('checkup') && person === 0 && days <= 366;

/**
 * The special bills, and the usual visits for each person on the plan in turn. Every ninth claim was denied. `ended` is
 * how many days ago the plan ended.
 */
export function billsOf({ people, told, routine, visits = VISITS }: Household, ended: number): Bill[] {
  const others = Array.from({ length: routine.count }, (_, index): Bill => {
    const days = Math.round(ended + LAST_ROUTINE + index * routine.every);
    const person = index % people.length;
    const usual = visits[index % visits.length] as Visit;
    const visit: Visit = isDue(usual, person, days) ? { ...usual, services: ['visit'] } : usual;
    const isDenied = index % 9 === 8;
    return {
      ...visit,
      days,
      person,
      status: isDenied ? 'Denied' : 'Processed',
      reason: isDenied ? 'noRecords' : undefined,
      appeal: isDenied ? { days: days - 10, status: 'Closed' } : undefined,
    };
  });
  return [...told, ...others].sort((one, other) => one.days - other.days);
}
