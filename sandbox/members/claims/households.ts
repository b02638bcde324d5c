import { type Bill, emergency, familyBills, infusions } from './bills';

interface Person {
  firstName: string;
  lastName: string;
}

interface Household {
  people: readonly Person[];
  /** Bills that are worth a look. */
  told: () => readonly Bill[];
  /** How many others there are, how many days lie between two, and how many days ago the last one was. */
  routine: { count: number; every: number; from?: number };
}

const sample = (...firstNames: string[]): Person[] =>
  firstNames.map(firstName => ({ firstName, lastName: 'Sample' }));

const adas = () => [...familyBills([0, 1, 2]), emergency()];
const none = () => [];

/** By contract number. */
export const households: Readonly<Record<string, Household>> = {
  C1001: {
    people: [...sample('Ada', 'Ben'), { firstName: 'Cleo Marguerite', lastName: 'Sample-Featherstonehaugh' }],
    told: adas,
    routine: { count: 11, every: 60 },
  },
  C1002: {
    people: sample('Bea'),
    told: () => [...familyBills([0, 0, 0]).slice(1, 3), ...infusions()],
    routine: { count: 51, every: 13 },
  },
  C1003: { people: sample('Carl'), told: none, routine: { count: 1000, every: 0.7 } },
  C1004: {
    people: sample('Tom', 'Dina', 'Eli'),
    told: () => familyBills([1, 0, 2]),
    routine: { count: 17, every: 39 },
  },
  C1014: {
    people: sample('Dina'),
    told: () =>
      familyBills([0, 0, 0]).filter(({ services: [first] }) => first === 'visit' || first === 'ultrasound'),
    routine: { count: 12, every: 50 },
  },
  C1034: { people: sample('Dina'), told: none, routine: { count: 6, every: 40, from: 380 } },
  C1005: { people: sample('Emil', 'Flora'), told: adas, routine: { count: 20, every: 34 } },
  C1007: { people: sample('Gus'), told: none, routine: { count: 3, every: 90, from: 40 } },
  C1008: { people: sample('Hope', 'Iván'), told: adas, routine: { count: 6, every: 100 } },
};

type Visit = Pick<Bill, 'provider' | 'kind' | 'services'>;

const VISITS: readonly Visit[] = [
  { provider: 'Linden Pharmacy', kind: 'pharmacy', services: ['tablets'] },
  { provider: 'Harbor Family Practice', kind: 'medical', services: ['visit', 'blood'] },
  { provider: 'Dr. Amara Lindqvist, Dentist', kind: 'dental', services: ['cleaning'] },
  { provider: 'Clínica Ñandú, Fisioterapia', kind: 'medical', services: ['therapy'] },
  { provider: 'Linden Pharmacy', kind: 'pharmacy', services: ['insulin'] },
  { provider: 'Harbor Family Practice', kind: 'medical', services: ['checkup', 'cholesterol'] },
  { provider: 'Calvera Imaging Center', kind: 'medical', services: ['xray'] },
];

const LAST_ROUTINE = 19;

/** The same visits over and over, in turn for everybody on the plan. Every ninth claim was denied. */
export function billsOf({ people, told, routine }: Household): Bill[] {
  const others = Array.from({ length: routine.count }, (_, index): Bill => {
    const visit = VISITS[index % VISITS.length] as Visit;
    const days = Math.round((routine.from ?? LAST_ROUTINE) + index * routine.every);
    const person = index % people.length;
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
  return [...told(), ...others].sort((one, other) => one.days - other.days);
}
