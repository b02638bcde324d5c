import { useBalance } from '../useBalance';

/** How older pages name a contract: by its number, or by its place in the balance. */
export interface PlanPlace {
  srcIndex?: number;
  contractId?: string;
}

export function usePlanAt({ srcIndex = 0, contractId }: PlanPlace) {
  const { plans, ...balance } = useBalance();
  return { ...balance, plan: plans.find(plan => plan.contractId === contractId) ?? plans[srcIndex] };
}
