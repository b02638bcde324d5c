import type { Address } from '../town/plan';
import { HOME_STATE } from '../town/streets';
import type { Specialty } from './specialties';

/** Whom a provider accepts: everybody, only current patients, these and their families, or nobody. */
export type Patients = 'OP' | 'EX' | 'FM' | 'CL';

export type Hours = 'day' | 'evening' | 'weekend' | 'always' | 'unknown';

export interface Office {
  key: string;
  /** Some offices aren't on the map yet. */
  place: Omit<Address, 'latitude' | 'longitude'> & Partial<Address>;
  phone?: string;
}

/** Everybody and everything that the search finds: doctors, therapists, hospitals, pharmacies. */
export interface CareProvider {
  key: string;
  /** As written on the door. */
  name: string;
  person?: { title: string; first: string; middle?: string; last: string; gender: 'F' | 'M'; tone: number };
  /** Starting with the main one. */
  specialties: readonly [Specialty, ...Specialty[]];
  offices: readonly [Office, ...Office[]];
  languages: readonly string[];
  staffLanguages: readonly string[];
  /** The networks whose plans pay this provider. */
  networks: readonly string[];
  /** Some plans have a preferred group of providers, which costs their members less. */
  isPreferred: boolean;
  patients: Patients;
  hours: Hours;
  ages: 'all' | 'adults' | 'children';
  /** A doctor's practice, and the hospitals where they treat patients. */
  group?: string;
  hospitals: readonly string[];
  /** For doctors who see patients by video, or only by video. */
  video?: 'also' | 'only';
  programs: readonly string[];
  graduated?: number;
  isCertified: boolean;
  isAccessible: boolean;
  booksOnline: boolean;
  /** Their office checks each request for a visit, and chooses a time. */
  confirmsByHand?: boolean;
  /** Their prices compared with others. Omitted if they are unknown. */
  priceLevel?: number;
  /** Some have a picture. For a few, its address exists, but not the picture. */
  photo?: 'shown' | 'gone';
  /** The number of reviews. */
  reviews: number;
  /** In how many days they join or leave the network. */
  joinsIn?: number;
  leavesIn?: number;
}

export const mainSpecialty = ({ specialties: [first] }: CareProvider) => first;

export const isFacility = ({ person }: CareProvider) => !person;

/** In other states, the plan's partners treat its members. */
export const isAway = ({ offices: [{ place }] }: CareProvider) => place.state !== HOME_STATE;
