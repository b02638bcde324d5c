import { paymentStop } from '@/member/payments/whatToPay';
import type { PlanDetail } from '@/services/member/payments';
import { ask } from '@/slices/flowMiddleware';
import { payment } from '../state';
import type { PaymentStore } from './outcome';

/**
 * Why one of these plans takes no payment now, if it doesn't. Without an answer nobody is held back: the plan itself
 * refuses what it doesn't take.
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
