import { paymentStop } from '@/member/payments/whatToPay';
import type { AutopayPlan, PlanDetail } from '@/services/member/payments';

/** Why a member can't pay what is due. Where the plan says that payments are welcome, they are. */
export function quickPayProblem(plan: PlanDetail, autopay: Partial<AutopayPlan> = {}) {
  const { planAmountDue } = plan;
  const isOpenToAll = (autopay.suppressOneTimePayment ?? null) !== null;
  if (!isOpenToAll && planAmountDue !== undefined && planAmountDue <= 0) return 'noPaymentsDue' as const;
  return paymentStop(plan, autopay);
}
