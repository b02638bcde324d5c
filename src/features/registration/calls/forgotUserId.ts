import { identificationOperations } from '@/services/registration/identification';
import { makeSlice } from '@/slices/makeSlice';
import { judged } from './judged';
import { forgotUserIdFailure } from './reasons';

/** Finds a forgotten user id. */
export const forgotUserId = makeSlice(
  'forgotUserId',
  {
    state: {},
    calls: {
      sendForgotUserIdentificationRequest: {
        request: 'sendForgotUserIdentificationRequest',
        success: 'sendForgotUserIdentificationSuccess',
        failure: 'sendForgotUserIdentificationFailure',
        keys: ['fetching', null, null],
        service: identificationOperations.postIdentification,
        ...judged(
          identificationOperations.postIdentification,
          'forgotUserIdentificationStatus',
          'forgotUseridentificationStatusMessage',
        ),
        fails: forgotUserIdFailure,
      },
    },
  },
  {},
);
