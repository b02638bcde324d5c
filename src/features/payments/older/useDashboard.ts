import { useEffect } from 'react';
import { useSelector, useStore } from 'react-redux';
import { showAlert } from '@/components/feedback/showAlert';
import { paymentStop } from '@/member/payments/whatToPay';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import type { PlanDetail } from '@/services/member/payments';
import { quickPayProblem } from '../rules/oneTimePayments';
import type { layouts } from '../screens';
import { payment } from '../state';

/** The ways to pay for a plan that the plan allows. */
export function useDashboard(plan: PlanDetail, srcIndex = 0) {
  const texts = useTexts('payments');
  const { ok } = useTexts('general');
  const { dispatch } = useStore();
  const { navigate } = useModule<typeof layouts.legacy>();
  const { contractId, accountConfigId } = plan;
  // The plans may be in a different order in these two lists.
  const autopay = useSelector((root: object) =>
    payment.read(root).getApoData?.planDetails?.find(entry => entry.contractId === contractId),
  );
  useEffect(() => {
    dispatch(payment.actions.paymentMethodsRequest({ accountConfigId }));
    dispatch(payment.actions.getApoRequest({ contractId, accountConfigId }));
  }, [dispatch, contractId, accountConfigId]);

  const unless = (problem: ReturnType<typeof quickPayProblem>, go: () => void) => {
    if (!problem) return go();
    showAlert({
      title: texts.payments,
      message: texts[problem],
      buttons: [{ title: ok }],
      dismissable: problem !== 'noPaymentsDue',
    });
  };
  return {
    handleQuickPay: () =>
      unless(quickPayProblem(plan, autopay), () => navigate('PaymentsQuickPay', { srcIndex, contractId })),
    handleCustomPayments: (source: 'today' | 'schedule') =>
      unless(paymentStop(plan, autopay), () =>
        navigate('PaymentsCustomize', { source, srcIndex, cntractID: contractId }),
      ),
  };
}
