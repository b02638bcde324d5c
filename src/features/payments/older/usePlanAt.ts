import { useState } from 'react';
import type { PlanDetail } from '@/services/member/payments';
import { useBalance } from '../useBalance';

/** How older pages name a contract: by its number, or by its place in the balance. */
export interface PlanPlace {
  srcIndex?: number;
  contractId?: string;
}

export const planAt = (plans: readonly PlanDetail[], { srcIndex = 0, contractId }: PlanPlace) =>
  plans.find(plan => plan.contractId === contractId) ?? plans[srcIndex];

export function usePlanAt(place: PlanPlace) {
  const { plans, ...balance } = useBalance();
  // Once the page is open it stays, but it never opens with what was due before the latest payment.
  const [isOpen, setOpen] = useState(false);
  if (balance.state === 'shown' && !isOpen) setOpen(true);
  return { ...balance, plan: isOpen ? planAt(plans, place) : undefined };
}
