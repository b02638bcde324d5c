import type { Language } from '@/services/member/session';
import { fill } from '@/texts/fill';
import type { FilmKey } from '@/texts/videos';

/** The parameters of the page. */
export interface FilmLink {
  /** Which film: "claims", "onboardingVideo". An unknown one has a page of words in its place. */
  screen: string;
  /** Where the member pressed, as it is counted. */
  cta_location: string;
  /** False lets the app play the film itself, where it can. */
  showWebView: boolean;
}

interface Film {
  /** At the company that makes the films. The language follows. */
  id: string;
  /** In the statistics. */
  name: string;
  /** Where the member watches it in a session of their own. */
  hasSession?: true;
}

export const FILMS: Readonly<Record<FilmKey, Film>> = {
  onboardingVideo: { id: '1Onboarding', name: 'Onboarding([language])' },
  coverage1: { id: '2ACostSavings', name: '2ACostSavings([language])', hasSession: true },
  coverage2: { id: '2BBenefitsCosts', name: '2BBenefitsCost([language])', hasSession: true },
  siteOfService: { id: '3SiteOfService', name: '3SiteOfService ([language])' },
  preventiveVsDiagnostic: { id: '4PreventiveVsDiagnostic', name: '4PreventiveVsDiagnostic ([language])' },
  maternity: { id: '5Maternity', name: '5Maternity ([language])', hasSession: true },
  coverage3: { id: '6Pharmacy', name: '6Pharmacy[language]', hasSession: true },
  claims: { id: '7Claims', name: '7Claims ([language])', hasSession: true },
};

const KEYS = Object.keys(FILMS) as FilmKey[];

export const filmNamed = (screen = '') => KEYS.find(key => screen.includes(key));

/** The film of an id such as "2ACostSavingsEnglish", in any case of letters. */
export const filmOfId = (videoId: string) =>
  KEYS.find(key => videoId.toLowerCase().startsWith(FILMS[key].id.toLowerCase()));

const LANGUAGES = { en: 'English', es: 'Spanish' } as const satisfies Record<Language, string>;

export const videoIdOf = (film: FilmKey, language: Language) => FILMS[film].id + LANGUAGES[language];

/** An unknown film counts as the one about medicines. */
export const countedName = (film: FilmKey | undefined, language: Language) =>
  fill(FILMS[film ?? 'coverage3'].name, { language: LANGUAGES[language] });

/** The two films about costs lead to each other. */
export const otherCoverageFilm = (film: FilmKey | undefined) =>
  film === 'coverage1' ? 'coverage2' : film === 'coverage2' ? 'coverage1' : undefined;
