/*
 * Translates a stage of watching a film into the three-part record for the member's log. Medicare
 * members have tables and functions with names for single films; for others the record consists of
 * the film's id in capitals and a word for the stage. An unknown film leaves the middle part
 * undefined.
 */
import type { EventRecord } from '@/services/member/session';
import type { FilmKey } from '@/texts/videos';
import { FILMS } from './films';

/** `endInApp`: the end of a video that the app has played itself. */
type Stage = 'landing' | 'end' | 'endInApp' | 'switchVideo';

/**
 * Films that are missing here have no subCapability in Medicare events, except that `ended` names
 * coverage3 itself.
 */
const NAMES: Partial<Record<FilmKey, string>> = {
  onboardingVideo: 'ONBOARDING',
  coverage1: 'VIDEO2ACOSTSAVINGS',
  coverage2: 'VIDEO2BBENEFITS',
  claims: 'CLAIMS_VIDEO',
};

const ENDS: Partial<Record<FilmKey, string>> = {
  coverage3: 'COVERAGE_BREAKDOWN_COMPLETE',
  claims: 'CLAIMS_COMPLETE',
};

/**
 * Passing undefined as the second argument brings in the default: CLAIMS_COMPLETE for claims,
 * COMPLETE for coverage1.
 */
const ended = (film: FilmKey | undefined, subSubCapability = (film && ENDS[film]) ?? 'COMPLETE') => ({
  subCapability: film === 'coverage3' ? 'PHARMACY_VIDEO' : film && NAMES[film],
  subSubCapability,
});

/** For Medicare members, videos have different names in the log. */
const medicareEvents: Readonly<Record<Stage, (film: FilmKey | undefined, from: string) => EventRecord>> = {
  landing: (film, from) => ({
    subCapability: film && NAMES[film],
    subSubCapability:
      film !== 'claims' ? 'PAGEVIEW' : from === 'deeplink' ? 'DEEPLINK_PAGEVIEW' : 'CLAIMS_PAGEVIEW',
  }),
  end: film => ended(film),
  // The place of the link matters only for this kind of end: claims from a deeplink gives
  // DEEPLINK_COMPLETE here, but CLAIMS_COMPLETE for `end`.
  endInApp: (film, from) =>
    ended(film, film === 'claims' && from === 'deeplink' ? 'DEEPLINK_COMPLETE' : undefined),
  /** This event is about the video that opens next. */
  switchVideo: film => ({
    subCapability: film && NAMES[film],
    subSubCapability: film === 'coverage1' ? 'VIDEO2B_CTA' : 'VIDEO2A_CTA_CLICK',
  }),
};

const STAGES = {
  landing: 'PAGEVIEW',
  end: 'COMPLETE',
  endInApp: 'COMPLETE',
  switchVideo: 'SWITCH',
} as const;

/**
 * The landing of coverage1 gives SUNDAYSKY, VIDEO2ACOSTSAVINGS, PAGEVIEW for Medicare members and
 * PERSONAL_VIDEO, 2ACOSTSAVINGS, PAGEVIEW for others.
 */
export const filmEvent = (
  stage: Stage,
  film: FilmKey | undefined,
  from: string,
  isMedicare: boolean,
): EventRecord =>
  isMedicare
    ? { capability: 'SUNDAYSKY', ...medicareEvents[stage](film, from) }
    : {
        capability: 'PERSONAL_VIDEO',
        subCapability: film && FILMS[film].id.toUpperCase(),
        subSubCapability: STAGES[stage],
      };
