import { type ComponentProps, useEffect, useEffectEvent, useState } from 'react';
import { useStore } from 'react-redux';
import { isOwed } from '@/member/payments/whatToPay';
import { payment } from '../state';
import Payments from './Payments';
import { PlanFirst } from './PlanFirst';
import { QuickPay } from './QuickPay';
import { type PlanPlace, planAt } from './usePlanAt';

interface PaymentsQuickPayProps extends PlanPlace {
  /** A card or account that was just added. */
  chosenId?: string;
}

/** If nothing is due, the first payment page says so. This also applies after a payment has been made here. */
function QuickPayIfDue(props: ComponentProps<typeof QuickPay>) {
  const [isDue] = useState(() => isOwed(props.plan));
  return isDue ? <QuickPay {...props} /> : <Payments />;
}

/**
 * The home already knows where the plan's payment methods are stored, so they are loaded together with the balance, not
 * after it.
 */
function useMethodsAhead(place: PlanPlace) {
  const { dispatch, getState } = useStore<object>();
  const ask = useEffectEvent(() => {
    const { accountBalance, paymentMethodsFetching } = payment.read(getState());
    const plan = planAt(accountBalance?.planDetails ?? [], place);
    const { accountConfigId = '' } = plan ?? {};
    if (plan && !paymentMethodsFetching) dispatch(payment.actions.paymentMethodsRequest({ accountConfigId }));
  });
  useEffect(() => ask(), []);
}

/** Pays the whole amount due for one plan, today. */
export default function PaymentsQuickPay({ chosenId, ...place }: PaymentsQuickPayProps) {
  useMethodsAhead(place);
  return <PlanFirst place={place}>{plan => <QuickPayIfDue plan={plan} chosenId={chosenId} />}</PlanFirst>;
}
