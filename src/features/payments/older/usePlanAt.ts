import { useState } from 'react';
import { useBalance } from '../useBalance';

/** How older pages name a contract: by its number, or by its place in the balance. */
export interface PlanPlace {
  srcIndex?: number;
  contractId?: string;
}

export function usePlanAt({ srcIndex = 0, contractId }: PlanPlace) {
  const { plans, ...balance } = useBalance();
  // Once the page is open it stays, but it never opens with what was due before the latest payment.
  const [isOpen, setOpen] = useState(false);
  if (balance.state === 'shown' && !isOpen) setOpen(true);
  const plan = plans.find(plan => plan.contractId === contractId) ?? plans[srcIndex];
  return { ...balance, plan: isOpen ? plan : undefined };
}
