import { makeSlice } from '@/slices/makeSlice';
import { accumulatorCalls } from './calls';

/** The plan's limits and how much of them is used, for one person or the whole contract. */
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
