import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { LinkRow } from '@/components/buttons/LinkRow';
import { RowCard } from '@/components/cards/Card';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { formatMoney } from '@/format/money';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import { replaceDynamicValues } from '../rules/texts';
import type { layouts } from '../screens';
import { getScheduledPayments } from '../selectors';
import { payment, SchedulePaymentHistory } from '../state';
import { useBalance } from '../useBalance';

/** The sections of the payment center as a list. */
export default function DigitalPayments() {
  const texts = useTexts('payments');
  const dispatch = useDispatch();
  const { navigate } = useModule<typeof layouts.digital>();
  const { fetching, error, accountBalance } = useSelector(payment.read);
  const balance = useBalance();
  const planned = useSelector(getScheduledPayments)?.length;
  const load = () => {
    dispatch(payment.actions.paymentsRequest());
    dispatch(payment.actions.getCxPaymentContentRequest());
    dispatch(SchedulePaymentHistory.actions.schedulePaymentHistoryRequest());
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: loads only when the page opens
  useEffect(load, []);

  const amount = formatMoney(accountBalance?.totalBalanceAmtDue);
  const entries = [
    // No amount is shown until the plan has sent it.
    {
      title: texts.paymentCenterTab,
      subitle: amount && replaceDynamicValues(texts.totalDue, { amount }),
    },
    {
      title: texts.schedulePaymentTab,
      subitle: planned === undefined ? '' : replaceDynamicValues(texts.plannedThisMonth, { count: planned }),
    },
    { title: texts.PaymentHistoryTab, subitle: texts.historyNote },
    { title: texts.PaymentSettingsTab, subitle: texts.settingsNote },
    { title: texts.helpAndFAQsTab, subitle: texts.helpNote },
  ];
  return (
    <>
      <AppHeader text={texts.center} />
      <Screen>
        <PageState
          state={fetching ? 'loading' : error ? 'failed' : balance.state}
          onRetry={() => {
            load();
            balance.retry();
          }}
        >
          <RowCard>
            {entries.map(entry => (
              <LinkRow
                key={entry.title}
                bold
                title={entry.title}
                note={entry.subitle}
                onPress={() => navigate('paymentCenter', { previousPage: entry })}
              />
            ))}
          </RowCard>
        </PageState>
      </Screen>
    </>
  );
}
