import type { AutopayPlan, PlanDetail } from '@/services/member/payments';

/** Some plans take no other payments while autopay is on and doesn't rest. */
function isLeftToAutopay({ suppressOneTimePayment, scheduledAPO }: Partial<AutopayPlan>) {
  const { apoIndicator, isAPOSuspended } = scheduledAPO ?? {};
  return Boolean(suppressOneTimePayment) && apoIndicator === 'Y' && isAPOSuspended !== 'Y';
}

/** Why a member can't pay a sum of their own choice, by the name of the text that says so. */
export const customPaymentProblem = (autopay: Partial<AutopayPlan> = {}) =>
  isLeftToAutopay(autopay) ? ('paymentOptionUnavailable' as const) : null;

/** Why a member can't pay what is due. Where the plan says that payments are welcome, they are. */
export function quickPayProblem(
  autopay: Partial<AutopayPlan> = {},
  { planAmountDue }: Partial<PlanDetail> = {},
) {
  const isOpenToAll = (autopay.suppressOneTimePayment ?? null) !== null;
  if (!isOpenToAll && planAmountDue !== undefined && planAmountDue <= 0) return 'noPaymentsDue' as const;
  return customPaymentProblem(autopay);
}
