import { dashboard } from '@/member/dashboard';
import { billsOf, dropKeys, isHeldByAssistant, keepKey, readKeys } from '@/member/payments/heldPayments';
import type { PlanDetail } from '@/services/member/payments';
import { ask } from '@/slices/flowMiddleware';
import { isToCome } from '../rules/confirmation';
import { asOfToday, isForToday, type PaymentOrder } from '../rules/order';
import { payment } from '../state';
import { changeSchedule } from './changeSchedule';
import { lookFor } from './findPayment';
import { hasChanged } from './hasChanged';
import { noteOutcome } from './noteOutcome';
import type { PaymentOutcome, PaymentStore } from './outcome';
import { isUsedUp, sendPayment } from './sendPayment';
import { forgetForms, forgetMethods, settle } from './settle';
import { stopOf } from './stopOf';

const { actions } = payment;

/** Identifies the current run. It is removed when the member signs out or opens another plan. */
const markOf = ({ getState }: PaymentStore) => payment.read(getState()).running;

/** Allows only one run at a time, and cancels it when the member signs out or opens another plan. */
async function alone(
  store: PaymentStore,
  run: (isHere: () => boolean) => Promise<PaymentOutcome>,
): Promise<PaymentOutcome> {
  if (markOf(store) || isHeldByAssistant()) return { ended: 'running' };
  const mark = {};
  store.dispatch(actions.changeRunning(mark));
  const isHere = () => markOf(store) === mark;
  try {
    const outcome = await run(isHere);
    return isHere() ? outcome : { ended: 'void' };
  } finally {
    if (isHere()) store.dispatch(actions.changeRunning(null));
  }
}

async function newKey(store: PaymentStore): Promise<string | undefined> {
  const outcome = await ask(store, actions.getIdempotentRequest());
  return outcome.ended === 'succeeded' ? outcome.answer?.data.idempotencyKey : undefined;
}

/** Bills that were sent together have the same key, and one of them may have been paid alone with it since. */
const isForOthers = (outcome: PaymentOutcome, plans: readonly PlanDetail[]) =>
  outcome.ended === 'paid' &&
  outcome.payments.every(paid => paid.contractId && !plans.some(plan => plan.contractId === paid.contractId));

/** The outcome of earlier payments of these bills that got no answer. Undefined if there are none. */
async function earlierPayment(store: PaymentStore, plans: readonly PlanDetail[], isHere: () => boolean) {
  const bills = billsOf(plans);
  const { sent, moved } = await readKeys(bills);
  let outcome: PaymentOutcome | undefined;
  for (const key of sent) {
    const found = await lookFor(store, key, { plans });
    if (!isHere()) return { ended: 'void' } as const;
    // If it was made at once instead of later, the list may still have its old day.
    const isStale = moved.includes(key) && found.ended === 'paid' && found.payments.every(isToCome);
    if (isStale) return { ended: 'notKnown' } as const;
    // Once the outcome is known, the key isn't needed any more. After a refusal, it would only be refused again.
    if (found.ended === 'paid' || found.ended === 'refused') await dropKeys(bills, key);
    if (isForOthers(found, plans)) continue;
    if (!isOpen(found)) return found;
    if (found.ended === 'notFound') await keepKey(bills, { key, state: 'missing' });
    outcome = found;
  }
  return outcome;
}

type Open = Extract<PaymentOutcome, { ended: 'notFound' | 'refused' }> | undefined;

const isOpen = (outcome?: PaymentOutcome): outcome is Open =>
  outcome === undefined || outcome.ended === 'notFound' || outcome.ended === 'refused';

/**
 * For pages that are about to offer a payment. Gets the key, and finds out the outcome of an earlier payment of the
 * same bills that got no answer. With any result other than "notPaid", no other payment should be offered.
 */
export const resumePayment = (store: PaymentStore, plans: readonly PlanDetail[]) =>
  alone(store, async isHere => {
    const bills = billsOf(plans);
    const earlier = await earlierPayment(store, plans, isHere);
    if (earlier?.ended === 'paid') {
      forgetForms(store, plans);
      settle(store);
    }
    if (!isOpen(earlier)) return earlier;
    const { key: held } = await readKeys(bills);
    const [why, fresh] = await Promise.all([stopOf(store, plans), held ? undefined : newKey(store)]);
    if (why) return { ended: 'stopped', why };
    // Another tab may have stored a key in the meantime.
    const key = (await readKeys(bills)).key ?? fresh;
    if (key && isHere()) {
      if (key === fresh) await keepKey(bills, { key, state: 'new' });
      store.dispatch(actions.changeHeldKey({ bill: bills.join(), key }));
    }
    return { ended: (await readKeys(bills)).onTheirWay.length ? 'notFound' : 'notPaid' };
  });

/** The card or account may have been removed on another device, so the list is loaded again for the form. */
const readMethods = ({ dispatch }: PaymentStore) => void dispatch(actions.paymentMethodsRequest({}));

/** Changes the date, amount or payment method of a scheduled payment. */
async function changePlanned(store: PaymentStore, order: PaymentOrder, isHere: () => boolean) {
  // Made today, it would pay a bill again that was paid elsewhere.
  if (isForToday(order) && (await hasChanged(store, order))) return { ended: 'changed' } as const;
  const changed = await changeSchedule(store, order);
  if (!isHere()) return changed;
  if (changed.ended === 'paid') noteOutcome(store, order, changed);
  const isUsed = changed.ended === 'paid' || (changed.ended === 'refused' && changed.wasPlanned);
  if (isUsed) forgetMethods(store, order);
  if (changed.ended === 'refused') readMethods(store);
  // A payment that was scheduled for today may have been taken by now.
  store.dispatch(dashboard.actions.outdateBalance());
  store.dispatch(actions.accountBalanceRequest({}));
  return changed;
}

/** Checks for an earlier payment of the same bills, and only sends a new one if there is none. */
async function payBills(
  store: PaymentStore,
  order: PaymentOrder,
  isHere: () => boolean,
): Promise<PaymentOutcome> {
  const plans = order.lines.map(({ plan }) => plan);
  const bills = billsOf(plans);
  const earlier = await earlierPayment(store, plans, isHere);
  if (earlier?.ended === 'paid') settle(store, order);
  if (!isOpen(earlier)) return earlier;

  const { heldKey } = payment.read(store.getState());
  const kept = await readKeys(bills);
  const held = kept.key ?? (heldKey?.bill === bills.join() ? heldKey.key : undefined);
  const [why, isOther] = await Promise.all([stopOf(store, plans), hasChanged(store, order, held)]);
  if (isOther) return { ended: 'changed' };
  if (why) return { ended: 'stopped', why };
  // With one key for all of them, a bill that was sent with another one could be paid twice.
  if (kept.onTheirWay.length > 1) return { ended: 'notKnown' };
  const key = held ?? (await newKey(store));
  if (!key) return { ended: 'notPaid' };
  // If only this page still has the key, another tab has used it.
  const by = { key, mayBeUsed: held !== undefined && !kept.isNew, sentAt: kept.sentAt };
  let outcome = await sendPayment(store, order, bills, by, isHere);
  const isElsewhere = isForOthers(outcome, plans);
  const fresh = held && isHere() && (isElsewhere || isUsedUp(outcome, by)) ? await newKey(store) : undefined;
  if (isElsewhere && !fresh) return { ended: 'notPaid' };
  if (fresh) {
    await dropKeys(bills, key);
    outcome = await sendPayment(store, order, bills, { key: fresh }, isHere);
  }
  if (isHere() && (outcome.ended === 'paid' || outcome.ended === 'refused')) {
    noteOutcome(store, order, outcome);
    await dropKeys(bills);
    settle(store, order);
    if (outcome.ended === 'refused') readMethods(store);
  }
  return outcome;
}

/**
 * The only function that makes payments, for all forms. However often it is called, and even if answers are lost, the
 * plan charges each order only once.
 */
export const pay = (store: PaymentStore, reviewed: PaymentOrder) =>
  alone(store, async isHere => {
    const order = asOfToday(reviewed);
    if (!order.lines.length) return { ended: 'notPaid' };
    return order.paymentScheduleId ? changePlanned(store, order, isHere) : payBills(store, order, isHere);
  });
