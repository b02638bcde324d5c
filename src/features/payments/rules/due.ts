import { paidBy } from '@/member/payments/whatToPay';
import type { AccountBalance } from '@/services/member/payments';

/** An answer without amounts doesn't say that nothing is due. */
export function tellsWhatIsDue(balance: AccountBalance | null): boolean {
  const { planDetails = [], totalBalanceAmtDue = Number.NaN } = balance ?? {};
  return planDetails?.length
    ? planDetails.every(plan => paidBy(plan) || plan.planAmountDue !== undefined)
    : // Less than nothing is a credit.
      totalBalanceAmtDue <= 0;
}
