/*
 * Shows the section of scheduled payments, with a link to the payment history in its heading.
 * `useSchedules` supplies the list and its loading state, `useBalance` the plans that the rows are
 * matched with. `PageState` gets the state, the text for having nothing planned and the retry.
 */
import { View } from 'react-native';
import { SectionHeading } from '@/components/cards/SectionHeading';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { useChange } from '@/components/form/useChange';
import { PageState } from '@/components/page/PageState';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import { useSchedules } from '../laterPayments';
import type { layouts } from '../screens';
import { useBalance } from '../useBalance';
import { useReport } from '../useReport';
import { PlannedRows } from './PlannedRows';

/** The payments that will be made later, either scheduled by the member or by autopay. */
export function SchedulePayment({ openHistory }: { openHistory?: () => void }) {
  const texts = useTexts('payments');
  const { navigate } = useModule<typeof layouts.digital>();
  const report = useReport('PAYMENT_SCHEDULED_PAYMENTS');
  const { state, schedules, retry } = useSchedules();
  const { plans } = useBalance();
  // Created here, above the rows, so that a problem with a change made in a row appears in the
  // banner over the list.
  const changing = useChange();
  const seeHistory = () => {
    report('VIEW_PAYMENT_HISTORY', texts.PaymentHistoryTab);
    // A parent that can show the history itself passes `openHistory`. Otherwise the link navigates
    // to the payment center with the history selected.
    if (openHistory) openHistory();
    else navigate('paymentCenter', { value: 'paymentHistory' });
  };
  return (
    <View style={{ gap: 10 }}>
      <SectionHeading
        title={texts.schedulePaymentTab}
        link={{ title: texts.PaymentHistoryTab, onPress: seeHistory }}
      />
      {changing.problem ? <MessageBanner level="error">{changing.problem}</MessageBanner> : null}
      <PageState state={state} message={texts.noPlanned} onRetry={retry}>
        <PlannedRows schedules={schedules} plans={plans} changing={changing} />
      </PageState>
    </View>
  );
}
