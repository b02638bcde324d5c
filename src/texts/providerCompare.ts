import type { With } from './fill';
/** Up to three providers side by side. */
export interface ProviderCompareTexts {
  compareProvider: string;
  /** "[count]" */
  compareNow: With<'count'>;
  /** While only one is picked. */
  compareMore: string;
  takeOut: string;
  notApplicable: string;
  /** After a number of miles. */
  distanceDesc2: string;
  compareRating: string;
  compareSpecialty: string;
  comparePatients: string;
  compareAddress: string;
  compareTeam: string;
  compareVisits: string;
  staffSpeaks: string;
  /** In the place of an address and of office hours. */
  noOffice: string;
  /** How new all of this is, and what to ask before a visit. */
  compareDescription?: string;
}
