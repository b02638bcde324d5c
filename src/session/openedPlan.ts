import type { Interstitial } from '@/services/member/session';

/** A plan as the lists of the sign-in know it, wherever it stands there. */
interface ListedPlan {
  /** It belongs to somebody whom the member helps. */
  isHelped: boolean;
  partyId?: string;
  planId?: string;
}

export interface OpenedPlan extends ListedPlan {
  name: string;
}

/** Where the lists have this plan; -1 for the list that it isn't on. They may come anew, in another order. */
export function placeOf({ isHelped, partyId, planId }: ListedPlan, lists: Interstitial) {
  const placeIn = (plans: readonly { partyId?: string; planId?: string }[] = []) =>
    plans.findIndex(plan => plan.partyId === partyId && plan.planId === planId);
  return {
    selectedContract: isHelped ? -1 : placeIn(lists.mobileContracts),
    selectedDelegation: isHelped ? placeIn(lists.delegations) : -1,
  };
}

/** Whoever has one plan alone, their own, gets its answers also before the back end was told which one is open. */
export const hasOnePlan = ({ mobileContracts = [], webContracts = [], delegations = [] }: Interstitial) =>
  mobileContracts.length + webContracts.length === 1 && !delegations.length;

/** Whether the member may still open it. */
export const isListed = (plan: ListedPlan, lists: Interstitial) =>
  Math.max(...Object.values(placeOf(plan, lists))) >= 0;
