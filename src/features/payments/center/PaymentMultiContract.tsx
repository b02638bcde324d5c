import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { Columns } from '@/components/page/Columns';
import { FooterLinks } from '../help/FooterLinks';
import { PastPayments } from '../history/PastPayments';
import { TooMuchPlanned } from '../planned/TooMuchPlanned';
import { useUnsettled } from '../processing/useUnsettled';
import { payment } from '../state';
import { useBalance } from '../useBalance';
import { BalanceState } from './BalanceState';
import { EditorsNotes } from './EditorsNotes';
import { PremiumCard } from './PremiumCard';
import { WhatToPay } from './WhatToPay';

const CONTENT = { contentPath: 'commercial/payment-center/payment-center-tab' };

/** The amount due for each plan, with a summary of what the member has to do. */
export function PaymentMultiContract() {
  const { state, plans, retry } = useBalance();
  const unsettled = useUnsettled(plans);
  const dispatch = useDispatch();
  useEffect(() => {
    dispatch(payment.actions.actionPznContentRequest(CONTENT));
  }, [dispatch]);
  return (
    <>
      <BalanceState state={state} retry={retry}>
        <WhatToPay plans={plans} unsettled={unsettled} />
        <TooMuchPlanned plans={plans} />
        <Columns>
          {plans.map(plan => (
            <PremiumCard
              key={plan.contractId}
              plan={plan}
              isUnsettled={unsettled.includes(plan.contractId)}
            />
          ))}
        </Columns>
      </BalanceState>
      <PastPayments />
      <FooterLinks />
      {/* May load late, so it is below what members press. */}
      <EditorsNotes />
    </>
  );
}
