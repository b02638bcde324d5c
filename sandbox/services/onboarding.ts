import type { OnboardingInit, OnboardingModule, OnboardingTask } from '../../src/services/member/onboarding';
import type { Call } from '../answering';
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

/** Members of a group plan have just joined. Everybody else knows their plan. */
export const onboardingOf = (call: Pick<Call, 'member' | 'memory'>): OnboardingInit => ({
  data: {
    UbypVisibilityAndDisplayResponse: { modules: openPlan(call)?.flags.isGroup ? HALF_DONE : [] },
    benefitsUsageType: 'STANDARD',
    hideSundaySkyVideo: false,
  },
});
