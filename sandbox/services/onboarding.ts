import {
  type OnboardingInit,
  type OnboardingModule,
  onboardingOperations,
} from '../../src/services/member/onboarding';
import type { OnboardingTask } from '../../src/texts/onboarding';
import { type Asking, answer } from '../answering';
import { isNearMedicare } from '../members/nearMedicare';
import { openPlan } from '../members/openPlan';

const task = (name: OnboardingTask, status: OnboardingModule['status']): OnboardingModule => ({
  name,
  visible: status === 'incomplete',
  status,
});

const HALF_DONE = [
  task('ACCOUNT_SET_UP', 'complete'),
  task('HEALTH_SURVEY', 'complete'),
  task('EXPLORE_MY_PLAN', 'incomplete'),
  task('SELECT_MY_PCP', 'incomplete'),
];

const wishes = ({ memory }: Asking) => memory.get('onboarding', () => ({ isRefused: false }));

const isNew = (asking: Asking) => openPlan(asking)?.flags.isGroup && !wishes(asking).isRefused;

const modulesOf = (call: Asking) =>
  isNearMedicare(call) ? [...HALF_DONE, task('MEDICARE_AGEIN_TASK', 'incomplete')] : HALF_DONE;

/** Members of a group plan have just joined. Everybody else knows their plan. */
export const onboardingOf = (call: Asking): OnboardingInit => ({
  data: {
    UbypVisibilityAndDisplayResponse: { modules: isNew(call) ? modulesOf(call) : [] },
    benefitsUsageType: 'STANDARD',
    hideSundaySkyVideo: false,
  },
});

answer(onboardingOperations, {
  postRecordEvent: call => {
    if (call.request.subSubCapability === 'DASHBOARD_PROMPT_DONT_ASK_AGAIN') wishes(call).isRefused = true;
    return {};
  },
});
