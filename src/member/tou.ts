import { termsOperations } from '@/services/member/terms';
import { serviceErrorText } from '@/session/serviceErrorText';
import { makeSlice } from '@/slices/makeSlice';

/** The terms on show, and the member's answer to them. */
export const tou = makeSlice(
  'tou',
  {
    state: {
      touCheckBoxValue: false,
      /** The member agreed to the first terms after the configuration had said that they were open. */
      agreedToFirstTerms: false,
    },
    calls: {
      getTermsOfUse: {
        request: 'actionTouTypeRequest',
        success: 'actionTouTypeSuccess',
        failure: 'actionTouTypeFailure',
        keys: ['touTypeFetching', 'touTypeSuccess', 'touTypeFailure'],
        service: termsOperations.getTermsOfUse,
        gives: 'response',
        fails: (_response, root) => serviceErrorText(root),
        delegates: true,
        reports: 'An error has occurred',
      },
      saveTermsOfUse: {
        request: 'actionTouSaveRequest',
        success: 'actionTouSaveSuccess',
        failure: 'actionTouSaveFailure',
        keys: ['touSaveFetching', 'touSaveSuccess', 'touSaveFailure'],
        service: termsOperations.saveTermsOfUse,
        writes: 'sets',
        gives: 'response',
        fails: (_response, root) => serviceErrorText(root),
        delegates: true,
        reports: 'An error has occurred',
      },
    },
  },
  {
    /** Nobody may agree to the text of other terms. */
    actionTouTypeRequest: (_request: { touType: string }) => ({ touTypeSuccess: null }),
    changeTouCheckBoxValue: 'touCheckBoxValue',
    agreeToFirstTerms: () => ({ agreedToFirstTerms: true }),
  },
);
