import type { OnboardingPress } from '@/links/resolve';
import type { UsageLabel } from '@/links/usageEvent';
import type { OnboardingTask } from '@/texts/onboarding';

interface TaskTarget {
  screen: OnboardingPress['screen'];
  subScreen?: string;
  /** The part of the home that the task's button counts for. */
  prefix?: UsageLabel['prefix'];
}

/** Where each task is done. */
export const TASK_TARGETS: Readonly<Record<OnboardingTask, TaskTarget>> = {
  ACCOUNT_SET_UP: { screen: 'AccountSetup', prefix: 'MY_ACCOUNT' },
  EXPLORE_MY_PLAN: { screen: 'ExploreMyPlan', prefix: 'EXPLORE_MY_PLAN' },
  HEALTH_SURVEY: { screen: 'Questionary', prefix: 'MY_WELLNESS' },
  SELECT_MY_PCP: { screen: 'careTeam', subScreen: 'addPcp' },
  MEDICARE_AGEIN_TASK: { screen: 'ageInHub' },
};
