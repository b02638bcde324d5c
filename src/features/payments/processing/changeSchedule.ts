import { formatDate } from '@/format/formatDate';
import type { PaymentTransaction, ScheduledPayment } from '@/services/member/paymentHistory';
import { ask, type Outcome } from '@/slices/flowMiddleware';
import { isLater, type OrderLine, type PaymentOrder, today } from '../rules/order';
import { getPayments, getScheduledPayments } from '../selectors';
import { PaymentHistory, SchedulePaymentHistory } from '../state';
import { endOfEntries } from './findPayment';
import type { PaymentOutcome, PaymentStore } from './outcome';

const { updateScheduledPaymentRequest, schedulePaymentHistoryRequest } = SchedulePaymentHistory.actions;

const listOf = <List>(outcome: Outcome<List>) => (outcome.ended === 'succeeded' ? outcome.answer : undefined);

const listOfPlanned = async (store: PaymentStore) =>
  listOf(await ask(store, schedulePaymentHistoryRequest()));

interface Before {
  /** With which it was planned. */
  key?: string;
  /** What had been paid until then, where that is known. */
  paid?: readonly PaymentTransaction[] | null;
}

/**
 * One that was set for today is planned no more once the bank was asked: what became of it stands among those made. Where
 * these don't name the key, it is the only new one that looks like it.
 */
async function findTaken(
  store: PaymentStore,
  line: OrderLine,
  { key, paid }: Before,
): Promise<PaymentOutcome> {
  const made = listOf(await ask(store, PaymentHistory.actions.actionPaymentHistoryRequest({})));
  const isNew = ({ confirmationNumber }: PaymentTransaction) =>
    !confirmationNumber || !paid?.some(earlier => earlier.confirmationNumber === confirmationNumber);
  const found = (made ?? []).filter(
    entry =>
      entry.contractId === line.plan.contractId &&
      entry.amountPaid === line.amount &&
      formatDate(entry.paymentDate, 'MM/dd/yyyy') === today() &&
      (key ? entry.idempotencyKey === key : isNew(entry)),
  );
  const isCertain = key !== undefined || (paid && found.length === 1);
  if (!found.length || !isCertain) return { ended: 'notKnown' };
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
  const planned = getScheduledPayments(store.getState()) ?? (await listOfPlanned(store));
  const before = { key: planned?.find(isThis)?.idempotencyKey, paid: getPayments(store.getState()) };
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
  const schedules = await listOfPlanned(store);
  const now = schedules?.find(isThis);
  const isRefused = sent.ended !== 'succeeded' && !sent.isUnanswered;
  const status = isRefused ? sent.failure?.statusCode : undefined;
  const refused = { ended: 'refused', status: Number(status) || undefined } as const;
  const changed = {
    ended: 'paid',
    payments: [{ paymentScheduleId, scheduledDate: date, amountPaid: amount }],
  } as const;

  if (!schedules) return isRefused ? refused : sent.ended === 'succeeded' ? changed : { ended: 'notKnown' };
  if (now) {
    const isChanged =
      now.amountToPay === amount &&
      now.nextScheduledDate === date &&
      now.paymentMethodId === method.paymentMethodId &&
      (now.receiptEmailAddress ?? address) === address;
    // A list may be behind what the plan has just said.
    const contradicts = sent.ended === 'succeeded';
    return isChanged ? changed : isRefused ? refused : { ended: contradicts ? 'notKnown' : 'notPaid' };
  }
  if (isRefused) return refused;
  return isLater(date) ? { ended: 'notKnown' } : findTaken(store, line, before);
}
