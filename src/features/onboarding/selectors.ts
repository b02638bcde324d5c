import { getOrvStatus } from '@/member/plan/contracts';
import { getDSNPStatus } from '@/member/plan/memberFlags';
import type { OnboardingModule } from '@/services/member/onboarding';
import { createSelector } from '@/slices/createSelector';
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
    // Who has only read about the assessment has yet to take it.
    const isOnlyRead = name === 'HEALTH_SURVEY' && state.hraCompleteFlag;
    const isDoneHere = state[FLAGS[name]] && !isOnlyRead;
    return { name, isVisible: visible, isDone: isDoneHere || (!visible && status === 'complete') };
  }),
);

/** The tasks that this member has, or had. */
export const getOnboardingTasks = createSelector([getTasks], (tasks): ShownTask[] =>
  tasks.filter(({ isVisible, isDone }) => isVisible || isDone),
);

/** The same for who looks for them, also after they wanted to hear no more of what is left. */
export const getTasksLookedFor = createSelector(
  [getTasks, getOnboardingTasks],
  (all, offered): ShownTask[] => (offered.some(({ isDone }) => !isDone) ? offered : all),
);

/** What the plan keeps of a task, such as the page where the member left it. */
export const getTaskRecord = (root: object, task: OnboardingTask) =>
  getModules(root).find(({ name }) => name === task);

/** Done, or never asked of this member. Unknown tasks are neither. */
export const isTaskSettled = (root: object, task: OnboardingTask) =>
  Boolean(unboxYourPlan.read(root)[FLAGS[task]]) || getTaskRecord(root, task)?.visible === false;

/** How much of their benefits the member uses, as the plan's statistics call it. */
export const getBenefitsType = (root: object) =>
  unboxYourPlan.read(root).ubypInitSuccess?.data?.benefitsUsageType;

/** Some members are shown no films that are made for them. */
export const areFilmsHidden = (root: object) =>
  unboxYourPlan.read(root).ubypInitSuccess?.data?.hideSundaySkyVideo === true;

/** Where members tell about their health: those with Medicare have an assessment in place of the two questions. */
export function getSurveyTarget(root: object) {
  if (!getOrvStatus(root)) return 'Questionary';
  return getDSNPStatus(root) ? 'HRA' : 'assessments';
}
