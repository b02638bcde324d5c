import { type Asking, refuse } from '../answering';
import { openDelegation } from '../members/openPlan';

/** Whoever may only look at somebody's plan changes nothing in it. */
export function checkMayChange(asking: Asking) {
  if (openDelegation(asking)?.access === 'view') throw refuse(451);
}
