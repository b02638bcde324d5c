import type { Address } from '../town/plan';
import { HOME_STATE } from '../town/streets';
import type { Specialty } from './specialties';

/** Whom a provider takes: everybody, their own patients, or these and their families. */
export type Patients = 'OP' | 'EX' | 'FM' | 'CL';

export type Hours = 'day' | 'evening' | 'weekend' | 'always' | 'unknown';

export interface Office {
  key: string;
  /** Some places are not on the map yet. */
  place: Omit<Address, 'latitude' | 'longitude'> & Partial<Address>;
  phone?: string;
}

/** A doctor, a therapist, a hospital, a pharmacy: whoever can be found in the town. */
export interface CareProvider {
  key: string;
  /** As it stands on the door. */
  name: string;
  person?: { title: string; first: string; middle?: string; last: string; gender: 'F' | 'M'; tone: number };
  /** The first is what they mainly do. */
  specialties: readonly [Specialty, ...Specialty[]];
  offices: readonly [Office, ...Office[]];
  languages: readonly string[];
  staffLanguages: readonly string[];
  /** Whose plans pay here. */
  networks: readonly string[];
  /** In the group that costs members of some plans less. */
  isPreferred: boolean;
  patients: Patients;
  hours: Hours;
  ages: 'all' | 'adults' | 'children';
  /** The practice that a doctor belongs to, and the hospitals where they treat. */
  group?: string;
  hospitals: readonly string[];
  /** Doctors who also see patients by video, or only so. */
  video?: 'also' | 'only';
  programs: readonly string[];
  graduated?: number;
  isCertified: boolean;
  isAccessible: boolean;
  booksOnline: boolean;
  /** Their office looks at each wish for a visit, and picks a time. */
  confirmsByHand?: boolean;
  /** What they ask for, compared with others. Of some nobody knows. */
  priceLevel?: number;
  /** Of some there is a picture, and of a few only its address. */
  photo?: 'shown' | 'gone';
  /** How many patients have written a review. */
  reviews: number;
  /** In how many days they join the network, or leave it. */
  joinsIn?: number;
  leavesIn?: number;
}

export const mainSpecialty = ({ specialties: [first] }: CareProvider) => first;

export const isFacility = ({ person }: CareProvider) => !person;

/** In other states the plan's partners take its members. */
export const isAway = ({ offices: [{ place }] }: CareProvider) => place.state !== HOME_STATE;
