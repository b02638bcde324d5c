import type { Words } from '../../words';
import { services } from '../claims/catalogue';
import { ledgerOf } from '../claims/ledger';
import type { Room } from '../claims/shares';
import { newYear } from '../days';
import { kindOfCare, type Rate } from '../kindsOfCare';
import type { NetworkCode } from '../planTerms';

/** The kinds of care that members pay for, with their colours in lists. */
export const kinds = {
  emergency: { name: { en: 'Emergency care', es: 'Atención de emergencia' }, color: '#7A3E9D' },
  scans: { name: { en: 'Scans and tests', es: 'Estudios y pruebas' }, color: '#00528F' },
  hospital: { name: { en: 'Hospital care', es: 'Atención en el hospital' }, color: '#B5473C' },
  therapy: { name: { en: 'Therapy', es: 'Terapia' }, color: '#2E7D5B' },
  visit: { name: { en: 'Doctor visits', es: 'Consultas médicas' }, color: '#C77700' },
  medicine: { name: { en: 'Medicines', es: 'Medicinas' }, color: '#5D5B5A' },
  // In Medicare plans, this counts towards the year's limit, but medicine from the pharmacy doesn't.
  injected: { name: { en: 'Medicine from a doctor', es: 'Medicina que le da un médico' }, color: '#1F6F78' },
} satisfies Record<string, { name: Words; color: string }>;

const KIND_OF: Readonly<Record<Rate, keyof typeof kinds>> = {
  free: 'visit',
  visit: 'visit',
  specialist: 'visit',
  urgent: 'visit',
  emergency: 'emergency',
  abroad: 'emergency',
  test: 'scans',
  scan: 'scans',
  therapy: 'therapy',
  hospital: 'hospital',
  home: 'hospital',
  generic: 'medicine',
  brand: 'medicine',
  specialty: 'medicine',
  injected: 'injected',
  cleaning: 'visit',
  filling: 'visit',
  crown: 'visit',
};

/** What somebody on the plan has paid for one kind of care, and how much of it counts towards each limit. */
export interface Payment extends Room {
  claim: string;
  date: string;
  /** The position among the people on the plan. */
  person: number;
  kind: keyof typeof kinds;
  network: NetworkCode;
}

/** All payments that count towards this year's limits, by claim. */
export const paymentsOf = (contract: string): Payment[] =>
  ledgerOf(contract)
    .filter(({ date }) => date >= newYear())
    .flatMap(({ id, date, person, network, lines }) =>
      lines.map(({ service, counted }) => ({
        claim: id,
        date,
        person,
        network,
        kind: KIND_OF[kindOfCare(services[service].care).rate],
        ...counted,
      })),
    )
    .filter(({ outOfPocket }) => outOfPocket > 0);
