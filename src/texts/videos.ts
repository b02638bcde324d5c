/** The films that are made for each member. */
export type FilmKey =
  | 'onboardingVideo'
  | 'coverage1'
  | 'coverage2'
  | 'coverage3'
  | 'siteOfService'
  | 'preventiveVsDiagnostic'
  | 'maternity'
  | 'claims';

export type FilmTitles = Record<Exclude<FilmKey, 'claims'> | 'claimsVideo' | 'coverageBreakdown', string>;

/** What each film tells, in a sentence a line, and what stands in its place. */
export interface VideoTexts extends Record<FilmKey, string> {
  inWords: string;
  errorPageTitle: string;
  errorPageText: string;
  errorPageCTA: string;
  errorPageOtherVidoes: string;
}
