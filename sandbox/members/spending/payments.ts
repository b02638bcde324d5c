import type { Words } from '../../words';
import { services } from '../claims/catalogue';
import { ledgerOf } from '../claims/ledger';
import type { Room } from '../claims/shares';
import { newYear } from '../days';
import { kindOfCare, type Rate } from '../kindsOfCare';
import type { NetworkCode } from '../planTerms';

/** Care that members pay for. The colour marks it in lists. */
export const kinds = {
  emergency: { name: { en: 'Emergency care', es: 'Atención de emergencia' }, color: '#7A3E9D' },
  scans: { name: { en: 'Scans and tests', es: 'Estudios y pruebas' }, color: '#00528F' },
  hospital: { name: { en: 'Hospital care', es: 'Atención en el hospital' }, color: '#B5473C' },
  therapy: { name: { en: 'Therapy', es: 'Terapia' }, color: '#2E7D5B' },
  visit: { name: { en: 'Doctor visits', es: 'Consultas médicas' }, color: '#C77700' },
  medicine: { name: { en: 'Medicines', es: 'Medicinas' }, color: '#5D5B5A' },
  // Medicare plans count it toward the maximum, but not what comes from the pharmacy.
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

/** What somebody on the plan has paid for one kind of care, and what of it counts toward each limit. */
export interface Payment extends Room {
  claim: string;
  date: string;
  /** The position among the people on the plan. */
  person: number;
  kind: keyof typeof kinds;
  network: NetworkCode;
}

/** All that counts toward this year's limits, claim by claim. */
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
