import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { LinkRow } from '@/components/buttons/LinkRow';
import { RowCard } from '@/components/cards/Card';
import { AppHeader } from '@/components/page/AppHeader';
import { Screen } from '@/components/page/Screen';
import { whatToPay } from '@/member/payments/whatToPay';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import { BalanceState } from '../center/BalanceState';
import { WhatToPay } from '../center/WhatToPay';
import { TooMuchPlanned } from '../planned/TooMuchPlanned';
import { StillChecked } from '../processing/StillChecked';
import { useUnsettled } from '../processing/useUnsettled';
import type { layouts } from '../screens';
import { getScheduledPayments } from '../selectors';
import { payment, SchedulePaymentHistory } from '../state';
import { useBalance } from '../useBalance';
import { useCallPlan } from './useCallPlan';
import { useOpenContract } from './useOpenContract';
import { usePaymentPages } from './usePaymentPages';

/** The first of the older payment pages, with the amount due and links to the others. */
export default function Payments() {
  const texts = useTexts('payments');
  const dispatch = useDispatch();
  const { navigate } = useModule<typeof layouts.legacy>();
  const { state, plans, retry } = useBalance();
  const unsettled = useUnsettled(plans);
  const call = useCallPlan('payment scenario');
  useEffect(() => {
    dispatch(payment.actions.getCxPaymentContentRequest());
    dispatch(payment.actions.paymentsRequest());
    dispatch(SchedulePaymentHistory.actions.schedulePaymentHistoryRequest());
  }, [dispatch]);
  // With only one plan, the list of plans is skipped, unless somebody else pays for it, which the list explains.
  const [first, second] = plans;
  const only = first && !second && !first.billAssocCode ? first : null;
  const openContract = useOpenContract('payment');
  const pay = () => (only ? openContract(only, 0) : navigate('PaymentsMultiContract'));
  const isDue = whatToPay(plans, useSelector(getScheduledPayments)).kind === 'due';
  const pages = usePaymentPages(only);
  return (
    <>
      <AppHeader text={texts.payments} />
      <Screen>
        <BalanceState state={state} retry={retry}>
          <WhatToPay plans={plans} unsettled={unsettled} />
          <TooMuchPlanned plans={plans} />
          {unsettled.length ? <StillChecked /> : null}
          {only && unsettled.length ? null : (
            <AppButton
              kind={isDue ? 'main' : 'outlined'}
              title={isDue ? texts.payAPremium : texts.seePremium}
              onPress={pay}
            />
          )}
        </BalanceState>
        <RowCard>
          {pages.map(({ title, note, open }) => (
            <LinkRow key={title} title={title} note={note} onPress={open} />
          ))}
        </RowCard>
        <AppButton kind="link" title={texts.callUs} onPress={() => call(texts.billingSupportPhone)} />
      </Screen>
    </>
  );
}
