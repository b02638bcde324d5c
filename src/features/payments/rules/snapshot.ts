import { formatMoney, readAmount } from '@/format/money';
import { readDate } from '@/format/readDate';
import type { PaymentMethodRecord, PlanDetail } from '@/services/member/payments';
import type { PaymentSnapshot, PaymentSource } from '../records';
import { fromToday, isOneTime } from './order';
import type { PaymentForm } from './paymentForm';

interface PaidFor {
  plan: PlanDetail;
  source: PaymentSource;
  paymentScheduleId?: string;
}

/** The values of the payment form that are stored while the member is on another page. */
export const snapshotOf = (
  { amountKind, amount, date, email }: PaymentForm,
  { plan, source, paymentScheduleId }: PaidFor,
  maxDate: string,
  method: PaymentMethodRecord | null,
): PaymentSnapshot => ({
  selectedPlanDetails: plan,
  paymentAmountSelection: amountKind,
  amount,
  currentDate: date,
  maxDate,
  email,
  // Tokens of cards aren't stored.
  selectedPaymentMethod: method && isOneTime(method) ? null : method,
  paymentScheduleId,
  source,
});

/** The stored values, if they are for the same payment. A date that has passed becomes today. */
export function readSnapshot(
  snapshot: PaymentSnapshot | null,
  { plan, paymentScheduleId }: Omit<PaidFor, 'source'>,
): PaymentForm | null {
  const isOwn =
    snapshot?.selectedPlanDetails?.contractId === plan.contractId &&
    snapshot.paymentScheduleId === paymentScheduleId;
  if (!isOwn) return null;
  const { paymentAmountSelection, amount, currentDate, email, selectedPaymentMethod } = snapshot;
  return {
    amountKind: paymentAmountSelection,
    amount: formatMoney(readAmount(amount), { sign: '', missing: amount }),
    date: readDate(currentDate) ? fromToday(currentDate) : currentDate,
    email,
    methodId: selectedPaymentMethod?.paymentMethodId ?? null,
  };
}
