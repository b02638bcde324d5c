import type { AccountBalance } from '@/services/member/payments';
import { ask } from '@/slices/flowMiddleware';
import { payment } from '../state';
import type { PaymentOrder } from './order';
import type { PaymentStore } from './outcome';

/**
 * Whether these bills were paid or changed since the member saw them: on another device, say, or in a conversation with
 * the assistant. Without an answer nobody is held back.
 */
export async function hasChanged(store: PaymentStore, { lines }: PaymentOrder): Promise<boolean> {
  const { accountBalanceRequest } = payment.actions;
  const outcome = await ask(store, accountBalanceRequest({}));
  const balance = outcome.ended === 'succeeded' ? (outcome.answer as AccountBalance | null) : null;
  return lines.some(({ plan }) => {
    const now = balance?.planDetails?.find(({ contractId }) => contractId === plan.contractId);
    return now !== undefined && now.planAmountDue !== plan.planAmountDue;
  });
}
