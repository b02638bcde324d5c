import type { PropsWithChildren } from 'react';
import { useSelector } from 'react-redux';
import { getPlanDetails } from '../selectors';
import { StillChecked } from './StillChecked';
import { useUnsettled } from './useUnsettled';

/** For ways to pay that stand outside the payment pages: they wait while an earlier payment may have arrived. */
export function UnlessUnsettled({ children }: PropsWithChildren) {
  return useUnsettled(useSelector(getPlanDetails)).length ? <StillChecked /> : children;
}
