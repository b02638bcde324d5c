import { billsOf, dropKeys, isHeldByAssistant, keepKey, readKeys } from '@/member/payments/heldPayments';
import type { PlanDetail } from '@/services/member/payments';
import { ask } from '@/slices/flowMiddleware';
import { asOfToday, type PaymentOrder } from '../rules/order';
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

/** The mark of a run that a sign-out or a change of plan takes away. */
const markOf = ({ getState }: PaymentStore) => payment.read(getState()).running;

/** One run at a time, for as long as the same member looks at the same plan. */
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

/** What became of earlier payments of these bills that were never answered, if there are any. */
async function earlierPayment(store: PaymentStore, bills: readonly string[], isHere: () => boolean) {
  let outcome: PaymentOutcome | undefined;
  for (const key of (await readKeys(bills)).sent) {
    outcome = await lookFor(store, key);
    if (!isHere()) return { ended: 'void' } as const;
    // What the bank has refused for certain is no reason to wait. Its key would be refused again.
    if (outcome.ended === 'refused') await dropKeys(bills, key);
    else if (!isOpen(outcome)) return outcome;
    else await keepKey(bills, { key, state: 'missing' });
  }
  return outcome;
}

type Open = Extract<PaymentOutcome, { ended: 'notFound' | 'refused' }> | undefined;

const isOpen = (outcome?: PaymentOutcome): outcome is Open =>
  outcome === undefined || outcome.ended === 'notFound' || outcome.ended === 'refused';

/**
 * For a page that is about to offer a payment. It fetches the key, and tells what became of an earlier payment of the
 * same bills whose answer was lost: all but "notPaid" are reasons not to offer another one.
 */
export const resumePayment = (store: PaymentStore, plans: readonly PlanDetail[]) =>
  alone(store, async isHere => {
    const bills = billsOf(plans);
    const earlier = await earlierPayment(store, bills, isHere);
    if (earlier?.ended === 'paid') {
      forgetForms(store, plans);
      await settle(store, bills);
    }
    if (!isOpen(earlier)) return earlier;
    const { key: held } = await readKeys(bills);
    const [why, fresh] = await Promise.all([stopOf(store, plans), held ? undefined : newKey(store)]);
    if (why) return { ended: 'stopped', why };
    // Another tab may have been faster.
    const key = (await readKeys(bills)).key ?? fresh;
    if (key && isHere()) {
      if (!earlier) await keepKey(bills, { key, state: 'new' });
      store.dispatch(actions.changeHeldKey({ bill: bills.join(), key }));
    }
    return { ended: (await readKeys(bills)).onTheirWay.length ? 'notFound' : 'notPaid' };
  });

/** A card or an account may have been removed on another device: the form then offers what is left. */
const readMethods = ({ dispatch }: PaymentStore) => void dispatch(actions.paymentMethodsRequest({}));

/** A payment that is planned already gets another day, amount or way to pay. */
async function changePlanned(store: PaymentStore, order: PaymentOrder, isHere: () => boolean) {
  const changed = await changeSchedule(store, order);
  if (!isHere()) return changed;
  if (changed.ended === 'paid') noteOutcome(store, order, changed);
  const isUsed = changed.ended === 'paid' || (changed.ended === 'refused' && changed.wasPlanned);
  if (isUsed) forgetMethods(store, order);
  if (changed.ended === 'refused') readMethods(store);
  // One that was set for today may have been taken by now.
  store.dispatch(actions.accountBalanceRequest({}));
  return changed;
}

/** Looks first for an earlier payment of the same bills: only where there is none, the plan is sent another. */
async function payBills(
  store: PaymentStore,
  order: PaymentOrder,
  isHere: () => boolean,
): Promise<PaymentOutcome> {
  const plans = order.lines.map(({ plan }) => plan);
  const bills = billsOf(plans);
  const earlier = await earlierPayment(store, bills, isHere);
  if (earlier?.ended === 'paid') await settle(store, bills, order);
  if (!isOpen(earlier)) return earlier;

  const { heldKey } = payment.read(store.getState());
  const kept = await readKeys(bills);
  const held = kept.key ?? (heldKey?.bill === bills.join() ? heldKey.key : undefined);
  const [why, isOther] = await Promise.all([stopOf(store, plans), hasChanged(store, order, held)]);
  if (isOther) return { ended: 'changed' };
  if (why) return { ended: 'stopped', why };
  const key = held ?? (await newKey(store));
  if (!key) return { ended: 'notPaid' };
  // One that this page alone still knows was used up by another tab.
  const by = { key, mayBeUsed: held !== undefined && !kept.isNew };
  let outcome = await sendPayment(store, order, bills, by, isHere);
  const fresh = held && isHere() && isUsedUp(outcome, by) ? await newKey(store) : undefined;
  if (fresh) {
    await dropKeys(bills, key);
    outcome = await sendPayment(store, order, bills, { key: fresh }, isHere);
  }
  if (isHere() && (outcome.ended === 'paid' || outcome.ended === 'refused')) {
    noteOutcome(store, order, outcome);
    await settle(store, bills, order);
    if (outcome.ended === 'refused') readMethods(store);
  }
  return outcome;
}

/**
 * The one way to pay, for every form. However often it is called, and whatever is lost on the way, the plan takes the
 * money of one order once.
 */
export const pay = (store: PaymentStore, reviewed: PaymentOrder) =>
  alone(store, async isHere => {
    const order = asOfToday(reviewed);
    if (!order.lines.length) return { ended: 'notPaid' };
    return order.paymentScheduleId ? changePlanned(store, order, isHere) : payBills(store, order, isHere);
  });
