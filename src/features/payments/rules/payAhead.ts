import { addMonths } from 'date-fns/addMonths';
import { endOfMonth } from 'date-fns/endOfMonth';
import { isValid } from 'date-fns/isValid';
import { max } from 'date-fns/max';
import { startOfMonth } from 'date-fns/startOfMonth';
import { dayOf } from '@/format/dayOf';
import { readDate } from '@/format/readDate';
import { isOwed, payerOf } from '@/member/payments/whatToPay';
import type { PaidMonths, PaymentMethodRecord, PlanDetail } from '@/services/member/payments';
import { isOneTime, type OrderLine, today } from './order';
import { replaceDynamicValues } from './texts';

type Billed = PaidMonths & { contractId?: string };

/**
 * The months that a payment in advance covers: from the unpaid bill on, or from the first month that is neither billed
 * nor paid. Empty if the plan doesn't tell which one that is.
 */
export function monthsAhead(
  plan: PlanDetail,
  months: number,
  bills: readonly Billed[],
  payments: readonly Billed[],
): PaidMonths {
  const { contractId, planAmountDue = 0, invoiceAmtDue = 0 } = plan;
  const latestOf = (entries: readonly Billed[], day: keyof PaidMonths) =>
    max(entries.flatMap(entry => (entry.contractId === contractId && readDate(entry[day] ?? '')) || []));
  const first = isOwed(plan)
    ? latestOf(bills, 'billFromDt')
    : addMonths(startOfMonth(latestOf([...bills, ...payments], 'billThruDt')), 1);
  // Earlier bills would be paid first.
  if (!bills.length || !isValid(first) || planAmountDue > invoiceAmtDue) return {};
  return { billFromDt: dayOf(first), billThruDt: dayOf(endOfMonth(addMonths(first, months - 1))) };
}

/** The member's choices for one plan. */
export interface AheadChoice {
  isOn?: boolean;
  months?: number;
  methodId?: string;
}

export type AheadChoices = Readonly<Record<string, AheadChoice>>;

/** The numbers of months that can be paid in advance. */
export const MONTHS = [1, 2, 3, 6, 12] as const;

export const amountAhead = ({ invoiceAmtDue = 0 }: PlanDetail, months = 0) =>
  Math.round(invoiceAmtDue * 100 * months) / 100;

/**
 * Whether the last of these months is in another year. The first month is that of the unpaid bill, or else the next
 * one.
 */
export function reachesNextYear(plan: PlanDetail, months = 0, now = new Date()) {
  const first = isOwed(plan) ? (readDate(plan.invoiceDueDt ?? '') ?? now) : addMonths(now, 1);
  return months > 0 && addMonths(first, months - 1).getFullYear() > now.getFullYear();
}

/** The plans that the member pays themselves and whose price is known. */
export const plansToPayAhead = (plans: readonly PlanDetail[]) =>
  plans.filter(plan => payerOf(plan) === 'member' && amountAhead(plan, 1) > 0);

interface Ahead {
  plans: readonly PlanDetail[];
  choices: AheadChoices;
  /** One payment method for all plans, which replaces those chosen for each. */
  forAll?: PaymentMethodRecord;
  methodsFor: (contractId: string) => readonly PaymentMethodRecord[];
  periodText: string;
}

/** The complete payments. Plans without a period or payment method are left out. */
export const linesAhead = ({ plans, choices, forAll, methodsFor, periodText }: Ahead): OrderLine[] =>
  plans.flatMap(plan => {
    const { isOn, months, methodId } = choices[plan.contractId] ?? {};
    const chosen = methodsFor(plan.contractId).find(({ paymentMethodId }) => paymentMethodId === methodId);
    const method = forAll ?? chosen;
    if (!isOn || !months || !method) return [];
    const period = replaceDynamicValues(periodText, { months });
    return [{ plan, amount: amountAhead(plan, months), date: today(), method, months, period }];
  });

/** Whether nothing is currently due for one of the plans. It can still be paid in advance, after asking the member. */
export const hasNothingDue = (lines: readonly Pick<OrderLine, 'plan'>[]) =>
  lines.some(({ plan }) => plan.planAmountDue !== undefined && !isOwed(plan));

/** A card for single use doesn't belong to a plan, so it pays for all of them. */
export const paysForAll = (methodId?: string | null): methodId is string =>
  Boolean(methodId && isOneTime({ paymentMethodId: methodId }));
