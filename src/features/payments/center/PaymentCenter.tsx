import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { DropDownButton } from '@/components/form/DropDownButton';
import { AppHeader } from '@/components/page/AppHeader';
import { Screen } from '@/components/page/Screen';
import { useTexts } from '@/member/texts';
import { useKeptState, useModule } from '@/navigation/useModule';
import { SchedulePaymentHistory } from '../state';
import { PAYMENT_VIEWS, type PaymentView } from './view';
import { VIEW_OF_SCREEN, VIEWS } from './views';

interface PaymentCenterProps {
  value?: PaymentView;
  /** The hub's entry that was pressed. Each entry is named after its view. */
  previousPage?: { title: string };
}

/** The payment center, with a picker for its views: what is due, scheduled payments, history, settings and help. */
export default function PaymentCenter({ value, previousPage }: PaymentCenterProps) {
  const texts = useTexts('payments');
  const { screen } = useModule();
  const dispatch = useDispatch();
  const chosen = PAYMENT_VIEWS.find(name => texts[VIEWS[name].title] === previousPage?.title);
  const [view, show] = useKeptState<PaymentView>(
    'view',
    value ?? chosen ?? VIEW_OF_SCREEN[screen] ?? 'paymentCenter',
  );
  useEffect(() => {
    dispatch(SchedulePaymentHistory.actions.schedulePaymentHistoryRequest());
  }, [dispatch]);
  const { Body } = VIEWS[view];
  return (
    <>
      <AppHeader text={texts.center} />
      <Screen>
        <DropDownButton
          title={texts.view}
          label={texts.viewsLabel}
          hint={texts.viewsHint}
          face="box"
          entries={PAYMENT_VIEWS.map(name => ({ value: name, label: texts[VIEWS[name].title] }))}
          selected={view}
          onSelect={entry => show(entry.value)}
        />
        <Body key={view} />
      </Screen>
    </>
  );
}
