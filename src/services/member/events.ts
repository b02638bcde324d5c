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

/** The member's step towards the renewal of the plan. */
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

/** What the back end learns of the member's steps, beside the log events of the session. */
export const eventOperations = {
  /** Records that the member accepted the terms of a link that leaves the app. */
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
