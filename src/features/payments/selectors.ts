import { createSelector } from 'reselect';
import { paymentStop, plannedFor } from '@/member/payments/whatToPay';
import { getCurrentSelectedContract } from '@/member/plan/contracts';
import { mayOnlyLook } from '@/member/plan/memberInfo';
import type { ScheduledPayment } from '@/services/member/paymentHistory';
import type { PaymentMethodRecord, PlanDetail } from '@/services/member/payments';
import { mergePaymentMethods, methodsOf } from './rules/methods';
import { InvoiceHistory, PaymentHistory, payment, SchedulePaymentHistory } from './state';

export { tellsWhatIsDue } from './rules/due';

const NO_PLANS: readonly PlanDetail[] = [];

/** The amount due for each plan. */
export const getPlanDetails = (root: object) => payment.read(root).accountBalance?.planDetails ?? NO_PLANS;

export const getPlanDetail = (root: object, contractId?: string) =>
  getPlanDetails(root).find(plan => plan.contractId === contractId);

/** The amount due for the open plan. Undefined until it has loaded. */
export const getOpenPlanDetail = (root: object) =>
  getPlanDetail(root, getCurrentSelectedContract(root)?.contractNumber);

/**
 * The reason why a plan currently accepts no payments, as the key of its text. Undefined if it does, or while unknown.
 */
export const getPaymentStop = (root: object, plan: PlanDetail) => {
  const autopay = payment.read(root).getApoData?.planDetails ?? [];
  return paymentStop(
    plan,
    autopay.find(({ contractId }) => contractId === plan.contractId),
  );
};

/** The saved cards and accounts of a contract. */
export const getMethods: (root: object, contractId?: string) => readonly PaymentMethodRecord[] =
  createSelector(
    [
      (root: object) => payment.read(root).paymentMethodsData,
      (_root: object, contractId?: string) => contractId,
    ],
    methodsOf,
  );

/** The same for all contracts, with each list in the order in which it is shown. */
export const getAllMethods = createSelector(
  [(root: object) => payment.read(root).paymentMethodsData],
  mergePaymentMethods,
);

export const getPayments = (root: object) => PaymentHistory.read(root).paymentHistorySuccess;
export const getInvoices = (root: object) => InvoiceHistory.read(root).invoiceHistorySuccess;
export const getScheduledPayments = (root: object) =>
  SchedulePaymentHistory.read(root).schedulePaymentHistorySuccess;

/**
 * True until the scheduled payments have loaded or failed. Before that, the member could be asked to pay a bill that is
 * already scheduled.
 */
export function areSchedulesUnknown(root: object) {
  const { schedulePaymentHistorySuccess, schedulePaymentHistoryFailure } = SchedulePaymentHistory.read(root);
  return !schedulePaymentHistorySuccess && !schedulePaymentHistoryFailure;
}

/** The member's scheduled payments for a contract. */
export const getPlannedFor: (root: object, contractId: string) => readonly ScheduledPayment[] =
  createSelector(
    [getScheduledPayments, (_root: object, contractId: string) => contractId],
    (schedules, contractId) => plannedFor(schedules, [{ contractId }]),
  );

/** Some caregivers may see everything, but can't make payments. */
export const getMayPay = (root: object) => !mayOnlyLook(root);

/** True while a payment is being sent, from any page. */
export const getIsPaying = (root: object) => payment.read(root).running !== null;
