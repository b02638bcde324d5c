import { isAfter } from 'date-fns/isAfter';
import { formatDate } from '@/format/formatDate';
import { formatMoney } from '@/format/money';
import { readDate } from '@/format/readDate';
import type { DuplicateCheck, DuplicateCheckItem } from '@/services/member/paymentCapture';
import type { PaymentTransaction, ScheduledPayment } from '@/services/member/paymentHistory';
import type { PaymentsTexts } from '@/texts/payments';
import { isOlder, type OrderLine, type PaymentOrder } from './order';
import { replaceDynamicValues } from './texts';

export function duplicateCheckItem({ plan, method, amount, date }: OrderLine): DuplicateCheckItem {
  const { expirationDt, brand, bankName, lastFour } = method;
  return {
    contractId: plan.contractId,
    invoiceId: plan.invoiceId,
    paymentDate: date,
    billAmount: amount,
    expirationDate: expirationDt ?? '',
    paymentMethod: brand ?? bankName,
    lastFour,
  };
}

interface NewPayment {
  order: Pick<PaymentOrder, 'source'> & { lines: readonly Pick<OrderLine, 'plan' | 'date'>[] };
  check?: DuplicateCheck | null;
  history?: readonly PaymentTransaction[] | null;
  schedules?: readonly ScheduledPayment[] | null;
}

/** Warns before a payment like one that was made or is planned; an error where autopay would pay the same. */
export function duplicateWarning(
  { order: { source, lines }, check, history, schedules }: NewPayment,
  texts: PaymentsTexts,
  now = new Date(),
): { level: 'warning' | 'error'; text: string } | null {
  if (!check) return null;
  const isPlanned = lines.some(({ date }) => isAfter(readDate(date) ?? now, now));
  if (check.autopayDuplicate && isPlanned && source !== 'scheduleaPayment')
    return { level: isOlder(source) ? 'warning' : 'error', text: texts.duplicatePaymentSameDetailsAlert };

  const warn = (text: string, values: object) => ({
    level: 'warning' as const,
    text: replaceDynamicValues(text, { ...values }),
  });
  if (check.duplicate) {
    const made = history?.find(({ invoiceId }) => lines.some(({ plan }) => plan.invoiceId === invoiceId));
    return made?.amountPaid && made.paymentDate
      ? warn(texts.recentPaymentAlert, {
          amount: formatMoney(made.amountPaid),
          date: formatDate(made.paymentDate, 'MM/dd/yyyy'),
        })
      : null;
  }
  if (!check.sameDate || !check.sameMethod || !check.sameAmount) return null;
  const planned = schedules?.find(
    ({ contractId, apoIndicator }) =>
      apoIndicator === 'N' && lines.some(({ plan }) => plan.contractId === contractId),
  );
  return planned?.amountToPay && planned.nextScheduledDate
    ? warn(texts.duplicatePaymentAlert, {
        amount: formatMoney(planned.amountToPay),
        nextScheduleDate: planned.nextScheduledDate,
      })
    : null;
}
