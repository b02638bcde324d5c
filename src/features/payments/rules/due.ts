import type { AccountBalance, PlanDetail } from '@/services/member/payments';

/** Who pays instead of the member, by the name of the text that says so. */
export const payerOf = ({ billAssocCode, paymentType }: PlanDetail) =>
  billAssocCode ? 'paidByEmployer' : paymentType ? 'paidByPension' : null;

/** An answer without amounts doesn't say that nothing is due. */
export function tellsWhatIsDue(balance: AccountBalance | null): boolean {
  const { planDetails = [], totalBalanceAmtDue } = balance ?? {};
  return planDetails?.length
    ? planDetails.every(plan => payerOf(plan) || plan.planAmountDue !== undefined)
    : totalBalanceAmtDue === 0;
}
