import type { ServiceName, Words } from '../claims/catalogue';
import { ledgerOf } from '../claims/ledger';
import { newYear } from '../days';

interface CountedCare {
  name: Words;
  /** So many times a year. */
  allowed: number;
  service?: ServiceName;
}

/** Care that plans pay for only so many times a year. */
const care = {
  therapy: { name: { en: 'Physical therapy', es: 'Fisioterapia' }, allowed: 30, service: 'therapy' },
  chiropractor: { name: { en: 'Chiropractor', es: 'Quiropráctico' }, allowed: 12, service: 'chiropractor' },
  acupuncture: { name: { en: 'Acupuncture', es: 'Acupuntura' }, allowed: 20 },
  homeNurse: { name: { en: 'Nurse at home', es: 'Enfermería en casa' }, allowed: 100 },
  eyes: { name: { en: 'Eye exam', es: 'Examen de la vista' }, allowed: 1, service: 'eyeExam' },
} satisfies Record<string, CountedCare>;

export type CountedCareName = keyof typeof care;

const ALL: readonly CountedCareName[] = ['therapy', 'chiropractor', 'acupuncture', 'homeNurse', 'eyes'];

/** By contract number. Other plans count nothing. */
const COUNTED: Readonly<Record<string, readonly CountedCareName[]>> = {
  C1001: ALL,
  // Medicare itself sets no number for therapy, so its plans may not either.
  C1002: ['eyes'],
  C1004: ['therapy'],
  C1005: ['therapy'],
  C1008: ['therapy'],
  C1010: ['therapy'],
};

/** How often somebody has had such care this year. */
export const visitsOf = (contract: string, person: number) =>
  (COUNTED[contract] ?? []).map(key => {
    const { name, allowed, service }: CountedCare = care[key];
    const used = ledgerOf(contract)
      .filter(bill => bill.date >= newYear() && bill.person === person && bill.bill.status === 'Processed')
      .flatMap(({ lines }) => lines.filter(line => line.service === service)).length;
    return { key, name, used, allowed };
  });
