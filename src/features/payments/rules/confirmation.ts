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

/** If there are several payments, the bank may have refused some. These have no number. */
export const wasTaken = ({ confirmationNumber, paymentScheduleId }: CapturedPayment) =>
  Boolean(confirmationNumber || paymentScheduleId);

export const isToCome = ({ scheduledDate }: CapturedPayment) =>
  isLater(formatDate(scheduledDate, 'MM/dd/yyyy') ?? '');

/** If there are several payments, some may be for today and others for later. */
export const isPartlyPlanned = (payments: readonly CapturedPayment[]) =>
  payments.some(isToCome) && !payments.every(isToCome);

/**
 * Whether the plan will take the payment later. A payment scheduled for today may not have been taken yet, because in
 * the plan's time zone that day may not even have started.
 */
export const isPlanned = ({ currentDate, payments = [] }: PaymentConfirmationRecord) =>
  isLater(currentDate) ||
  payments.some(
    ({ confirmationNumber, paymentScheduleId, schedule }) =>
      paymentScheduleId && (schedule === true || !confirmationNumber),
  );

/** The months paid in advance, if the plan names them: "January 2027 - February 2027". */
export const monthsOf = ({ billFromDt, billThruDt }: PaidMonths, language: Language) =>
  [...new Set([billFromDt, billThruDt].map(date => formatDate(date, 'month', { language })))]
    .filter(Boolean)
    .join(' - ');

/** The data for the confirmation page. The plan's own data takes precedence over the request. */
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
  // This may be an earlier payment with another date.
  const day = lines.length === 1 ? formatDate(taken[0]?.scheduledDate, 'MM/dd/yyyy') : null;
  const isOneDay = new Set(lines.map(({ date }) => date)).size === 1;
  return {
    selectedPlanDetails: first?.plan ?? null,
    paymentMethodDisplayName: lines.length === 1 ? buildMethodName(first?.method, texts) : '',
    email,
    amount,
    notTaken: payments.every(wasTaken) && asked !== amount ? asked : undefined,
    currentDate: day ?? (isOneDay && first ? first.date : ''),
    displayPlanName: [...new Set(lines.map(({ plan }) => buildPlanNameTitle(plan)))].join(', '),
    confirmationNumber: lines.length === 1 ? taken[0]?.confirmationNumber : undefined,
    // The latest bill may already have been paid.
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

/** The arguments for `sendEvent(...event)` after a payment. No event is sent for plans with nothing due. */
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
