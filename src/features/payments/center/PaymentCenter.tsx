import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import type { layouts } from '../screens';
import { payment, SchedulePaymentHistory } from '../state';
import { useBalance } from '../useBalance';
import { PastPayments } from './PastPayments';
import { PlannedPayments } from './PlannedPayments';
import { PremiumCard } from './PremiumCard';
import { WhatToPay } from './WhatToPay';

/** Says first whether the member has to do anything. */
export default function PaymentCenter() {
  const texts = useTexts('payments');
  const { state, plans, retry } = useBalance();
  const { navigate } = useModule<typeof layouts.digital>();
  const dispatch = useDispatch();
  useEffect(() => {
    // The form warns where a payment is planned already.
    dispatch(SchedulePaymentHistory.actions.schedulePaymentHistoryRequest());
  }, [dispatch]);
  const isPaying = useSelector((root: object) => payment.read(root).running !== null);
  return (
    <>
      <AppHeader text={texts.center} />
      <Screen>
        <PageState state={state} onRetry={retry}>
          <WhatToPay plans={plans} />
          {plans.map(plan => (
            <PremiumCard key={plan.contractId} plan={plan} isPaying={isPaying} />
          ))}
        </PageState>
        <PlannedPayments />
        <PastPayments most={3} />
        <AppButton kind="link" title={texts.seeAllPayments} onPress={() => navigate('paymentHistory')} />
      </Screen>
    </>
  );
}
