import { paymentStop, plannedFor } from '@/member/payments/whatToPay';
import { getCurrentSelectedContract } from '@/member/plan/contracts';
import { mayOnlyLook } from '@/member/plan/memberInfo';
import type { ScheduledPayment } from '@/services/member/paymentHistory';
import type { PaymentMethodRecord, PlanDetail } from '@/services/member/payments';
import { createSelector } from '@/slices/createSelector';
import { mergePaymentMethods, methodsOf } from './rules/methods';
import { InvoiceHistory, PaymentHistory, payment, SchedulePaymentHistory } from './state';

export { tellsWhatIsDue } from './rules/due';

const NO_PLANS: readonly PlanDetail[] = [];

/** What is owed for each plan. */
export const getPlanDetails = (root: object) => payment.read(root).accountBalance?.planDetails ?? NO_PLANS;

export const getPlanDetail = (root: object, contractId?: string) =>
  getPlanDetails(root).find(plan => plan.contractId === contractId);

/** What is owed for the plan that is open, once it is known. */
export const getOpenPlanDetail = (root: object) =>
  getPlanDetail(root, getCurrentSelectedContract(root)?.contractNumber);

/** Why a plan takes no payment now, as far as it has told: by the name of the text that says so. */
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

/** The same for all contracts, each one's in the order in which members look through them. */
export const getAllMethods = createSelector(
  [(root: object) => payment.read(root).paymentMethodsData],
  mergePaymentMethods,
);

export const getPayments = (root: object) => PaymentHistory.read(root).paymentHistorySuccess;
export const getInvoices = (root: object) => InvoiceHistory.read(root).invoiceHistorySuccess;
export const getScheduledPayments = (root: object) =>
  SchedulePaymentHistory.read(root).schedulePaymentHistorySuccess;

/** Until the plan has told what is planned, or has failed to, somebody might be asked to pay it again. */
export function areSchedulesUnknown(root: object) {
  const { schedulePaymentHistorySuccess, schedulePaymentHistoryFailure } = SchedulePaymentHistory.read(root);
  return !schedulePaymentHistorySuccess && !schedulePaymentHistoryFailure;
}

/** What the member has planned for a contract. */
export const getPlannedFor: (root: object, contractId: string) => readonly ScheduledPayment[] =
  createSelector(
    [getScheduledPayments, (_root: object, contractId: string) => contractId],
    (schedules, contractId) => plannedFor(schedules, [{ contractId }]),
  );

/** Some who help a member may look at everything, but move no money. */
export const getMayPay = (root: object) => !mayOnlyLook(root);

/** True while a payment is on its way, from whichever page. */
export const getIsPaying = (root: object) => payment.read(root).running !== null;
