import { payerOf } from '@/member/payments/whatToPay';
import { useModule } from '@/navigation/useModule';
import type { PlanDetail } from '@/services/member/payments';
import type { layouts } from '../screens';
import { usePensionNotice } from './usePensionNotice';

/** What the member wants to do with the plan: pay a bill, set up autopay, or just view it. */
export type ChoiceOfPlan = 'payment' | 'autopay' | 'anything';

export function useOpenContract(isFor: ChoiceOfPlan) {
  const { navigate } = useModule<typeof layouts.legacy>();
  const tellOfPension = usePensionNotice();
  return (plan: PlanDetail, srcIndex: number) => {
    // Premiums that are deducted from a pension can't be paid here.
    if (isFor !== 'anything' && payerOf(plan) === 'pension') return tellOfPension();
    navigate(isFor === 'autopay' ? 'AutoPayCX' : 'PaymentsDashboard', {
      srcIndex,
      contractId: plan.contractId,
    });
  };
}
