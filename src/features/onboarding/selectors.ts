import { createSelector } from 'reselect';
import { getOrvStatus } from '@/member/plan/contracts';
import { getDSNPStatus } from '@/member/plan/memberFlags';
import type { OnboardingModule } from '@/services/member/onboarding';
import type { OnboardingTask } from '@/texts/onboarding/tasks';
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

const NO_MODULES: readonly OnboardingModule[] = [];
const getModules = (root: object) =>
  unboxYourPlan.read(root).ubypInitSuccess?.data?.UbypVisibilityAndDisplayResponse?.modules ?? NO_MODULES;

const getTasks = createSelector([getModules, unboxYourPlan.read], (modules, state) =>
  modules.map(({ name, visible = false, status }) => {
    // Members who have only read about the assessment still have to take it.
    const isOnlyRead = name === 'HEALTH_SURVEY' && state.hraCompleteFlag;
    const isDoneHere = state[FLAGS[name]] && !isOnlyRead;
    return { name, isVisible: visible, isDone: isDoneHere || (!visible && status === 'complete') };
  }),
);

/** The tasks that are open or completed for this member. */
export const getOnboardingTasks = createSelector([getTasks], (tasks): ShownTask[] =>
  tasks.filter(({ isVisible, isDone }) => isVisible || isDone),
);

/**
 * The same for members who open the list themselves. It includes tasks that they no longer wanted to be reminded of.
 */
export const getTasksLookedFor = createSelector(
  [getTasks, getOnboardingTasks],
  (all, offered): ShownTask[] => (offered.some(({ isDone }) => !isDone) ? offered : all),
);

/** The plan's record of a task, which includes the page where the member left it. */
export const getTaskRecord = (root: object, task: OnboardingTask) =>
  getModules(root).find(({ name }) => name === task);

/** Whether the task is completed, or isn't meant for this member. False while unknown. */
export const isTaskSettled = (root: object, task: OnboardingTask) =>
  Boolean(unboxYourPlan.read(root)[FLAGS[task]]) || getTaskRecord(root, task)?.visible === false;

/** How much members use their benefits, in the words of the plan's log. */
export const getBenefitsType = (root: object) =>
  unboxYourPlan.read(root).ubypInitSuccess?.data?.benefitsUsageType;

/** Some members don't get personal videos. */
export const areFilmsHidden = (root: object) =>
  unboxYourPlan.read(root).ubypInitSuccess?.data?.hideSundaySkyVideo === true;

/**
 * Where members answer questions about their health. Those with Medicare have an assessment instead of the two
 * questions.
 */
export function getSurveyTarget(root: object) {
  if (!getOrvStatus(root)) return 'Questionary';
  return getDSNPStatus(root) ? 'HRA' : 'assessments';
}
