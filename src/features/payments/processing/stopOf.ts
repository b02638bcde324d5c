import { paymentStop } from '@/member/payments/whatToPay';
import type { PlanDetail } from '@/services/member/payments';
import { ask } from '@/slices/flowMiddleware';
import { payment } from '../state';
import type { PaymentStore } from './outcome';

/**
 * The reason why one of these plans currently accepts no payments. Undefined if they all do. If it can't be loaded,
 * payments aren't held back, because the plan itself would refuse them.
 */
export async function stopOf(store: PaymentStore, plans: readonly PlanDetail[]) {
  const outcome = await ask(store, payment.actions.getApoRequest({}));
  const answer = outcome.ended === 'succeeded' ? outcome.answer : null;
  const stops = plans.map(plan =>
    paymentStop(
      plan,
      answer?.planDetails?.find(({ contractId }) => contractId === plan.contractId),
    ),
  );
  return stops.find(Boolean);
}
