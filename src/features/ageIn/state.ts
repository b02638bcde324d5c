import { STANDARD_FAILURE_TEXT } from '@/framework/slices/answers';
import { makeSlice } from '@/framework/slices/makeSlice';
import { ageInOperations } from '@/services/member/ageIn';

/** The planning center, for members who will soon have Medicare. */
export const ageInModule = makeSlice(
  'ageInModule',
  {
    state: {},
    calls: {
      postAgeInRecordEvent: {
        request: 'postAgeInRecordEventRequest',
        success: 'postAgeInRecordEventSuccess',
        failure: 'postAgeInRecordEventFailure',
        keys: [null, null, null],
        service: ageInOperations.postAgeInRecordEvent,
        sideBySide: true,
        fails: () => STANDARD_FAILURE_TEXT,
      },
    },
  },
  {},
);
