import { sendUserProperties } from '@/services/analytics';
import { featureInitOperations } from '@/services/member/featureInit';
import { type OnboardingInit, onboardingOperations } from '@/services/member/onboarding';
import { STANDARD_FAILURE_TEXT } from '@/slices/answers';
import { makeSlice } from '@/slices/makeSlice';

/** What a new member still has to do to get the most out of the plan. */
export const unboxYourPlan = makeSlice(
  'unboxYourPlan',
  {
    saves: [
      'accountSetUpFlag',
      'exploreMyPlanFlag',
      'healthSurveyFlag',
      'selectPCPModuleFlag',
      'ubypInitSuccess',
    ],
    /** Tasks that count as done here before the back end says so. */
    state: {
      accountSetUpFlag: false,
      exploreMyPlanFlag: false,
      healthSurveyFlag: false,
      selectPCPModuleFlag: false,
      ageInModuleFlag: false,
    },
    calls: {
      getUbypInit: {
        request: 'ubypInitRequest',
        success: 'ubypInitSuccess',
        failure: 'ubypInitFailure',
        keys: ['ubypInitFetching', 'ubypInitSuccess', 'ubypInitFailure'],
        service: featureInitOperations.getFeatureInit,
        sends: () => ({ classRoute: '/ubyp' }),
        gives: ({ data }): OnboardingInit => data,
        after: ({ data }: OnboardingInit) => {
          sendUserProperties({ group_type: data?.benefitsUsageType ?? '' });
          return [];
        },
        fails: () => STANDARD_FAILURE_TEXT,
      },
      postRecordEvent: {
        request: 'postRecordEventRequest',
        success: 'postRecordEventSuccess',
        failure: 'postRecordEventFailure',
        keys: [null, null, null],
        service: onboardingOperations.postRecordEvent,
        writes: true,
        fails: () => STANDARD_FAILURE_TEXT,
      },
    },
  },
  { healthSurveyCompleted: 'healthSurveyFlag', selectPCPCompleted: 'selectPCPModuleFlag' },
);
