import { member } from '@/member/plan/olderMember';
import { preBillOperations } from '@/services/older/prebill';
import type { Call } from '@/slices/call';
import { makeSlice } from '@/slices/makeSlice';

const calls = {
  getPrebill: {
    request: 'prebillRequest',
    success: 'prebillSuccess',
    failure: 'prebillFailure',
    keys: ['fetching', 'data', 'error'],
    service: preBillOperations.getPrebill,
    passes: 'ok+body',
    fails: 'problem',
  },
  getComparision: {
    request: 'compareRequest',
    success: 'compareSuccess',
    failure: 'compareFailure',
    keys: ['compareFetching', 'compare', 'compareError'],
    service: preBillOperations.getComparision,
    passes: 'ok+body',
    fails: 'problem',
  },
  eventTracking: {
    request: 'eventTrackingRequest',
    success: 'eventTrackingSuccess',
    failure: 'eventTrackingFailure',
    keys: [null, 'EventData', null],
    service: preBillOperations.eventTracking,
    passes: '200',
    fails: 'problem',
    sideBySide: true,
  },
  messageCenter: {
    request: 'messageCenterRequest',
    success: 'messageCenterSuccess',
    failure: 'messageCenterFailure',
    keys: ['renewalFetching', 'renewal', 'renewalError'],
    service: preBillOperations.messageCenter,
    // A successful answer may be empty.
    gives: ({ data }) => data ?? {},
    fails: 'problem',
    writes: 'sets',
  },
} as const satisfies Record<string, Call>;

/** Renewing the plan for another year, with its price and a comparison. */
export const Prebill = makeSlice('Prebill', { state: {}, calls }, {});

/** Whether the plan had been renewed before signing in. Only the older platform sends this. */
const wasRenewed = (root: object) => member.read(root).visibilityRules?.isPreBillPlanRenewed ?? undefined;

/** Whether the member has renewed the plan, either earlier or just now. */
export const getIsRenewed = (root: object) => {
  const { renewal, renewalError } = Prebill.read(root);
  return wasRenewed(root) === true || (renewal !== null && !renewalError);
};

/** Whether the member still has to look at next year's plan. */
export const getIsRenewalOpen = (root: object) => wasRenewed(root) === false && !getIsRenewed(root);

type Places = readonly [page: number, activity: number, event: number];

/** The position of each step in the content's lists of ids. */
const STEPS = {
  opened: [0, 1, 0],
  comparesPlans: [2, 2, 0],
  renews: [1, 0, 0],
} as const satisfies Record<string, Places>;

/** The log entry for a step. Without content, the ids are empty, but the step is still logged. */
export function stepEvent(root: object, step: keyof typeof STEPS) {
  const { prebillContent } = Prebill.read(root).data?.data ?? {};
  const [page, activity, event] = STEPS[step];
  const idAt = (list: string[] | null | undefined, place: number) => (list ? (list[place] as string) : '');
  return Prebill.actions.eventTrackingRequest({
    pageId: idAt(prebillContent?.pageId, page),
    activityId: idAt(prebillContent?.activityId, activity),
    eventId: idAt(prebillContent?.eventId, event),
  });
}

/** The request that compares this year's plan with next year's. Only two plans can be compared. */
export function comparisonRequest(root: object) {
  const [current, next, third] = Prebill.read(root).data?.data?.memberPlans ?? [];
  if (!current || !next || third) return undefined;
  return Prebill.actions.compareRequest([
    { planId: current.planId, planVariation: current.planVariation },
    { planId: next.planId, planVariation: next.planVariation },
  ]);
}
