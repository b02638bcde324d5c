import { useDispatch } from 'react-redux';
import { showAlert } from '@/components/feedback/showAlert';
import type { Changing } from '@/components/form/useChange';
import { isAutomatic } from '@/member/payments/whatToPay';
import { useTexts } from '@/member/texts';
import type { PlanDetail } from '@/services/member/payments';
import { getPlanDetail } from '../selectors';
import { payment, SchedulePaymentHistory } from '../state';
import { type PaymentPage, useReport } from '../useReport';

const { accountBalanceRequest, deletePaymentApoRequest } = payment.actions;

/** Asks for confirmation. After that, the member has to pay each premium themselves. */
export function useTurnOffAutopay(page: PaymentPage, { change }: Changing) {
  const texts = useTexts('payments');
  const { cancel } = useTexts('general');
  const report = useReport(page);
  const dispatch = useDispatch();

  return (
    { contractId, accountConfigId, publishableKey = '', scheduledAPO }: PlanDetail,
    paymentScheduleId = scheduledAPO?.paymentScheduleId ?? '',
  ) => {
    const removal = {
      accountConfigId,
      contractId,
      paymentScheduleId,
      source: 'auto' as const,
      publishableKey,
    };
    const turnOff = async () => {
      report('REMOVE_AUTOPAY', texts.turnOffAutopay);
      await change({
        request: deletePaymentApoRequest(removal),
        look: accountBalanceRequest({}),
        isDone: root => {
          const plan = getPlanDetail(root, contractId);
          return plan !== undefined && !isAutomatic(plan);
        },
      });
      // If it was already off, the plan refuses, and the list may still have the payment.
      dispatch(SchedulePaymentHistory.actions.schedulePaymentHistoryRequest());
    };
    showAlert({
      message: texts.turnOffQuestion,
      buttons: [
        { title: cancel, cancels: true },
        { title: texts.turnOffAutopay, onPress: () => void turnOff() },
      ],
    });
  };
}
