import { parseMoney } from '@/format/money';
import { readDate } from '@/format/readDate';
import type { AccountBalance, PlanDetail } from '@/services/member/payments';
import { type ServiceResponse, withoutNulls } from '@/services/response';

const PRODUCTS = ['health', 'pharmacy', 'dental', 'vision'];

const productOf = ({ products }: PlanDetail) => products?.[0]?.productType?.toLowerCase() ?? '';
/** Back ends write this date in several formats. */
const beganOn = ({ policyEffDt = '' }: PlanDetail) => readDate(policyEffDt)?.getTime() ?? 0;
const placeOf = (plan: PlanDetail) => PRODUCTS.indexOf(productOf(plan));

/** Health plans first, then pharmacy, dental and vision, each kind by its start date. Others are left out. */
export const sortPlanDetails = (plans: readonly PlanDetail[] = []): PlanDetail[] =>
  plans
    .filter(plan => placeOf(plan) >= 0)
    .sort((one, other) => placeOf(one) - placeOf(other) || beganOn(one) - beganOn(other));

const withNumbers = (plan: PlanDetail): PlanDetail => ({
  ...plan,
  planAmountDue: parseMoney(plan.planAmountDue),
  invoiceAmtDue: parseMoney(plan.invoiceAmtDue),
});

/** What the member owes, in the form that all pages use; null if the back end didn't say. */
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
