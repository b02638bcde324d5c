import { paymentFailure } from '@/member/payments/paymentFailure';
import {
  type CaptureAnswer,
  captureOperations,
  type QuickPayRequest,
} from '@/services/member/paymentCapture';
import { isAccepted, isCertainRefusal, type ServiceResponse } from '@/services/response';
import type { Creator } from '@/slices/actions';
import { DONE, type FlowTools, type Outcome, VOID } from '@/slices/flowMiddleware';
import { type SortOptions, sortApplications } from '../rules/sortApplications';
import { isAnswered, requestOf } from './outcomes';

const MOST_REPEATS = 2;

/** True if the bank was too busy for the only payment of a capture. */
function isBusy({ data }: ServiceResponse<CaptureAnswer | null>) {
  const [first, second] = data?.data?.capturePaymentResponseList ?? [];
  return Boolean(first && !second && !first.schedule && String(first.ppxStatusCode) === '500');
}

/** While the bank is busy, the same capture is sent again with the same key. */
export async function captureToday(
  payload: QuickPayRequest,
  { send, dispatch, getState, isCurrent }: FlowTools,
): Promise<Outcome> {
  let count = payload.count ?? MOST_REPEATS;
  const sendOnce = () =>
    send(
      captureOperations.getQuickPayConfirmation,
      payload.count === undefined ? payload : { ...payload, count },
    );
  let response = await sendOnce();
  while (isAnswered(response) && isBusy(response) && count < MOST_REPEATS) {
    count += 1;
    response = await sendOnce();
  }
  if (!isCurrent()) return VOID;
  if (!isAnswered(response) || !isAccepted(response.data)) {
    const failure = paymentFailure(response, getState());
    dispatch(requestOf<object>('quickPayConfirmationFailure')(failure));
    const isUnanswered = !isAnswered(response) && !isCertainRefusal(response.status);
    return { ended: 'failed', failure, isUnanswered };
  }
  const answer: CaptureAnswer | null = response.data ?? null;
  dispatch(requestOf<object | null>('quickPayConfirmationSuccess')(answer));
  dispatch(requestOf<object>('actionPaymentHistoryRequest')({}));
  return { ended: 'succeeded', answer };
}

const PAYMENT_CENTER = 'commercial/payment-center/payment-center-tab';

/** Loads content that the plan's editors choose for each member. The payment center stores this itself. */
export async function loadContent(
  request: { contentPath?: string },
  { send, dispatch, isCurrent }: FlowTools,
): Promise<Outcome> {
  const response = await send(captureOperations.postPaymentsPZNContent, request);
  if (!isCurrent()) return VOID;
  if (!response.ok) {
    const failure: string = response.data?.status?.message || 'No Data';
    dispatch(requestOf<string>('actionPznContentFailure')(failure));
    return { ended: 'failed', failure };
  }
  const success =
    request.contentPath === PAYMENT_CENTER
      ? 'actionPaymentCenterPznContentSuccess'
      : 'actionPznContentSuccess';
  dispatch(requestOf<unknown>(success)(response.data ?? null));
  return DONE;
}

/** Sorts a list on the device and replaces the stored one. */
export const sorted =
  (success: Creator) =>
  async (options: SortOptions, { dispatch }: FlowTools): Promise<Outcome> => {
    dispatch(success(sortApplications(options)));
    return DONE;
  };
