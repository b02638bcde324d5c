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
    // A good answer may say nothing.
    gives: ({ data }) => data ?? {},
    fails: 'problem',
    writes: 'sets',
  },
} as const satisfies Record<string, Call>;

/** Keeping the plan for another year: what it will cost, and how it compares. */
export const Prebill = makeSlice('Prebill', { state: {}, calls }, {});

/** As the older platform knew it at the sign-in; it tells nobody else. */
const wasRenewed = (root: object) => member.read(root).visibilityRules?.isPreBillPlanRenewed ?? undefined;

/** Whether the member has kept the plan: some time ago, or just now. */
export const getIsRenewed = (root: object) => {
  const { renewal, renewalError } = Prebill.read(root);
  return wasRenewed(root) === true || (renewal !== null && !renewalError);
};

/** Whether next year's plan waits for a look. */
export const getIsRenewalOpen = (root: object) => wasRenewed(root) === false && !getIsRenewed(root);

type Places = readonly [page: number, activity: number, event: number];

/** Where each step stands in the content's lists of ids. */
const STEPS = {
  opened: [0, 1, 0],
  comparesPlans: [2, 2, 0],
  renews: [1, 0, 0],
} as const satisfies Record<string, Places>;

/** Tells the back end of a step. Without content the ids are "", and it is told all the same. */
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

/** Compares this year's plan with the next. Only two plans can be compared. */
export function comparisonRequest(root: object) {
  const [current, next, third] = Prebill.read(root).data?.data?.memberPlans ?? [];
  if (!current || !next || third) return undefined;
  return Prebill.actions.compareRequest([
    { planId: current.planId, planVariation: current.planVariation },
    { planId: next.planId, planVariation: next.planVariation },
  ]);
}
