import { eachGiven, eachSent } from '../fields';
import { type Operation, operationsOf } from '../operation';

const { post } = operationsOf('member');

interface FindCareEvent {
  capability?: string;
  language?: string;
  subCapability?: string;
  subSubCapability?: string;
  additionalAttributes?: unknown;
}

/** A step that the member has taken towards renewing the plan. */
interface PreBillEvent {
  cipId?: string;
  hccId?: string;
  eventId: string;
  pageId: string;
  siteDescription: string;
  activityId: string;
  source: string;
  exchangeIndicator?: string;
  aorCode?: string;
  agentFirstName?: string;
  agentMiddleName?: string;
  agentLastName?: string;
}

/** The member's actions that are reported to the back end, besides the session's log events. */
export const eventOperations = {
  /** Records that the member accepted the terms of an external link. */
  getUpdateActivity: post<{ activity: string; task: string }, unknown>(
    '/accountmanagement/activity?{tx}',
    eachSent('activity', 'task'),
  ),
  postEventTracking: post<PreBillEvent, unknown>('/dashboard/eventTracking?{tx}', 'request', {
    canWait: true,
  }),
  postFindCareMEDC: post<FindCareEvent, unknown>(
    '/pss/pdm/eventTracking',
    {
      ...eachGiven<FindCareEvent>(null, 'capability', 'language'),
      subCapabilty: ({ subCapability }) => subCapability?.toUpperCase() || null,
      subSubCapbility: ({ subSubCapability }) => subSubCapability?.toUpperCase() || null,
      ...eachGiven<FindCareEvent>(null, 'additionalAttributes'),
    },
    { canWait: true },
  ),
} satisfies Record<string, Operation>;
