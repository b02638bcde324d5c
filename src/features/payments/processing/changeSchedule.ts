import { formatDate } from '@/format/formatDate';
import type { PaymentFailureRecord } from '@/member/paymentFailure';
import type { PaymentTransaction, ScheduledPayment } from '@/services/member/paymentHistory';
import { ask, type Outcome } from '@/slices/flowMiddleware';
import { isLater, type OrderLine, type PaymentOrder, today } from '../rules/order';
import { getScheduledPayments } from '../selectors';
import { PaymentHistory, SchedulePaymentHistory } from '../state';
import { endOfEntries } from './findPayment';
import type { PaymentOutcome, PaymentStore } from './outcome';

const { updateScheduledPaymentRequest, schedulePaymentHistoryRequest } = SchedulePaymentHistory.actions;

const listOf = <Entry>(outcome: Outcome) =>
  outcome.ended === 'succeeded' ? (outcome.answer as Entry[]) : undefined;

/** One that was set for today is planned no more once the bank was asked: what became of it stands among those made. */
async function findTaken(store: PaymentStore, line: OrderLine, key?: string): Promise<PaymentOutcome> {
  const made = listOf<PaymentTransaction>(
    await ask(store, PaymentHistory.actions.actionPaymentHistoryRequest({})),
  );
  const found = (made ?? []).filter(
    ({ contractId, amountPaid, paymentDate, idempotencyKey }) =>
      contractId === line.plan.contractId &&
      amountPaid === line.amount &&
      formatDate(paymentDate, 'MM/dd/yyyy') === today() &&
      (!key || idempotencyKey === key),
  );
  if (!found.length) return { ended: 'notKnown' };
  const outcome = endOfEntries(found);
  return outcome.ended === 'refused' ? { ...outcome, wasPlanned: true } : outcome;
}

/**
 * Changes a planned payment. Sent twice, the change is the same. Whatever the answer says, the list tells how things
 * stand; only where that doesn't come the answer counts.
 */
export async function changeSchedule(store: PaymentStore, order: PaymentOrder): Promise<PaymentOutcome> {
  const { paymentScheduleId = '', lines, email } = order;
  const [line] = lines;
  if (!line) return { ended: 'notPaid' };
  const { plan, amount, date, method } = line;
  const address = email?.trim();
  const isThis = (schedule: ScheduledPayment) => schedule.paymentScheduleId === paymentScheduleId;
  const before = getScheduledPayments(store.getState())?.find(isThis);
  const sent = await ask(
    store,
    updateScheduledPaymentRequest({
      paymentScheduleId,
      contractId: plan.contractId,
      receiptEmailAddress: address,
      nextScheduledDate: date,
      amountToPay: amount,
      paymentMethodId: method.paymentMethodId,
    }),
  );
  if (sent.ended === 'void') return { ended: 'void' };
  const schedules = listOf<ScheduledPayment>(await ask(store, schedulePaymentHistoryRequest()));
  const now = schedules?.find(isThis);
  const isRefused = sent.ended !== 'succeeded' && !sent.isUnanswered;
  const status = isRefused ? (sent.failure as PaymentFailureRecord | null)?.statusCode : undefined;
  const refused = { ended: 'refused', status: Number(status) || undefined } as const;
  const planned = {
    ended: 'paid',
    payments: [{ paymentScheduleId, scheduledDate: date, amountPaid: amount }],
  } as const;

  if (!schedules) return isRefused ? refused : sent.ended === 'succeeded' ? planned : { ended: 'notKnown' };
  if (now) {
    const isChanged =
      now.amountToPay === amount &&
      now.nextScheduledDate === date &&
      now.paymentMethodId === method.paymentMethodId &&
      (now.receiptEmailAddress ?? address) === address;
    return isChanged ? planned : isRefused ? refused : { ended: 'notPaid' };
  }
  if (isRefused) return refused;
  return isLater(date) ? { ended: 'notKnown' } : findTaken(store, line, before?.idempotencyKey);
}
