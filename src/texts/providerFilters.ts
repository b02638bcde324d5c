import type { With } from './fill';
/** The filters and sort orders for a list of providers. */
export interface ProviderFilterTexts {
  filterBy: string;
  /** Providers who see patients by video, whether or not they also see them in an office. */
  alsoByVideo: string;
  sortBy: string;
  /** Removes a filter. */
  anyChoice: string;
  /** "[place]" is where the member searched before opening the filters. */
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
  /** The lists of choices. */
  distance: string;
  withinMiles: With<'miles'>;
  patients: string;
  gender: string;
  languages: string;
  staffLanguages: string;
  officeHours: string;
  programs: string;
  apptSchedulingFilter: string;
  level1Filter: string;
  /** The sort orders, as shown in the choice and after the number of results. */
  byMatch: string;
  byDistance: string;
  byDistanceDown: string;
  byPrice: string;
  byPriceDown: string;
  byName: string;
  byNameDown: string;
}
