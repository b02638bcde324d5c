import { ageInOperations } from '@/services/member/ageIn';
import { STANDARD_FAILURE_TEXT } from '@/slices/answers';
import { makeSlice } from '@/slices/makeSlice';

/** The planning center, for members who will soon have Medicare. */
export const ageInModule = makeSlice(
  'ageInModule',
  {
    state: {},
    calls: {
      ageInInit: {
        request: 'ageInInitRequest',
        success: 'ageInInitSuccess',
        failure: 'ageInInitFailure',
        keys: ['ageInInitFetching', 'ageInInitSuccess', 'ageInInitError', 'ageInInitRequest'],
        service: ageInOperations.getMedicareAgeInInit,
        passes: 'ok+body',
        fails: () => STANDARD_FAILURE_TEXT,
      },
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
