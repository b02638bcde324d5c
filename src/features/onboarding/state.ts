import { STANDARD_FAILURE_TEXT } from '@/framework/slices/answers';
import { makeSlice } from '@/framework/slices/makeSlice';
import { featureInitOperations } from '@/services/member/featureInit';
import type { OnboardingInit } from '@/services/member/onboarding';

/** What a new member still has to do to get the most out of the plan. */
export const unboxYourPlan = makeSlice(
  'unboxYourPlan',
  {
    state: {},
    calls: {
      getUbypInit: {
        request: 'ubypInitRequest',
        success: 'ubypInitSuccess',
        failure: 'ubypInitFailure',
        keys: ['ubypInitFetching', 'ubypInitSuccess', 'ubypInitFailure'],
        service: featureInitOperations.getFeatureInit,
        sends: () => ({ classRoute: '/ubyp' }),
        gives: ({ data }): OnboardingInit => data,
        fails: () => STANDARD_FAILURE_TEXT,
      },
    },
  },
  {},
);
