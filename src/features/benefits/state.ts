import { makeSlice } from '@/slices/makeSlice';
import { benefitCalls } from './calls';

/** What the plan covers, and what it costs. */
export const benefits = makeSlice(
  'benefits',
  {
    state: { showHeader: true },
    calls: benefitCalls,
    // Excludes the member's searches.
    saves: [
      'initSuccess',
      'initSuccessForRelationshipList',
      'benefits',
      'coveragePeroid',
      'benefitsAccumulatorSuccess',
      'dentalInitSuccess',
      'listSucess',
    ],
  },
  {
    benefitKeywordClear: () => ({ keywordSuccess: null }),
    /** Full-screen videos hide the header. */
    changeShowHeader: (showHeader: boolean) => ({ showHeader }),
  },
);
