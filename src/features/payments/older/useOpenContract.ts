import { payerOf } from '@/member/payments/whatToPay';
import { useModule } from '@/navigation/useModule';
import type { PlanDetail } from '@/services/member/payments';
import type { layouts } from '../screens';
import { usePensionNotice } from './usePensionNotice';

/** What the member wants with the plan: pay it, have it paid by itself, or just see it. */
export type ChoiceOfPlan = 'payment' | 'autopay' | 'anything';

export function useOpenContract(isFor: ChoiceOfPlan) {
  const { navigate } = useModule<typeof layouts.legacy>();
  const tellOfPension = usePensionNotice();
  return (plan: PlanDetail, srcIndex: number) => {
    // Nobody pays here what is taken from a pension.
    if (isFor !== 'anything' && payerOf(plan) === 'pension') return tellOfPension();
    navigate(isFor === 'autopay' ? 'AutoPayCX' : 'PaymentsDashboard', {
      srcIndex,
      contractId: plan.contractId,
    });
  };
}
