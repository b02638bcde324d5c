import { termsOperations } from '@/services/member/terms';
import { serviceErrorText } from '@/session/serviceErrorText';
import { makeSlice } from '@/slices/makeSlice';

/** The current terms, and the member's answer to them. */
export const tou = makeSlice(
  'tou',
  {
    state: {
      touCheckBoxValue: false,
      /** The member has accepted the first terms since the configuration was loaded. */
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
    /** Clears the old text, so that nobody can accept terms while reading others. */
    actionTouTypeRequest: (_request: { touType: string }) => ({ touTypeSuccess: null }),
    changeTouCheckBoxValue: 'touCheckBoxValue',
    agreeToFirstTerms: () => ({ agreedToFirstTerms: true }),
  },
);
