import { parseMoney } from '@/format/money';
import { readDate } from '@/format/readDate';
import type { AccountBalance, PlanDetail } from '@/services/member/payments';
import { type ServiceResponse, withoutNulls } from '@/services/response';

const PRODUCTS = ['health', 'pharmacy', 'dental', 'vision'];

const productOf = ({ products }: PlanDetail) => products?.[0]?.productType?.toLowerCase() ?? '';
/** Back ends write it in more than one way. */
const beganOn = ({ policyEffDt = '' }: PlanDetail) => readDate(policyEffDt)?.getTime() ?? 0;
const placeOf = (plan: PlanDetail) => PRODUCTS.indexOf(productOf(plan));

/** Health plans first, then pharmacy, dental and vision, each kind by the day it began. Other plans are left out. */
export const sortPlanDetails = (plans: readonly PlanDetail[] = []): PlanDetail[] =>
  plans
    .filter(plan => placeOf(plan) >= 0)
    .sort((one, other) => placeOf(one) - placeOf(other) || beganOn(one) - beganOn(other));

const withNumbers = (plan: PlanDetail): PlanDetail => ({
  ...plan,
  planAmountDue: parseMoney(plan.planAmountDue),
  invoiceAmtDue: parseMoney(plan.invoiceAmtDue),
});

/** What the member owes, as every page reads it; null when the back end told nothing. */
export function readBalance({
  data,
}: ServiceResponse<{ data?: AccountBalance | null }>): AccountBalance | null {
  const balance = withoutNulls(data?.data);
  return balance
    ? {
        ...balance,
        totalBalanceAmtDue: parseMoney(balance.totalBalanceAmtDue),
        planDetails: sortPlanDetails((balance.planDetails ?? []).map(withNumbers)),
      }
    : null;
}
