import { formatDate } from '@/format/formatDate';
import { pause } from '@/native/pause';
import type { CapturedPayment } from '@/services/member/paymentCapture';
import type { PaymentTransaction, ScheduledPayment } from '@/services/member/paymentHistory';
import type { PlanDetail } from '@/services/member/payments';
import { ask } from '@/slices/flowMiddleware';
import { isBeingChecked, isNotPaid } from '../history/codes';
import { PaymentHistory, SchedulePaymentHistory } from '../state';
import type { PaymentOutcome, PaymentStore } from './outcome';

/** In milliseconds, the pauses before each check. Usually the payment is found soon. If not, `lookOn` continues. */
export const PAUSES = [0, 1000, 2000];

const asCaptured = (entry: PaymentTransaction | ScheduledPayment): CapturedPayment =>
  'paymentScheduleId' in entry
    ? {
        contractId: entry.contractId,
        paymentScheduleId: entry.paymentScheduleId,
        scheduledDate: entry.nextScheduledDate,
        amountPaid: entry.amountToPay,
        lastFour: entry.lastFour,
      }
    : {
        contractId: entry.contractId,
        // Like in the answer to a payment: without a number, the bank has refused it.
        confirmationNumber: isNotPaid(entry.status) ? undefined : entry.confirmationNumber,
        amountPaid: entry.amountPaid,
        lastFour: entry.lastFour,
        invoiceId: entry.invoiceId,
        billFromDt: entry.billFromDt,
        billThruDt: entry.billThruDt,
        scheduledDate: formatDate(entry.paymentDate, 'MM/dd/yyyy') ?? undefined,
      };

/** The outcome of one or several payments that were sent together, according to the plan's lists. */
export function endOfEntries(found: readonly (PaymentTransaction | ScheduledPayment)[]): PaymentOutcome {
  const statuses = found.map(entry => ('status' in entry ? entry.status : undefined));
  if (statuses.some(isBeingChecked)) return { ended: 'notKnown' };
  if (statuses.every(isNotPaid)) return { ended: 'refused' };
  return { ended: 'paid', payments: found.map(asCaptured) };
}

/**
 * Some plans leave the key out of their lists. In this case, entries are matched by the ids in the payment's answer.
 */
const isOneOf = (payments: readonly CapturedPayment[], entry: PaymentTransaction | ScheduledPayment) =>
  payments.some(({ paymentScheduleId, confirmationNumber }) =>
    'paymentScheduleId' in entry
      ? entry.paymentScheduleId === paymentScheduleId
      : confirmationNumber !== undefined && entry.confirmationNumber === confirmationNumber,
  );

interface Wanted {
  /** The payments in the answer, for plans that leave the key out of their lists. */
  answered?: readonly CapturedPayment[];
  /** Of several payments with this key, only those of these plans count. */
  plans?: readonly PlanDetail[];
}

/** Checks once for payments with this key, in both the history and the scheduled payments. */
export async function lookFor(
  store: PaymentStore,
  key: string,
  { answered = [], plans }: Wanted = {},
): Promise<PaymentOutcome> {
  const lists = await Promise.all([
    ask(store, PaymentHistory.actions.actionPaymentHistoryRequest({})),
    ask(store, SchedulePaymentHistory.actions.schedulePaymentHistoryRequest()),
  ]);
  const entries = lists.flatMap(list => (list.ended === 'succeeded' && list.answer) || []);
  const found = entries.filter(entry => entry.idempotencyKey === key || isOneOf(answered, entry));
  const theirs = found.filter(entry => plans?.some(({ contractId }) => contractId === entry.contractId));
  if (found.length) return endOfEntries(theirs.length ? theirs : found);
  return { ended: lists.every(({ ended }) => ended === 'succeeded') ? 'notFound' : 'notKnown' };
}

/** Finds out the outcome of a payment that got no clear answer. */
export async function findPayment(
  store: PaymentStore,
  key: string,
  isHere: () => boolean,
  answered?: readonly CapturedPayment[],
) {
  let outcome: PaymentOutcome = { ended: 'notKnown' };
  for (const time of PAUSES) {
    await pause(time);
    if (!isHere()) return { ended: 'void' } as const;
    outcome = await lookFor(store, key, { answered });
    if (outcome.ended === 'paid' || outcome.ended === 'refused') break;
  }
  return isHere() ? outcome : ({ ended: 'void' } as const);
}
