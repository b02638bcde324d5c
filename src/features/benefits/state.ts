import { makeSlice } from '@/slices/makeSlice';
import { benefitCalls } from './calls';

/** What the plan covers and at what cost. */
export const benefits = makeSlice(
  'benefits',
  {
    state: { showHeader: true },
    calls: benefitCalls,
    // Not what the member searched for.
    saves: [
      'initSuccess',
      'benefits',
      'coveragePeroid',
      'benefitsAccumulatorSuccess',
      'dentalInitSuccess',
      'listSucess',
    ],
  },
  {
    benefitKeywordClear: () => ({ keywordSuccess: null }),
    /** A video that fills the screen has no header above it. */
    changeShowHeader: (showHeader: boolean) => ({ showHeader }),
  },
);
