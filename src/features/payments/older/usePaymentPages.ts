import { useSelector } from 'react-redux';
import { getIsRenewalOpen } from '@/features/prebill/state';
import { useTexts } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';
import { useModule } from '@/navigation/useModule';
import type { PlanDetail } from '@/services/member/payments';
import type { layouts } from '../screens';
import { useOpenContract } from './useOpenContract';

interface PaymentPage {
  title: string;
  note?: string;
  open: () => void;
}

/** Other payment pages on the older platform. With only one plan, members don't need to choose it. */
export function usePaymentPages(onlyPlan: PlanDetail | null): PaymentPage[] {
  const texts = useTexts('payments');
  const { navigate } = useModule<typeof layouts.legacy>();
  const openForAutopay = useOpenContract('autopay');
  const isRenewalOpen = useSelector(getIsRenewalOpen);
  const renewal = {
    title: texts.keepYourPlan,
    note: texts.keepYourPlanNote,
    open: () => NavigationService.navigate('prebill'),
  };
  return [
    {
      title: texts.autopay,
      note: texts.autopayNoteShort,
      open: () =>
        onlyPlan ? openForAutopay(onlyPlan, 0) : navigate('PaymentsMultiContract', { isFor: 'autopay' }),
    },
    { title: texts.payInAdvance, note: texts.payInAdvanceNote, open: () => navigate('PayInAdvance') },
    { title: texts.schedulePaymentTab, open: () => navigate('SchedulePayments') },
    { title: texts.PaymentSettingsTab, open: () => navigate('PaymentsSettingsCX') },
    { title: texts.PaymentHistoryTab, open: () => navigate('InvoiceHistoryCX') },
    ...(isRenewalOpen ? [renewal] : []),
    { title: texts.otherWaysToPay, open: () => navigate('OtherWaystoPay') },
  ];
}
