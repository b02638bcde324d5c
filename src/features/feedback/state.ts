/*
 * Holds the calls for feedback and the two flows that submit reports. Both flows go through
 * `file`, which posts the report first and then, if it is given a letter, posts a copy built from
 * the incident in the reply. Each flow dispatches its own success or failure action and returns
 * the outcome to whoever asked. Screenshots are a separate call with a service of its own, made
 * before the report.
 */
import { type FeedbackMessage, type FeedbackRequest, feedbackOperations } from '@/services/member/feedback';
import { mayBeDone, STANDARD_FAILURE_TEXT, standardFailure } from '@/slices/answers';
import type { Call, StandardFailure } from '@/slices/call';
import { type FlowTools, flow, type Outcome, VOID } from '@/slices/flowMiddleware';
import { makeSlice } from '@/slices/makeSlice';
import { problemMessage, providerMessage } from './letters';

export interface ProviderReport {
  feedbackRequest: FeedbackRequest;
  /** Whether the plan should reply. */
  engageEwoc: boolean;
  /**
   * Goes only into the copy for the member's messages, so it is empty when no reply is wanted.
   */
  ewocSubject: string;
}

/** A received report, with the plan's number for it. */
export interface Filed {
  incidentNumber?: string;
  /** A copy is among the member's messages, where the reply will also arrive. */
  hasLetter: boolean;
}

/**
 * Shared by both kinds of report, so that they are treated alike when they fail.
 */
const report = {
  writes: 'adds',
  fails: () => STANDARD_FAILURE_TEXT,
} as const;

/**
 * The two submitting calls name no service, because the flows below do their sending. `types` is
 * an empty object at run time and only carries the types of payload, result and failure.
 */
const calls = {
  submitFeedback: {
    ...report,
    request: 'actionSubmitFeedbackRequest',
    success: 'actionSubmitFeedbackSuccess',
    failure: 'actionSubmitFeedbackFailure',
    keys: ['submitFeedbackFetching', 'submitFeedbackSuccess', 'submitFeedbackFailure'],
    types: {} as { payload: ProviderReport; result: Filed; failure: StandardFailure },
  },
  submitGenericFeedback: {
    ...report,
    request: 'actionSubmitGenericFeedbackRequest',
    success: 'actionSubmitGenericFeedbackSuccess',
    failure: 'actionSubmitGenericFeedbackFailure',
    keys: ['genericFeedbackFetching', 'genericFeedbackSuccess', 'genericFeedbackFailure'],
    types: {} as { payload: { feedbackRequest: FeedbackRequest }; result: Filed; failure: StandardFailure },
  },
  addFeedbackAttachment: {
    request: 'actionFeedbackAddAttachmentRequest',
    success: 'actionFeedbackAddAttachmentSuccess',
    failure: 'actionFeedbackAddAttachmentFailure',
    keys: ['addAttachmentFetching', 'addAttachmentSuccess', 'addAttachmentFailure'],
    service: feedbackOperations.feedbackAddAttachment,
    writes: 'adds',
    fails: () => 'Error',
    reports: 'An error has occured',
  },
} as const satisfies Record<string, Call>;

/** Feedback from members. Neither texts nor screenshots are stored on the device. */
export const feedback = makeSlice('feedback', { state: {}, calls }, {});

const { actions } = feedback;

/**
 * Files a report, and adds a copy to the member's messages. A failed copy doesn't make the report fail, because sending
 * it again would file it twice.
 */
async function file(
  request: FeedbackRequest,
  letter: ((incident: { incidentNumber?: string; topicId?: string }) => FeedbackMessage) | undefined,
  { send, isCurrent, options }: FlowTools,
): Promise<{ filed?: Filed; outcome: Outcome<Filed, StandardFailure> }> {
  // The report has to go first, since the letter needs the incident number and topic from its
  // reply.
  const response = await send(feedbackOperations.postFeedbackSmartIT, request, options);
  // A run that is no longer current ends without `filed`, so no success is dispatched for it.
  if (!isCurrent()) return { outcome: VOID };
  const incident = response.data?.data;
  // A reply without an incident counts as a failure even if the response is ok. `submitFeedback`
  // stands for both kinds of report here, as they share the same `writes` and `fails`.
  if (!response.ok || !incident)
    return {
      outcome: {
        ended: 'failed',
        failure: standardFailure(response),
        isUnanswered: mayBeDone(calls.submitFeedback, response),
      },
    };
  // The copy is a second request and needs an id of its own: "abc" becomes "abc-letter". Without
  // an id for the report there is none for the copy.
  const transactionId = options?.transactionId && `${options.transactionId}-letter`;
  const told =
    letter &&
    (await send(feedbackOperations.postFeedbackEwoc, letter(incident), { ...options, transactionId }));
  // `told` is undefined if no letter was wanted. That and a failed copy both give false, and the
  // report still succeeds.
  const filed = { incidentNumber: incident.incidentNumber, hasLetter: told?.ok === true };
  return isCurrent() ? { filed, outcome: { ended: 'succeeded', answer: filed } } : { outcome: VOID };
}

flow(actions.actionSubmitFeedbackRequest, async ({ feedbackRequest, engageEwoc, ewocSubject }, tools) => {
  // This sends nothing yet. It fixes the request and the subject, and `file` adds the incident
  // once it is known. If the plan isn't to reply, the letter isn't passed on and only the report
  // is posted.
  const letter = providerMessage(feedbackRequest, ewocSubject);
  const { filed, outcome } = await file(feedbackRequest, engageEwoc ? letter : undefined, tools);
  if (filed) tools.dispatch(actions.actionSubmitFeedbackSuccess(filed));
  else if (outcome.ended === 'failed' && outcome.failure)
    tools.dispatch(actions.actionSubmitFeedbackFailure(outcome.failure));
  return outcome;
});

// A problem with the app takes its subject from the request itself, and a copy is attempted for
// each report that is filed.
flow(actions.actionSubmitGenericFeedbackRequest, async ({ feedbackRequest }, tools) => {
  const { filed, outcome } = await file(feedbackRequest, problemMessage(feedbackRequest), tools);
  if (filed) tools.dispatch(actions.actionSubmitGenericFeedbackSuccess(filed));
  else if (outcome.ended === 'failed' && outcome.failure)
    tools.dispatch(actions.actionSubmitGenericFeedbackFailure(outcome.failure));
  return outcome;
});
