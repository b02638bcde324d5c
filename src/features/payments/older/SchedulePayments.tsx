import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { AppHeader } from '@/components/page/AppHeader';
import { Screen } from '@/components/page/Screen';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import { sendEvent } from '@/services/analytics';
import { SchedulePayment } from '../planned/SchedulePayment';
import type { layouts } from '../screens';
import { SchedulePaymentHistory } from '../state';

const OPENED = [
  'Scheduled payments CX',
  'on click of  Scheduled payments',
  'Scheduled payments details',
] as const;

/** The scheduled payments for all plans. */
export default function SchedulePayments() {
  const texts = useTexts('payments');
  const dispatch = useDispatch();
  const { navigate } = useModule<typeof layouts.legacy>();
  useEffect(() => {
    const [name, action, label] = OPENED;
    sendEvent(name, action, label);
    dispatch(SchedulePaymentHistory.actions.changeSortBy({ type: null, order: null }));
    dispatch(SchedulePaymentHistory.actions.schedulePaymentHistoryRequest());
  }, [dispatch]);
  return (
    <>
      <AppHeader text={texts.payments} hideMenu />
      <Screen>
        <SchedulePayment openHistory={() => navigate('InvoiceHistoryCX')} />
      </Screen>
    </>
  );
}
