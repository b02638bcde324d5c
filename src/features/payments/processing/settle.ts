import { dashboard } from '@/member/dashboard';
import type { PlanDetail } from '@/services/member/payments';
import type { PaymentOrder } from '../rules/order';
import { payment, SchedulePaymentHistory } from '../state';
import type { PaymentStore } from './outcome';

const { actions } = payment;

/** Removes cards and accounts for single use after the payment. */
export function forgetMethods({ dispatch, getState }: PaymentStore, { lines }: PaymentOrder) {
  const used = new Set(lines.map(({ method }) => method.paymentMethodId));
  if (payment.read(getState()).tempToken?.some(({ paymentMethodId }) => used.has(paymentMethodId)))
    dispatch(actions.tempStripeToken(null));
}

/**
 * Clears the forms of plans that have been paid, so that their values aren't used for the next payment. Forms for other
 * plans are kept.
 */
export function forgetForms({ dispatch, getState }: PaymentStore, plans: readonly PlanDetail[]) {
  const { makeAPaymentSnapshot: form, customPaymentsSnapshot: olderForm } = payment.read(getState());
  // After a reload, the values are only on the device and the contract is unknown, so they are cleared too.
  const isPaid = (contractId?: string) => !contractId || plans.some(plan => plan.contractId === contractId);
  if (isPaid(form?.selectedPlanDetails?.contractId)) dispatch(actions.clearMakeAPaymentSnapshot());
  if (isPaid(olderForm?.contractId)) dispatch(actions.clearCustomPaymentsSnapshot());
}

/** Once the payment is sent, the home doesn't lead back to its form any more: it may have arrived. */
export function leaveForms({ dispatch, getState }: PaymentStore) {
  const { makeAPaymentSnapshot: form, customPaymentsSnapshot: olderForm } = payment.read(getState());
  if (form) dispatch(actions.saveMakeAPaymentSnapshot({ ...form, page: undefined }));
  if (olderForm) dispatch(actions.saveCustomPaymentsSnapshot({ ...olderForm, page: undefined }));
}

/** After a payment has its final answer, removes any payment method for single use, and updates all pages. */
export function settle(store: PaymentStore, order?: PaymentOrder) {
  const { dispatch } = store;
  dispatch(actions.changeHeldKey(null));
  dispatch(actions.clearIdempotentKey());
  if (order) forgetMethods(store, order);
  // Updates the amount on the home and all payment pages.
  dispatch(dashboard.actions.outdateBalance());
  dispatch(actions.accountBalanceRequest({}));
  dispatch(SchedulePaymentHistory.actions.schedulePaymentHistoryRequest());
}
