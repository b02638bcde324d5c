import { isAfter } from 'date-fns/isAfter';
import { formatDate } from '@/format/formatDate';
import { formatMoney } from '@/format/money';
import { readDate } from '@/format/readDate';
import type { DuplicateCheck, DuplicateCheckItem } from '@/services/member/paymentCapture';
import type { PaymentTransaction, ScheduledPayment } from '@/services/member/paymentHistory';
import type { PaymentMethodRecord, PlanDetail } from '@/services/member/payments';
import type { PaymentsTexts } from '@/texts/payments';
import type { OrderSource } from '../pay/order';
import { replaceDynamicValues } from './texts';

export const duplicateCheckItem = (
  { contractId, invoiceId }: PlanDetail,
  { expirationDt, brand, bankName, lastFour }: PaymentMethodRecord,
  billAmount: number,
  paymentDate: string,
): DuplicateCheckItem => ({
  contractId,
  invoiceId,
  paymentDate,
  billAmount,
  expirationDate: expirationDt ?? '',
  paymentMethod: brand ?? bankName,
  lastFour,
});

interface NewPayment {
  plan: PlanDetail;
  dates: readonly string[];
  source: OrderSource;
  check?: DuplicateCheck | null;
  history?: readonly PaymentTransaction[] | null;
  schedules?: readonly ScheduledPayment[] | null;
}

/** Warns before a payment like one that was made or is planned; an error where autopay would pay the same. */
export function duplicateWarning(
  { plan, dates, source, check, history, schedules }: NewPayment,
  texts: PaymentsTexts,
  now = new Date(),
): { level: 'warning' | 'error'; text: string } | null {
  if (!check) return null;
  const isPlanned = dates.some(date => isAfter(readDate(date) ?? now, now));
  if (check.autopayDuplicate && isPlanned && source !== 'scheduleaPayment')
    return { level: 'error', text: texts.duplicatePaymentSameDetailsAlert };

  const warn = (text: string, values: object) => ({
    level: 'warning' as const,
    text: replaceDynamicValues(text, { ...values }),
  });
  if (check.duplicate) {
    const made = history?.find(({ invoiceId }) => invoiceId === plan.invoiceId);
    return made?.amountPaid && made.paymentDate
      ? warn(texts.recentPaymentAlert, {
          amount: formatMoney(made.amountPaid),
          date: formatDate(made.paymentDate, 'MM/dd/yyyy'),
        })
      : null;
  }
  if (!check.sameDate || !check.sameMethod || !check.sameAmount) return null;
  const planned = schedules?.find(
    ({ contractId, apoIndicator }) => contractId === plan.contractId && apoIndicator === 'N',
  );
  return planned?.amountToPay && planned.nextScheduledDate
    ? warn(texts.duplicatePaymentAlert, {
        amount: formatMoney(planned.amountToPay),
        nextScheduleDate: planned.nextScheduledDate,
      })
    : null;
}
