import { ask } from '@/slices/flowMiddleware';
import type { PaymentOrder } from '../rules/order';
import { payment } from '../state';
import { lookFor } from './findPayment';
import type { PaymentStore } from './outcome';

/** Whether another tab with the same key has already paid this order. */
async function isPaidWith(store: PaymentStore, { lines }: PaymentOrder, key: string) {
  const found = await lookFor(store, key);
  const paid = found.ended === 'paid' ? found.payments.map(({ contractId }) => contractId) : [];
  return lines.every(({ plan }) => paid.includes(plan.contractId));
}

/**
 * Whether these bills have been paid or changed since the member saw them, for example on another device or with the
 * assistant. If another tab has paid with the same key, that doesn't count, because the plan gives both the same
 * answer. If the balance can't be loaded, the payment isn't held back.
 */
export async function hasChanged(store: PaymentStore, order: PaymentOrder, key?: string): Promise<boolean> {
  const { accountBalanceRequest } = payment.actions;
  const outcome = await ask(store, accountBalanceRequest({}));
  const balance = outcome.ended === 'succeeded' ? outcome.answer : null;
  const isOther = order.lines.some(({ plan }) => {
    const now = balance?.planDetails?.find(({ contractId }) => contractId === plan.contractId);
    return now !== undefined && now.planAmountDue !== plan.planAmountDue;
  });
  return isOther && !(key && (await isPaidWith(store, order, key)));
}
