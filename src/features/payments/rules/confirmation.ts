import { formatDate } from '@/format/formatDate';
import { parseMoney } from '@/format/money';
import { totalOf } from '@/member/payments/whatToPay';
import type { CapturedPayment } from '@/services/member/paymentCapture';
import type { PaidMonths, PlanDetail } from '@/services/member/payments';
import type { Language } from '@/services/member/session';
import type { PaymentsTexts } from '@/texts/payments';
import type { PaymentConfirmationRecord } from '../records';
import { buildMethodName } from './methods';
import { isLater, type OrderLine } from './order';

export const buildPlanNameTitle = ({ products }: PlanDetail) =>
  products?.[0]?.displayPlanName || products?.[0]?.planNm || '';

/** Of several payments the bank may have refused some: they have no number. */
export const wasTaken = ({ confirmationNumber, paymentScheduleId }: CapturedPayment) =>
  Boolean(confirmationNumber || paymentScheduleId);

export const isToCome = ({ scheduledDate }: CapturedPayment) =>
  isLater(formatDate(scheduledDate, 'MM/dd/yyyy') ?? '');

/** Of several payments some may be for today, and others for later days. */
export const isPartlyPlanned = (payments: readonly CapturedPayment[]) =>
  payments.some(isToCome) && !payments.every(isToCome);

/**
 * A payment that the plan will take on its day. Of one that is set for today nobody knows yet whether it was taken, and
 * where the plan is, today may still be tomorrow.
 */
export const isPlanned = ({ currentDate, payments = [] }: PaymentConfirmationRecord) =>
  isLater(currentDate) ||
  payments.some(
    ({ confirmationNumber, paymentScheduleId, schedule }) =>
      paymentScheduleId && (schedule === true || !confirmationNumber),
  );

/** The months that were paid ahead, where the plan names them: "January 2027 - February 2027". */
export const monthsOf = ({ billFromDt, billThruDt }: PaidMonths, language: Language) =>
  [...new Set([billFromDt, billThruDt].map(date => formatDate(date, 'month', { language })))]
    .filter(Boolean)
    .join(' - ');

/** What the confirmation page shows. What the plan says it took counts more than what was asked. */
export function confirmationOf(
  lines: readonly OrderLine[],
  email: string | null,
  texts: PaymentsTexts,
  payments: readonly CapturedPayment[] = [],
): PaymentConfirmationRecord {
  const [first] = lines;
  const taken = payments.filter(wasTaken);
  const amounts = taken.flatMap(({ amountPaid, paymentAmount }) => {
    const amount = amountPaid ?? parseMoney(paymentAmount);
    return amount === undefined ? [] : { amount };
  });
  const [amount, asked] = [totalOf(amounts.length ? amounts : lines), totalOf(lines)];
  // It may be an earlier payment, for another day.
  const day = lines.length === 1 ? formatDate(taken[0]?.scheduledDate, 'MM/dd/yyyy') : null;
  return {
    selectedPlanDetails: first?.plan ?? null,
    paymentMethodDisplayName: lines.length === 1 ? buildMethodName(first?.method, texts) : '',
    email,
    amount,
    notTaken: payments.every(wasTaken) && asked !== amount ? asked : undefined,
    currentDate: day ?? first?.date ?? '',
    displayPlanName: first && buildPlanNameTitle(first.plan),
    confirmationNumber: lines.length === 1 ? taken[0]?.confirmationNumber : undefined,
    // The latest bill may have been paid before.
    invoiceId: first?.period ? undefined : first?.plan.invoiceId,
    ...(lines.length === 1 && {
      period: first?.period,
      billFromDt: taken[0]?.billFromDt,
      billThruDt: taken[0]?.billThruDt,
    }),
    payments,
  };
}

const KINDS = { full: 'Full Payment', partial: 'Partial Payment', remaining: 'Remaining Payment' };

/** How a payment is counted: `sendEvent(...event)`. A plan that owes nothing is not counted. */
export function purchaseEvent(
  { invoiceAmtDue, planAmountDue }: PlanDetail,
  amount: number,
  isPlanned: boolean,
  now = Date.now(),
): [name: string, parameters: Record<string, unknown>] | null {
  if (!invoiceAmtDue || (!isPlanned && !planAmountDue)) return null;
  const price = Math.round(amount * 100) / 100;
  const itemOf = (kind: keyof typeof KINDS) => [{ price, item_id: kind, name: KINDS[kind] }];
  if (isPlanned)
    return ['payment_schedule', { items: itemOf(amount === invoiceAmtDue ? 'full' : 'partial') }];
  const kind = amount !== planAmountDue ? 'partial' : amount >= invoiceAmtDue ? 'full' : 'remaining';
  return [
    'purchase',
    { currency: 'USD', transaction_id: `${kind}-${now}`, value: price, items: itemOf(kind) },
  ];
}
