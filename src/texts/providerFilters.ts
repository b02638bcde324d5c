import type { With } from './fill';
/** What a list of providers can be narrowed by and sorted by. */
export interface ProviderFilterTexts {
  filterBy: string;
  /** Who sees patients by video, whether or not in the office too. */
  alsoByVideo: string;
  sortBy: string;
  /** Takes a filter off. */
  anyChoice: string;
  /** "[place]": where the member searched before they opened the filters. */
  backToPlace: With<'place'>;
  memberName: string;
  providerType: string;
  speciality: string;
  treatment: string;
  doctorName: string;
  hospitalAffiliation: string;
  medicalGroup: string;
  providerNumber: string;
  officePhoneNumber: string;
  officePhoneWrong: string;
  /** The lists. */
  distance: string;
  /** "[miles]" */
  withinMiles: With<'miles'>;
  patients: string;
  gender: string;
  languages: string;
  staffLanguages: string;
  officeHours: string;
  programs: string;
  apptSchedulingFilter: string;
  level1Filter: string;
  /** The orders: as the choice reads, and as the count of results goes on. */
  byMatch: string;
  byDistance: string;
  byDistanceDown: string;
  byPrice: string;
  byPriceDown: string;
  byName: string;
  byNameDown: string;
}
