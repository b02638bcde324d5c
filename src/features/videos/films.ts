import type { Language } from '@/services/member/session';
import { fill } from '@/texts/fill';
import type { FilmKey } from '@/texts/videos';

/** The parameters of the video page. */
export interface FilmLink {
  /** The name of the video, such as "claims" or "onboardingVideo". For unknown ones, a text is shown instead. */
  screen: string;
  /** The place of the link that the member pressed, for events. */
  cta_location: string;
  /** False lets the app play the video itself, if possible. */
  showWebView: boolean;
}

interface Film {
  /** The production company's id, without the language at its end. */
  id: string;
  /** The name in events. */
  name: string;
  /** The member watches this video in a session of their own. */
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

/** Finds the video for an id such as "2ACostSavingsEnglish". Upper and lower case don't matter. */
export const filmOfId = (videoId: string) =>
  KEYS.find(key => videoId.toLowerCase().startsWith(FILMS[key].id.toLowerCase()));

const LANGUAGES = { en: 'English', es: 'Spanish' } as const satisfies Record<Language, string>;

export const videoIdOf = (film: FilmKey, language: Language) => FILMS[film].id + LANGUAGES[language];

/** In events, unknown videos have the name of the one about medicines. */
export const countedName = (film: FilmKey | undefined, language: Language) =>
  fill(FILMS[film ?? 'coverage3'].name, { language: LANGUAGES[language] });

/** The two videos about costs link to each other. */
export const otherCoverageFilm = (film: FilmKey | undefined) =>
  film === 'coverage1' ? 'coverage2' : film === 'coverage2' ? 'coverage1' : undefined;
