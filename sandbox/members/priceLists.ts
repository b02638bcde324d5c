import { holdsIn, law } from '../../src/texts/law';
import { words } from '../care/table';
import type { Words } from './claims/catalogue';

/** What kinds of care a plan sets a price for. */
export type Care =
  | 'free'
  | 'visit'
  | 'specialist'
  | 'urgent'
  | 'emergency'
  | 'test'
  | 'scan'
  | 'therapy'
  | 'hospital'
  | 'generic'
  | 'brand'
  | 'specialty'
  /** Medicine that a doctor gives. */
  | 'injected';

/** A fixed sum, a part of the price once the deductible is met, or nothing but "no". */
export type Price = `$${number}` | `${number}%` | 'no';

export interface PriceList {
  /** Where the member goes, or who pays. */
  columns: readonly Words[];
  /** One for each column. */
  prices: Readonly<Record<Care, readonly Price[]>>;
}

const inNetwork = words('In network', 'Dentro de la red');
const outOfNetwork = words('Out of network', 'Fuera de la red');

export const individual: PriceList = {
  columns: [inNetwork, outOfNetwork],
  prices: {
    free: ['$0', '50%'],
    visit: ['$20', '50%'],
    specialist: ['$45', '50%'],
    urgent: ['$60', '$60'],
    emergency: ['20%', '20%'],
    test: ['$15', '50%'],
    scan: ['20%', '50%'],
    therapy: ['$25', '50%'],
    hospital: ['20%', '50%'],
    generic: ['$10', 'no'],
    brand: ['$35', 'no'],
    specialty: ['20%', 'no'],
    injected: ['20%', '50%'],
  },
};

export const group: PriceList = {
  columns: [
    words('Tier 1 in network', 'Nivel 1 dentro de la red'),
    words('Tier 2 in network', 'Nivel 2 dentro de la red'),
    outOfNetwork,
  ],
  prices: {
    free: ['$0', '$0', '40%'],
    visit: ['$20', '$40', '40%'],
    specialist: ['$35', '$60', '40%'],
    urgent: ['$50', '$50', '40%'],
    emergency: ['10%', '10%', '10%'],
    test: ['$15', '$30', '40%'],
    scan: ['10%', '20%', '40%'],
    therapy: ['$25', '$40', '40%'],
    hospital: ['10%', '20%', '40%'],
    generic: ['$10', '$15', '40%'],
    brand: ['$35', '$50', '40%'],
    specialty: ['20%', '20%', '40%'],
    injected: ['10%', '20%', '40%'],
  },
};

export const medicare: PriceList = {
  columns: [inNetwork],
  prices: {
    free: ['$0'],
    visit: ['$0'],
    specialist: ['$15'],
    urgent: ['$25'],
    emergency: ['$90'],
    test: ['$0'],
    scan: ['$0'],
    therapy: ['$0'],
    hospital: ['$295'],
    generic: ['$0'],
    brand: ['$25'],
    specialty: ['33%'],
    injected: [`${holdsIn(law.mostPercentOfInjections)}%`],
  },
};

/** Pays what Medicare leaves to its members. Medicine from the pharmacy needs a plan of its own. */
export const supplement: PriceList = {
  columns: [words('With your plan', 'Con su plan')],
  prices: {
    free: ['$0'],
    visit: ['$0'],
    specialist: ['$0'],
    urgent: ['$0'],
    emergency: ['$0'],
    test: ['$0'],
    scan: ['$0'],
    therapy: ['$0'],
    hospital: ['$0'],
    generic: ['no'],
    brand: ['no'],
    specialty: ['no'],
    injected: ['$0'],
  },
};
