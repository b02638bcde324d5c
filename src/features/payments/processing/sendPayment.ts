import { isCalledOff, isRecent, keepKey } from '@/member/payments/heldPayments';
import type { PaymentFailureRecord } from '@/member/payments/paymentFailure';
import type { CaptureAnswer, CapturedPayment } from '@/services/member/paymentCapture';
import { ask, type Outcome } from '@/slices/flowMiddleware';
import { isToCome, wasTaken } from '../rules/confirmation';
import type { PaymentOrder } from '../rules/order';
import { payment } from '../state';
import { captureOf } from './captureOf';
import { findPayment, lookFor } from './findPayment';
import type { PaymentOutcome, PaymentStore } from './outcome';
import { leaveForms } from './settle';

export interface PaymentKey {
  key: string;
  /** The key may have been sent with an earlier payment of these bills. */
  mayBeUsed?: boolean;
  /** When that was, if known. */
  sentAt?: number;
}

/** The plan's status codes for a key that it doesn't know any more. */
const UNKNOWN_KEY = [400, 404, 410, 422];
const USED_UP: PaymentOutcome = { ended: 'refused', status: 410 };

/**
 * Whether a refusal is only about the key. In this case nothing was charged, and the payment can be sent with a new
 * key. For a key that was used before, the plan repeats the bank's earlier answer. If it refuses such a key with a
 * status, it may already have taken the money, so nothing is sent with a new one.
 */
export function isUsedUp(outcome: PaymentOutcome, { mayBeUsed }: PaymentKey) {
  if (outcome.ended !== 'refused') return false;
  const { status } = outcome;
  return mayBeUsed ? !status || outcome === USED_UP : UNKNOWN_KEY.includes(status ?? 0);
}

/**
 * For a key that may have been used before, a success may be about an earlier payment. It only counts if that payment
 * is still in the plan's lists, because a scheduled payment may have been cancelled since, perhaps on another device.
 * Money that has been taken can't disappear, so in that case the outcome stays unknown until the payment is found.
 */
async function confirm(
  store: PaymentStore,
  bills: readonly string[],
  key: string,
  payments: readonly CapturedPayment[],
  isHere: () => boolean,
): Promise<PaymentOutcome> {
  const found = await findPayment(store, key, isHere, payments);
  if (found.ended !== 'notFound') return found;
  const isPlanned = payments.filter(wasTaken).every(isToCome);
  return isPlanned && (await isCalledOff(bills, key)) ? USED_UP : { ended: 'notKnown' };
}

/** The outcome according to the answer. Undefined if the answer isn't clear. */
async function judge(
  store: PaymentStore,
  outcome: Outcome<CaptureAnswer, PaymentFailureRecord>,
  bills: readonly string[],
  { key, mayBeUsed }: PaymentKey,
  isHere: () => boolean,
): Promise<PaymentOutcome | undefined> {
  if (outcome.ended === 'void') return { ended: 'void' };
  if (outcome.ended !== 'succeeded') {
    const status = outcome.failure?.statusCode;
    return outcome.isUnanswered ? undefined : { ended: 'refused', status: Number(status) || undefined };
  }
  const payments = outcome.answer?.data?.capturePaymentResponseList ?? [];
  if (payments.some(({ confirmationNumber }) => confirmationNumber))
    return mayBeUsed ? confirm(store, bills, key, payments, isHere) : { ended: 'paid', payments };
  const [first] = payments;
  if (!first) return undefined;
  const found = await lookFor(store, key);
  const status = String(first.ppxStatusCode);
  // If the bank is still checking the payment, it hasn't refused it, even if the list doesn't show it yet.
  if (found.ended === 'notFound' && status.startsWith('2')) return { ended: 'notKnown' };
  return ['notFound', 'refused'].includes(found.ended) || status === '402'
    ? { ended: 'refused', message: first.message }
    : found;
}

/** Sends a payment once, and finds out its outcome. */
export async function sendPayment(
  store: PaymentStore,
  order: PaymentOrder,
  bills: readonly string[],
  by: PaymentKey,
  isHere: () => boolean,
): Promise<PaymentOutcome> {
  const { key, mayBeUsed, sentAt = Date.now() } = by;
  await keepKey(bills, { key, state: 'sent' });
  if (!isHere()) return { ended: 'void' };
  leaveForms(store);
  store.dispatch(payment.actions.clearCapturePayments());
  const { cipId } = payment.read(store.getState()).accountBalance ?? {};
  const answer = await ask(store, captureOf(order, key, cipId));
  const outcome = await judge(store, answer, bills, by, isHere);
  // The plan has refused this try, but the one before may still arrive.
  const isInDoubt = outcome?.ended === 'refused' && outcome.status && mayBeUsed && isRecent(sentAt);
  if (outcome && (!isInDoubt || outcome === USED_UP)) return outcome;
  const found = await findPayment(store, key, isHere);
  if (found.ended === 'notFound')
    await keepKey(bills, { key, state: 'missing', ...(isInDoubt && { sentAt }) });
  return found;
}
