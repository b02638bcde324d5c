import type { AccountBalance, PlanDetail } from '@/services/member/payments';

/** Social Security and the Railroad Retirement Board take premiums from pensions. */
export const isTakenFromPension = ({ paymentType }: PlanDetail) =>
  ['ssa', 'rrb'].includes(paymentType?.toLowerCase() ?? '');

/** Who pays instead of the member, by the name of the text that says so. */
export const payerOf = (plan: PlanDetail) =>
  plan.billAssocCode ? 'paidByEmployer' : isTakenFromPension(plan) ? 'paidByPension' : null;

/** An answer without amounts doesn't say that nothing is due. */
export function tellsWhatIsDue(balance: AccountBalance | null): boolean {
  const { planDetails = [], totalBalanceAmtDue } = balance ?? {};
  return planDetails?.length
    ? planDetails.every(plan => payerOf(plan) || plan.planAmountDue !== undefined)
    : totalBalanceAmtDue === 0;
}
