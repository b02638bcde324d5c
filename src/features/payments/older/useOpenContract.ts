import { useModule } from '@/navigation/useModule';
import type { PlanDetail } from '@/services/member/payments';
import type { layouts } from '../screens';
import { usePensionNotice } from './usePensionNotice';

/** What the member wants with the plan: pay it, have it paid by itself, or just see it. */
export type ChoiceOfPlan = 'payment' | 'autopay' | 'anything';

/** Nobody pays here what is taken from a pension. */
const isTakenFromPension = ({ paymentType = '' }: PlanDetail) =>
  ['ssa', 'rrb'].includes(paymentType.toLowerCase());

export function useOpenContract(isFor: ChoiceOfPlan) {
  const { navigate } = useModule<typeof layouts.legacy>();
  const tellOfPension = usePensionNotice();
  return (plan: PlanDetail, srcIndex: number) => {
    if (isFor !== 'anything' && isTakenFromPension(plan)) return tellOfPension();
    navigate(isFor === 'autopay' ? 'AutoPayCX' : 'PaymentsDashboard', {
      srcIndex,
      contractId: plan.contractId,
    });
  };
}
