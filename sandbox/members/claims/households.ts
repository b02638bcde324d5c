import type { Kind, ReasonName, ServiceName } from './catalogue';

interface Person {
  firstName: string;
  lastName: string;
}

/** A visit, a medicine, a stay: what a provider sends a bill for. */
export interface Bill {
  days: number;
  /** The position of the patient among the people on the plan; the last of them where the plan has fewer. */
  person?: number;
  provider?: string;
  kind: Kind;
  services: readonly ServiceName[];
  status: string;
  reason?: ReasonName;
  coupons?: readonly string[];
  /** An appeal that the plan received so many days ago, and what became of it. */
  appeal?: { days: number; status: string };
}

interface Household {
  people: readonly Person[];
  /** Bills that are worth a look. */
  told: readonly Bill[];
  /** How many others there are, and how many days lie between two. */
  routine: { count: number; every: number };
}

const sample = (...firstNames: string[]): Person[] =>
  firstNames.map(firstName => ({ firstName, lastName: 'Sample' }));

const adas: readonly Bill[] = [
  {
    days: 14,
    provider: 'Harbor Family Practice',
    kind: 'medical',
    services: ['visit', 'blood'],
    status: 'Processed',
  },
  {
    days: 26,
    provider: 'Calvera Imaging Center',
    kind: 'medical',
    services: ['mri', 'contrast'],
    status: 'Denied',
    reason: 'noApproval',
  },
  {
    days: 50,
    provider: 'Linden Pharmacy',
    kind: 'pharmacy',
    services: ['flu'],
    status: 'Processed',
  },
  { days: 3, provider: 'Dr. R. Okafor, Dermatology', kind: 'medical', services: ['skin'], status: 'Pending' },
  {
    days: 61,
    person: 1,
    provider: 'Linden Pharmacy',
    kind: 'pharmacy',
    services: ['insulin'],
    status: 'Processed',
    coupons: ['$10.00', '$2.50'],
  },
  {
    days: 74,
    person: 1,
    provider: 'Optics "The Clear View", Inc.',
    kind: 'vision',
    services: ['glasses'],
    status: 'Denied',
    reason: 'notCovered',
    appeal: { days: 20, status: 'Open' },
  },
  {
    days: 92,
    person: 2,
    provider: 'Saint Marguerite Children’s Hospital and Rehabilitation Center of Northern Calvera',
    kind: 'hospital',
    services: ['emergency', 'stitches', 'ambulance'],
    status: 'Processed',
  },
  {
    days: 118,
    provider: 'Clínica Ñandú, Fisioterapia',
    kind: 'medical',
    services: ['visit', 'therapy'],
    status: 'Partially Paid',
    reason: 'partly',
  },
  {
    days: 133,
    provider: 'Harbor Family Practice',
    kind: 'medical',
    services: ['visit'],
    status: 'Reversed',
    reason: 'sentTwice',
  },
  { days: 160, person: 1, kind: 'medical', services: [], status: 'Open' },
  {
    days: 171,
    provider: 'Calvera Imaging Center',
    kind: 'medical',
    services: ['xray'],
    status: 'Void',
    reason: 'canceled',
  },
  {
    days: 240,
    provider: 'Linden Pharmacy',
    kind: 'pharmacy',
    services: ['tablets'],
    status: 'Denied',
    reason: 'tooSoon',
    appeal: { days: 210, status: 'Closed' },
  },
];

/** By contract number. */
export const households: Readonly<Record<string, Household>> = {
  C1001: {
    people: [...sample('Ada', 'Ben'), { firstName: 'Cleo Marguerite', lastName: 'Sample-Featherstonehaugh' }],
    told: adas,
    routine: { count: 25, every: 27 },
  },
  C1002: { people: sample('Bea'), told: adas.slice(0, 2), routine: { count: 58, every: 12 } },
  C1003: { people: sample('Carl'), told: [], routine: { count: 1000, every: 0.7 } },
  C1004: { people: sample('Tom', 'Dina', 'Eli'), told: adas, routine: { count: 30, every: 22 } },
  C1014: { people: sample('Dina'), told: adas.slice(0, 3), routine: { count: 12, every: 50 } },
  C1034: { people: sample('Dina'), told: [], routine: { count: 6, every: 60 } },
  C1005: { people: sample('Emil', 'Flora'), told: adas, routine: { count: 34, every: 20 } },
  C1007: { people: sample('Gus'), told: [], routine: { count: 3, every: 90 } },
  C1008: { people: sample('Hope', 'Iván'), told: adas, routine: { count: 14, every: 45 } },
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

const FIRST_ROUTINE = 19;

/** The same visits over and over, in turn for everybody on the plan. Every ninth claim was denied. */
export function billsOf({ people, told, routine }: Household): Bill[] {
  const others = Array.from({ length: routine.count }, (_, index): Bill => {
    const visit = VISITS[index % VISITS.length] as Visit;
    const days = Math.round(FIRST_ROUTINE + index * routine.every);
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
  return [...told, ...others].sort((one, other) => one.days - other.days);
}
