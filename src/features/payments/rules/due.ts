import { paidBy } from '@/member/payments/whatToPay';
import type { AccountBalance } from '@/services/member/payments';

/** Whether the answer includes amounts. Without them, it doesn't mean that nothing is due. */
export function tellsWhatIsDue(balance: AccountBalance | null): boolean {
  const { planDetails = [], totalBalanceAmtDue = Number.NaN } = balance ?? {};
  return planDetails?.length
    ? planDetails.every(plan => paidBy(plan) || plan.planAmountDue !== undefined)
    : // A negative amount is a credit.
      totalBalanceAmtDue <= 0;
}
