import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import type { ScheduledPayment } from '@/services/member/paymentHistory';
import type { PlanDetail } from '@/services/member/payments';
import { useViewBill } from '../history/useViewBill';
import type { layouts } from '../screens';
import { useReport } from '../useReport';

/** The actions for the buttons of a premium. */
export function usePremiumActions(plan: PlanDetail) {
  const texts = useTexts('payments');
  const { navigate } = useModule<typeof layouts.digital>();
  const report = useReport('PAYMENT_CENTER');
  const viewBill = useViewBill('PAYMENT_CENTER');
  const { contractId } = plan;
  /** Both buttons open the same form. When scheduling a payment, its date is still empty. */
  const openForm = (isForLater = false) =>
    navigate('makeaPayment', { contractId, source: 'makeaPayment', isForLater });
  return {
    /** If the bill is already scheduled, that payment is made today instead. */
    pay: (text: string, replaced?: ScheduledPayment) => {
      report('MAKE_PAYMENT', text);
      if (!replaced) return openForm();
      const { paymentScheduleId } = replaced;
      navigate('makeaPayment', {
        contractId,
        source: 'scheduleaPayment',
        paymentScheduleId,
        isForToday: true,
      });
    },
    schedule: () => {
      report('SCHEDULE_PAYMENT', texts.schedulePayment);
      openForm(true);
    },
    openPlanned: () => navigate('paymentCenter', { value: 'schedulePayments' }),
    viewBill: () => viewBill(plan),
    openSettings: () => {
      report('AUTOPAY_SETTINGS', texts.autopaySettings);
      navigate('paymentCenter', { value: 'paymentSettings' });
    },
  };
}
