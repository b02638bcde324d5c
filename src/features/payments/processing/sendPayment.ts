import { keepKey } from '@/member/payments/heldPayments';
import type { PaymentFailureRecord } from '@/member/payments/paymentFailure';
import type { CaptureAnswer, CapturedPayment } from '@/services/member/paymentCapture';
import { ask, type Outcome } from '@/slices/flowMiddleware';
import { isToCome, wasTaken } from '../rules/confirmation';
import type { PaymentOrder } from '../rules/order';
import { payment } from '../state';
import { captureOf } from './captureOf';
import { findPayment, lookFor } from './findPayment';
import type { PaymentOutcome, PaymentStore } from './outcome';

export interface PaymentKey {
  key: string;
  /** It may have left with an earlier payment of these bills. */
  mayBeUsed?: boolean;
}

/** What the plan answers to a key that it no longer knows. */
const UNKNOWN_KEY = [400, 404, 410, 422];
const USED_UP: PaymentOutcome = { ended: 'refused', status: 410 };

/**
 * Whether the answer is about the key, and not about this payment: nothing was taken, and another key may do better. To
 * a key that was used before the plan repeats what the bank said then. Where it won't take that key again, it may have
 * money for it, so nothing is sent with another one.
 */
export function isUsedUp(outcome: PaymentOutcome, { mayBeUsed }: PaymentKey) {
  if (outcome.ended !== 'refused') return false;
  const { status } = outcome;
  return mayBeUsed ? !status || outcome === USED_UP : UNKNOWN_KEY.includes(status ?? 0);
}

/**
 * "Done" may be what the plan said of an earlier payment. It counts if that one is still in the plan's lists: what was
 * scheduled may have been called off since, also on another device. Money that was taken can't be, so it is looked for.
 */
async function confirm(
  store: PaymentStore,
  key: string,
  payments: readonly CapturedPayment[],
  isHere: () => boolean,
): Promise<PaymentOutcome> {
  const found = await findPayment(store, key, isHere, payments);
  if (found.ended !== 'notFound') return found;
  return payments.filter(wasTaken).every(isToCome) ? USED_UP : { ended: 'notKnown' };
}

/** Tells what the answer to a capture says; nothing when it says nothing certain. */
async function judge(
  store: PaymentStore,
  outcome: Outcome<CaptureAnswer, PaymentFailureRecord>,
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
    return mayBeUsed ? confirm(store, key, payments, isHere) : { ended: 'paid', payments };
  const [first] = payments;
  if (!first) return undefined;
  const found = await lookFor(store, key);
  const status = String(first.ppxStatusCode);
  // A bank that takes a second look has not refused, also while the list doesn't show the payment yet.
  if (found.ended === 'notFound' && status.startsWith('2')) return { ended: 'notKnown' };
  return ['notFound', 'refused'].includes(found.ended) || status === '402'
    ? { ended: 'refused', message: first.message }
    : found;
}

/** Sends a payment once, and finds out what became of it. */
export async function sendPayment(
  store: PaymentStore,
  order: PaymentOrder,
  bills: readonly string[],
  by: PaymentKey,
  isHere: () => boolean,
): Promise<PaymentOutcome> {
  const { key } = by;
  await keepKey(bills, { key, state: 'sent' });
  if (!isHere()) return { ended: 'void' };
  store.dispatch(payment.actions.clearCapturePayments());
  const { cipId } = payment.read(store.getState()).accountBalance ?? {};
  const answer = await ask(store, captureOf(order, key, cipId));
  const outcome = (await judge(store, answer, by, isHere)) ?? (await findPayment(store, key, isHere));
  if (outcome.ended === 'notFound') await keepKey(bills, { key, state: 'missing' });
  return outcome;
}
