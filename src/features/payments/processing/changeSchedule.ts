import { forgetLateChange, noteLateChange } from '@/components/page/OldAnswers';
import { formatDate } from '@/format/formatDate';
import { billsOf, keepKey } from '@/member/payments/heldPayments';
import { getLanguageContent } from '@/member/texts';
import { pause } from '@/native/pause';
import type { PaymentTransaction, ScheduledPayment } from '@/services/member/paymentHistory';
import { ask, type Outcome } from '@/slices/flowMiddleware';
import { isLater, type OrderLine, type PaymentOrder, today } from '../rules/order';
import { getPayments, getScheduledPayments } from '../selectors';
import { PaymentHistory, SchedulePaymentHistory } from '../state';
import { endOfEntries, PAUSES } from './findPayment';
import type { PaymentOutcome, PaymentStore } from './outcome';

const { updateScheduledPaymentRequest, schedulePaymentHistoryRequest } = SchedulePaymentHistory.actions;

const listOf = <List>(outcome: Outcome<List>) => (outcome.ended === 'succeeded' ? outcome.answer : undefined);

const listOfPlanned = async (store: PaymentStore) =>
  listOf(await ask(store, schedulePaymentHistoryRequest()));

interface Before {
  /** The key with which the payment was scheduled. */
  key?: string;
  /** The payments that had been made before, if known. */
  paid?: readonly PaymentTransaction[] | null;
}

/**
 * Payments for today leave the list of scheduled ones once they have been sent to the bank. Their result is then in the
 * payment history. If the history doesn't include keys, the payment is only identified if exactly one new entry
 * matches.
 */
async function findMade(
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
 * Changes a scheduled payment. Sending the same change twice does no harm. The result is taken from the list of
 * scheduled payments, and from the answer only if that list can't be loaded.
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
  forgetLateChange();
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
  const isRefused = sent.ended !== 'succeeded' && !sent.isUnanswered;
  const status = isRefused ? sent.failure?.statusCode : undefined;
  const refused = { ended: 'refused', status: Number(status) || undefined } as const;
  const changed = {
    ended: 'paid',
    payments: [{ paymentScheduleId, scheduledDate: date, amountPaid: amount }],
  } as const;

  /** The list may only be late. For a payment that is due at once, a confirmation doesn't say what the bank does. */
  const isConfirmed = sent.ended === 'succeeded' && isLater(date);
  const otherwise = isConfirmed ? changed : isRefused ? refused : ({ ended: 'notKnown' } as const);
  const isChangedIn = (list: readonly ScheduledPayment[]) =>
    list.some(
      entry =>
        isThis(entry) &&
        entry.amountToPay === amount &&
        entry.nextScheduledDate === date &&
        entry.paymentMethodId === method.paymentMethodId &&
        (sent.ended === 'succeeded' || (entry.receiptEmailAddress ?? address) === address),
    );

  const look = async (): Promise<PaymentOutcome> => {
    const schedules = await listOfPlanned(store);
    if (!schedules) return otherwise;
    if (isChangedIn(schedules)) return changed;
    if (schedules.some(isThis)) {
      const { general } = getLanguageContent(store.getState());
      const isShown = async () => isChangedIn((await listOfPlanned(store)) ?? []);
      if (isConfirmed) noteLateChange(general.changed, isShown);
      return otherwise;
    }
    if (isRefused) return { ended: 'notPlanned' };
    return isLater(date) ? otherwise : findMade(store, line, before);
  };
  if (isLater(date)) return look();

  // The payment may take a moment to move from one list to the other.
  let outcome: PaymentOutcome = otherwise;
  for (const time of PAUSES) {
    await pause(time);
    outcome = await look();
    if (outcome.ended !== 'notKnown') return outcome;
  }
  // Meanwhile the bill may look open, and nobody should be asked to pay it again.
  if (before.key) await keepKey(billsOf([plan]), { key: before.key, state: 'sent', movedAt: Date.now() });
  return outcome;
}
