import { createSelector } from '@reduxjs/toolkit';
import type { EventRecord } from '@/services/member/session';
import type { OnboardingTask } from '@/texts/onboarding';
import { unboxYourPlan } from './state';

const FLAGS = {
  ACCOUNT_SET_UP: 'accountSetUpFlag',
  EXPLORE_MY_PLAN: 'exploreMyPlanFlag',
  HEALTH_SURVEY: 'healthSurveyFlag',
  SELECT_MY_PCP: 'selectPCPModuleFlag',
  MEDICARE_AGEIN_TASK: 'ageInModuleFlag',
} as const satisfies Record<OnboardingTask, string>;

export interface ShownTask {
  name: OnboardingTask;
  isDone: boolean;
}

/** The tasks that this member has, or had. */
export const getOnboardingTasks = createSelector([unboxYourPlan.read], (state): ShownTask[] => {
  const modules = state.ubypInitSuccess?.data?.UbypVisibilityAndDisplayResponse?.modules ?? [];
  return modules
    .map(({ name, visible, status }) => {
      const isDone = state[FLAGS[name]] || (!visible && status === 'complete');
      return { name, isDone, isOffered: visible || isDone };
    })
    .filter(({ isOffered }) => isOffered);
});

const eventsOf = (subCapability: string, ...steps: string[]) =>
  steps.map(subSubCapability => ({ capability: 'UBYP', subCapability, subSubCapability }));

const PROMPT_EVENTS: readonly EventRecord[] = eventsOf(
  'DASHBOARD_PROMPT',
  'DASHBOARD_PROMPT_COMPLETED',
  'DASHBOARD_PROMPT_CLOSE_CTA',
  'DASHBOARD_PROMPT_CLOSE_MODAL',
  'DASHBOARD_PROMPT_DONT_ASK_AGAIN',
);
const PAGE_EVENTS: readonly EventRecord[] = eventsOf('DASHBOARD', 'SHOW_MORE', 'SHOW_LESS');

/** How the back end calls what members do with the onboarding prompt of the home, and with its card. */
export const getDashboardPromptItems = () => PROMPT_EVENTS;
export const getDashboardPageItems = () => PAGE_EVENTS;
