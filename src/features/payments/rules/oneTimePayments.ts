import { paymentStop } from '@/member/payments/whatToPay';
import type { AutopayPlan, PlanDetail } from '@/services/member/payments';

/** The reason why a member can't pay the amount due. If the plan explicitly accepts payments, there is none. */
export function quickPayProblem(plan: PlanDetail, autopay: Partial<AutopayPlan> = {}) {
  const { planAmountDue } = plan;
  const isOpenToAll = (autopay.suppressOneTimePayment ?? null) !== null;
  if (!isOpenToAll && planAmountDue !== undefined && planAmountDue <= 0) return 'noPaymentsDue' as const;
  return paymentStop(plan, autopay);
}
