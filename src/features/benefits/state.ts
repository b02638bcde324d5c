import { makeSlice } from '@/slices/makeSlice';
import { benefitCalls } from './calls';

/** What the plan covers and at what cost. */
export const benefits = makeSlice('benefits', { state: {}, calls: benefitCalls }, {});
