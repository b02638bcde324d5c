import type { Interstitial } from '@/services/member/session';

/** What identifies a plan in the sign-in's lists, whichever list it is on. */
interface ListedPlan {
  /** It belongs to somebody whom the member helps. */
  isHelped: boolean;
  partyId?: string;
  planId?: string;
}

export interface OpenedPlan extends ListedPlan {
  name: string;
}

/** The plan's index in each list, or -1. New lists may have another order. */
export function placeOf({ isHelped, partyId, planId }: ListedPlan, lists: Interstitial) {
  const placeIn = (plans: readonly { partyId?: string; planId?: string }[] = []) =>
    plans.findIndex(plan => plan.partyId === partyId && plan.planId === planId);
  return {
    selectedContract: isHelped ? -1 : placeIn(lists.mobileContracts),
    selectedDelegation: isHelped ? placeIn(lists.delegations) : -1,
  };
}

/** With a single plan, their own, members get its answers even if no back end was told which is open. */
export const hasOnePlan = ({ mobileContracts = [], webContracts = [], delegations = [] }: Interstitial) =>
  mobileContracts.length + webContracts.length === 1 && !delegations.length;

/** Whether the member may still open it. */
export const isListed = (plan: ListedPlan, lists: Interstitial) =>
  Math.max(...Object.values(placeOf(plan, lists))) >= 0;
