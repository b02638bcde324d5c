import type { Words } from '../claims/catalogue';
import type { NetworkCode } from '../planTerms';

/** Care that members pay for. The colour marks it in lists. */
export const services = {
  emergency: { name: { en: 'Emergency care', es: 'Atención de emergencia' }, color: '#7A3E9D' },
  scans: { name: { en: 'Scans and X-rays', es: 'Estudios y radiografías' }, color: '#00528F' },
  surgery: { name: { en: 'Surgery', es: 'Cirugía' }, color: '#B5473C' },
  therapy: { name: { en: 'Physical therapy', es: 'Fisioterapia' }, color: '#2E7D5B' },
  visit: { name: { en: 'Doctor visits', es: 'Consultas médicas' }, color: '#C77700' },
  medicine: { name: { en: 'Medicines', es: 'Medicinas' }, color: '#5D5B5A' },
} satisfies Record<string, { name: Words; color: string }>;

/** Care that plans pay for only so many times a year. */
export const countedCare = {
  therapy: { en: 'Physical therapy', es: 'Fisioterapia' },
  chiropractor: { en: 'Chiropractor', es: 'Quiropráctico' },
  acupuncture: { en: 'Acupuncture', es: 'Acupuntura' },
  homeNurse: { en: 'Nurse at home', es: 'Enfermería en casa' },
  eyes: { en: 'Eye exam', es: 'Examen de la vista' },
} satisfies Record<string, Words>;

/** What somebody on the plan has paid. */
export interface Payment {
  /** When in the plan year: from 0, its first day, to 1, today. */
  at: number;
  /** The position among the people on the plan. */
  person: number;
  service: keyof typeof services;
  amount: number;
  /** It counts toward the deductible too. */
  beforePlanPays?: true;
  network?: NetworkCode;
}

interface SpendingPlan {
  payments: readonly Payment[];
  visits?: readonly (readonly [care: keyof typeof countedCare, used: number, allowed: number])[];
  /** A claim was taken back, so that some sums went down. */
  hasReversedClaim?: true;
}

const evenly = (count: number, payment: Omit<Payment, 'at'>): Payment[] =>
  Array.from({ length: count }, (_, place) => ({ ...payment, at: (place + 0.5) / count }));

const ada: readonly Payment[] = [
  { at: 0.08, person: 0, service: 'emergency', amount: 865, beforePlanPays: true },
  { at: 0.21, person: 0, service: 'scans', amount: 260, beforePlanPays: true },
  { at: 0.64, person: 0, service: 'visit', amount: 240, beforePlanPays: true, network: 'OON' },
  ...evenly(7, { person: 0, service: 'therapy', amount: 25 }),
  ...[0.1, 0.4, 0.7, 1].map((at): Payment => ({ at, person: 0, service: 'visit', amount: 35 })),
  ...evenly(12, { person: 0, service: 'medicine', amount: 35 }),
];

/** An operation uses up the deductible at once. */
const ben: readonly Payment[] = [
  { at: 0.35, person: 1, service: 'surgery', amount: 1500, beforePlanPays: true },
  { at: 0.36, person: 1, service: 'surgery', amount: 1640 },
  ...evenly(6, { person: 1, service: 'medicine', amount: 35 }),
];

/** By contract number. Of a plan that isn't here nothing is known yet. */
export const spendingPlans: Readonly<Record<string, SpendingPlan>> = {
  C1001: {
    payments: [...ada, ...ben],
    visits: [
      ['therapy', 7, 30],
      ['chiropractor', 12, 12],
      ['acupuncture', 0, 20],
      ['homeNurse', 0, 100],
      ['eyes', 1, 1],
    ],
    hasReversedClaim: true,
  },
  // The year's maximum is reached.
  C1002: {
    payments: [
      { at: 0.4, person: 0, service: 'surgery', amount: 2950 },
      ...evenly(18, { person: 0, service: 'medicine', amount: 25 }),
    ],
    visits: [['therapy', 18, 30]],
  },
  // A supplement: no deductible, and hardly anything to pay.
  C1003: { payments: [] },
  C1004: {
    payments: [...ada.map(payment => ({ ...payment, network: payment.network ?? 'Tier1' })), ...ben],
    visits: [['therapy', 7, 30]],
  },
  C1014: {
    payments: [
      { at: 0.3, person: 0, service: 'scans', amount: 150, beforePlanPays: true },
      ...evenly(4, { person: 0, service: 'visit', amount: 35 }),
    ],
  },
  C1005: {
    payments: [...ada, ...ben],
    visits: [['therapy', 7, 30]],
  },
  C1008: {
    payments: ada.filter(({ network }) => !network),
    visits: [['therapy', 7, 30]],
  },
};
