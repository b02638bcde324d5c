import type { MemberFlags } from '@/services/member/configuration';

/** The pages of the survey, by the back end's names. */
export const SURVEY_PAGES = [
  'my_health_profile_1',
  'my_health_profile_2',
  'personal_health_assessment',
] as const;
export type SurveyPage = (typeof SURVEY_PAGES)[number];
export type SurveyPlace = SurveyPage | 'end';

export const ASSESSMENT = 'personal_health_assessment';

/** Where members continue after leaving the survey. */
export function resumeAt(pages: readonly SurveyPage[], lastVisited = ''): SurveyPlace | undefined {
  const [first] = pages;
  if (!first) return undefined;
  const page = lastVisited.toLowerCase();
  if (page === 'health survey completed') return 'end';
  return page === 'personal health assessment' ? ASSESSMENT : first;
}

const YOUNGER = 'individual under 65';

/**
 * Where members go after skipping the questions. They are still offered the assessment, unless the plan is too old for
 * it or hasn't started.
 */
export function skipFrom(
  page: SurveyPage,
  pages: readonly SurveyPage[],
  { flags: { isPreACA, isFuture }, segment = '' }: { flags: MemberFlags; segment?: string },
): SurveyPlace {
  const hasNone = isFuture || (isPreACA && segment.toLowerCase() === YOUNGER);
  return page !== ASSESSMENT && !hasNone && pages.includes(ASSESSMENT) ? ASSESSMENT : 'end';
}
