import { makeSlice } from '@/slices/makeSlice';
import { accumulatorCalls } from './calls';

/** What a plan's limits are, and how much of them is used: for one person, or for the whole contract. */
export const accumulators = makeSlice(
  'accumulators',
  {
    state: {},
    calls: accumulatorCalls,
    saves: [
      'initSuccess',
      'accumulators',
      'accumulatorCoveragePeriodSuccess',
      'accumulatorGraphSuccess',
      'accumulatorPlanBreakdownSuccess',
    ],
  },
  {},
);
