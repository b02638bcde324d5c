import type { getSurveyTarget } from '@/features/onboarding/selectors';
import type { OnboardingPress } from '@/links/resolve';
import type { UsageLabel } from '@/links/usageEvent';
import type { OnboardingTask } from '@/texts/onboarding/tasks';

interface TaskTarget {
  screen: OnboardingPress['screen'];
  subScreen?: string;
  /** The part of the home that the button is logged under. */
  prefix?: UsageLabel['prefix'];
}

/** Where each task is done. For the health survey, this depends on the plan. */
export const targetsOf = (
  survey: ReturnType<typeof getSurveyTarget>,
): Readonly<Record<OnboardingTask, TaskTarget>> => ({
  ACCOUNT_SET_UP: { screen: 'AccountSetup', prefix: 'MY_ACCOUNT' },
  EXPLORE_MY_PLAN: { screen: 'ExploreMyPlan', prefix: 'EXPLORE_MY_PLAN' },
  HEALTH_SURVEY: { screen: survey, prefix: 'MY_WELLNESS' },
  SELECT_MY_PCP: { screen: 'careTeam', subScreen: 'addPcp' },
  MEDICARE_AGEIN_TASK: { screen: 'ageInHub' },
});
