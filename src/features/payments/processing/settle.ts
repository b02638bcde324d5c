import { dropKeys } from '@/member/payments/heldPayments';
import type { PlanDetail } from '@/services/member/payments';
import type { PaymentOrder } from '../rules/order';
import { payment, SchedulePaymentHistory } from '../state';
import type { PaymentStore } from './outcome';

const { actions } = payment;

/** A card or an account that was meant for one payment alone is used up with it. */
export function forgetMethods({ dispatch, getState }: PaymentStore, { lines }: PaymentOrder) {
  const used = new Set(lines.map(({ method }) => method.paymentMethodId));
  if (payment.read(getState()).tempToken?.some(({ paymentMethodId }) => used.has(paymentMethodId)))
    dispatch(actions.tempStripeToken(null));
}

/** What stood in a form that has been paid is not offered for the next payment. Other plans' forms are. */
export function forgetForms({ dispatch, getState }: PaymentStore, plans: readonly PlanDetail[]) {
  const { makeAPaymentSnapshot: form, customPaymentsSnapshot: olderForm } = payment.read(getState());
  // After a reload the device alone knows what stood there.
  const isPaid = (contractId?: string) => !contractId || plans.some(plan => plan.contractId === contractId);
  if (isPaid(form?.selectedPlanDetails?.contractId)) dispatch(actions.clearMakeAPaymentSnapshot());
  if (isPaid(olderForm?.contractId)) dispatch(actions.clearCustomPaymentsSnapshot());
}

/** A payment has its answer: its key is used up, and so is a method that was meant for it alone. */
export async function settle(store: PaymentStore, bills: readonly string[], order?: PaymentOrder) {
  const { dispatch } = store;
  await dropKeys(bills);
  dispatch(actions.changeHeldKey(null));
  dispatch(actions.clearIdempotentKey());
  if (order) forgetMethods(store, order);
  // The home and every page of payments name the same amount.
  dispatch(actions.accountBalanceRequest({}));
  dispatch(SchedulePaymentHistory.actions.schedulePaymentHistoryRequest());
}
