import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { Columns } from '@/components/page/Columns';
import { PageState } from '@/components/page/PageState';
import { FooterLinks } from '../help/FooterLinks';
import { PastPayments } from '../history/PastPayments';
import { useUnsettled } from '../processing/useUnsettled';
import { payment } from '../state';
import { useBalance } from '../useBalance';
import { EditorsNotes } from './EditorsNotes';
import { PremiumCard } from './PremiumCard';

import { WhatToPay } from './WhatToPay';

const CONTENT = { contentPath: 'commercial/payment-center/payment-center-tab' };

/** What is owed for each plan. Says first whether the member has to do anything. */
export function PaymentMultiContract() {
  const { state, plans, retry } = useBalance();
  const unsettled = useUnsettled(plans);
  const dispatch = useDispatch();
  useEffect(() => {
    dispatch(payment.actions.actionPznContentRequest(CONTENT));
  }, [dispatch]);
  return (
    <>
      <PageState state={state} onRetry={retry}>
        <WhatToPay plans={plans} />
        <Columns>
          {plans.map(plan => (
            <PremiumCard
              key={plan.contractId}
              plan={plan}
              isUnsettled={unsettled.includes(plan.contractId)}
            />
          ))}
        </Columns>
      </PageState>
      <EditorsNotes />
      <PastPayments />
      <FooterLinks />
    </>
  );
}
