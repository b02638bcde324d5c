import { useState } from 'react';
import type { PlanDetail } from '@/services/member/payments';
import { useBalance } from '../useBalance';

/** How older pages identify a contract: by its number or its position in the balance. */
export interface PlanPlace {
  srcIndex?: number;
  contractId?: string;
}

const planAt = (plans: readonly PlanDetail[], { srcIndex = 0, contractId }: PlanPlace) =>
  contractId ? plans.find(plan => plan.contractId === contractId) : plans[srcIndex];

export function usePlanAt(place: PlanPlace) {
  const { plans, ...balance } = useBalance();
  // An open page stays open, but it never opens with an amount from before the latest payment.
  const [isOpen, setOpen] = useState(false);
  if (balance.state === 'shown' && !isOpen) setOpen(true);
  return { ...balance, plan: isOpen ? planAt(plans, place) : undefined };
}
