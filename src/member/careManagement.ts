import { careManagementOperations } from '@/services/member/careManagement';
import { STANDARD_FAILURE_TEXT } from '@/slices/answers';
import { makeSlice } from '@/slices/makeSlice';

/** Calls with a nurse who looks after the member. */
export const careManagement = makeSlice(
  'careManagement',
  {
    state: {},
    // Eligibility is asked for only where it isn't known: it has to come anew.
    saves: ['scheduledCallsSuccess'],
    calls: {
      getCareEligibility: {
        request: 'actionEligibilityRequest',
        success: 'actionEligibilitySuccess',
        failure: 'actionEligibilityFailure',
        keys: ['eligibilityFetching', 'eligibilitySuccess', 'eligibilityError'],
        service: careManagementOperations.getCareEligibility,
        fails: () => STANDARD_FAILURE_TEXT,
      },
      getScheduledCalls: {
        request: 'actionScheduledCallsRequest',
        success: 'actionScheduledCallsSuccess',
        failure: 'actionScheduledCallsFailure',
        keys: ['scheduledCallsFetching', 'scheduledCallsSuccess', 'scheduledCallsError'],
        service: careManagementOperations.getScheduledCalls,
        passes: 'ok+innerData',
        fails: () => STANDARD_FAILURE_TEXT,
      },
    },
  },
  {},
);
