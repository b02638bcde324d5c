/** The videos that are made for each member. */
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

/** The content of each video, one sentence per line, and what replaces a video that can't be shown. */
export interface VideoTexts extends Record<FilmKey, string> {
  inWords: string;
  errorPageTitle: string;
  errorPageText: string;
  errorPageCTA: string;
  errorPageOtherVidoes: string;
}
