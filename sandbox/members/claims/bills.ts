import type { NetworkCode } from '../planTerms';
import type { Kind, ReasonName, ServiceName } from './catalogue';

/** A visit, a medicine, or a stay, for which a provider sends a bill. */
export interface Bill {
  days: number;
  /** The patient's position among the people on the plan. If the plan has fewer people, it is the last one. */
  person?: number;
  provider?: string;
  kind: Kind;
  services: readonly ServiceName[];
  status: string;
  reason?: ReasonName;
  coupons?: readonly string[];
  /** Omitted for the plan's own network. */
  network?: NetworkCode;
  /** An appeal that the plan received that many days ago, and its result. */
  appeal?: { days: number; status: string };
}

/** The same care several times, spread evenly over the last twelve months. */
const evenly = (count: number, bill: Omit<Bill, 'days'>): Bill[] =>
  Array.from({ length: count }, (_, place) => ({ ...bill, days: Math.round(((place + 0.5) * 365) / count) }));

const HOSPITAL = 'Saint Marguerite Children’s Hospital and Rehabilitation Center of Northern Calvera';

/** A family's bills of a year. The numbers are the positions of member, partner and child on the plan. */
export const familyBills = ([member, partner, child]: readonly [number, number, number]): Bill[] => [
  {
    days: 3,
    person: member,
    provider: 'Dr. Ruth Okafor',
    kind: 'medical',
    services: ['skin'],
    status: 'Pending',
  },
  {
    days: 14,
    person: member,
    provider: 'Harbor Family Practice',
    kind: 'medical',
    services: ['visit', 'blood'],
    status: 'Processed',
  },
  {
    days: 26,
    person: member,
    provider: 'Calvera Imaging Center',
    kind: 'medical',
    services: ['mri', 'contrast'],
    status: 'Denied',
    reason: 'noApproval',
  },
  {
    days: 50,
    person: partner,
    provider: 'Linden Pharmacy',
    kind: 'pharmacy',
    services: ['flu'],
    status: 'Processed',
  },
  {
    days: 61,
    person: partner,
    provider: 'Linden Pharmacy',
    kind: 'pharmacy',
    services: ['insulin'],
    status: 'Processed',
    coupons: ['$10.00', '$2.50'],
  },
  {
    days: 74,
    person: partner,
    provider: 'Optics "The Clear View", Inc.',
    kind: 'vision',
    services: ['glasses'],
    status: 'Denied',
    reason: 'notCovered',
    appeal: { days: 20, status: 'Open' },
  },
  {
    days: 93,
    person: child,
    provider: HOSPITAL,
    kind: 'hospital',
    services: ['urgent', 'stitches', 'xray'],
    status: 'Processed',
  },
  {
    days: 118,
    person: member,
    provider: 'Clínica Ñandú, Fisioterapia',
    kind: 'medical',
    services: ['visit', 'therapy'],
    status: 'Partially Paid',
    reason: 'partly',
  },
  {
    days: 133,
    person: member,
    provider: 'Harbor Family Practice',
    kind: 'medical',
    services: ['visit'],
    status: 'Reversed',
    reason: 'sentTwice',
  },
  { days: 160, person: partner, kind: 'medical', services: [], status: 'Open' },
  {
    days: 171,
    person: member,
    provider: 'Calvera Imaging Center',
    kind: 'medical',
    services: ['xray'],
    status: 'Void',
    reason: 'canceled',
  },
  {
    days: 240,
    person: member,
    provider: 'Linden Pharmacy',
    kind: 'pharmacy',
    services: ['tablets'],
    status: 'Denied',
    reason: 'tooSoon',
    appeal: { days: 130, status: 'Closed' },
  },
  // These use up the year's limits.
  {
    days: 283,
    person: member,
    provider: 'Calvera Imaging Center',
    kind: 'medical',
    services: ['ultrasound'],
    status: 'Processed',
  },
  {
    days: 233,
    person: partner,
    provider: 'Linden General Hospital',
    kind: 'hospital',
    services: ['surgery'],
    status: 'Processed',
  },
  {
    days: 129,
    person: member,
    provider: 'Dr. Paul Renner, Ridgeport',
    kind: 'medical',
    services: ['visit'],
    status: 'Processed',
    network: 'OON',
  },
  ...evenly(6, {
    person: member,
    provider: 'Linden Physical Therapy',
    kind: 'medical',
    services: ['therapy'],
    status: 'Processed',
  }),
  ...evenly(3, {
    person: member,
    provider: 'Linden Chiropractic',
    kind: 'medical',
    services: ['chiropractor'],
    status: 'Processed',
  }),
  {
    days: 179,
    person: member,
    provider: 'Optics "The Clear View", Inc.',
    kind: 'vision',
    services: ['eyeExam'],
    status: 'Processed',
  },
];

export const emergency: Bill = {
  days: 329,
  provider: HOSPITAL,
  kind: 'hospital',
  services: ['emergency'],
  status: 'Processed',
};

/** These are so expensive that they reach the year's limit. */
export const infusions = evenly(7, {
  provider: 'Harbor Medical Center',
  kind: 'medical',
  services: ['infusion'],
  status: 'Processed',
});
