import type { With } from './fill';
/** Up to three providers side by side. */
export interface ProviderCompareTexts {
  compareProvider: string;
  compareNow: With<'count'>;
  /** Shown while only one is selected. */
  compareMore: string;
  takeOut: string;
  notApplicable: string;
  /** Follows a number of miles. */
  distanceDesc2: string;
  compareRating: string;
  compareSpecialty: string;
  comparePatients: string;
  compareAddress: string;
  compareTeam: string;
  compareVisits: string;
  staffSpeaks: string;
  /** Replaces the address and the office hours. */
  noOffice: string;
  /** How up to date this information is, and what to ask before a visit. */
  compareDescription?: string;
}
