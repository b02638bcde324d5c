import type { PropsWithChildren } from 'react';
import { useSelector } from 'react-redux';
import { getPlanDetails } from '../selectors';
import { StillChecked } from './StillChecked';
import { useUnsettled } from './useUnsettled';

/** Hides buttons outside the payment pages while the outcome of an earlier payment is unknown. */
export function UnlessUnsettled({ children }: PropsWithChildren) {
  return useUnsettled(useSelector(getPlanDetails)).length ? <StillChecked /> : children;
}
