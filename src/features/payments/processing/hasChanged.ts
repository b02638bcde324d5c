import { ask } from '@/slices/flowMiddleware';
import type { PaymentOrder } from '../rules/order';
import { payment } from '../state';
import { lookFor } from './findPayment';
import type { PaymentStore } from './outcome';

/** Whether this very order was paid already, by another tab that shares the key. */
async function isPaidWith(store: PaymentStore, { lines }: PaymentOrder, key: string) {
  const found = await lookFor(store, key);
  const paid = found.ended === 'paid' ? found.payments.map(({ contractId }) => contractId) : [];
  return lines.every(({ plan }) => paid.includes(plan.contractId));
}

/**
 * Whether these bills were paid or changed since the member saw them: on another device, say, or in a conversation with
 * the assistant. Another tab's payment with the same key is no change: the plan answers the same to both. Without an
 * answer nobody is held back.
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
