import { dropKeys } from '@/member/heldPayments';
import type { PaymentOrder } from '../rules/order';
import { payment, SchedulePaymentHistory } from '../state';
import type { PaymentStore } from './outcome';

const { actions } = payment;

/** A payment has its answer: its key is used up, and so is a method that was meant for it alone. */
export async function settle(
  { dispatch, getState }: PaymentStore,
  bills: readonly string[],
  order?: PaymentOrder,
) {
  await dropKeys(bills);
  dispatch(actions.changeHeldKey(null));
  dispatch(actions.clearIdempotentKey());
  const used = new Set(order?.lines.map(({ method }) => method.paymentMethodId));
  if (payment.read(getState()).tempToken?.some(({ paymentMethodId }) => used.has(paymentMethodId)))
    dispatch(actions.tempStripeToken(null));
  // The home and every page of payments name the same amount.
  dispatch(actions.accountBalanceRequest({}));
  dispatch(SchedulePaymentHistory.actions.schedulePaymentHistoryRequest());
}
