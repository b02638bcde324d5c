import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { isOwed } from '@/member/payments/whatToPay';
import { useTexts } from '@/member/texts';
import { useAnswer } from '@/module/useAnswer';
import { methodCalls } from '../calls/methodCalls';
import type { PaymentSource } from '../records';
import { getPaymentStop, getPlanDetail } from '../selectors';
import { payment, SchedulePaymentHistory } from '../state';
import { useAskForStops } from '../useAskForStops';
import { useBalance } from '../useBalance';
import { useSnapshot } from '../useSnapshot';
import { NothingToReview } from './NothingToReview';
import { PaymentForm } from './PaymentForm';

interface MakeaPaymentProps {
  contractId: string;
  source?: PaymentSource;
  /** The member still has to choose the date. */
  isForLater?: boolean;
  /** The scheduled payment is made today instead. */
  isForToday?: boolean;
  /** The scheduled payment that is being changed. */
  paymentScheduleId?: string;
  /** A payment method that was just added. */
  chosenId?: string;
  /** The message about the new method. */
  notificationSuccess?: string;
}

export default function MakeaPayment({ contractId, source = 'makeaPayment', ...rest }: MakeaPaymentProps) {
  const texts = useTexts('payments');
  const balance = useBalance();
  // The form and its values stay while the balance is loaded again.
  const plan = useSelector((root: object) => getPlanDetail(root, contractId));
  const methods = useAnswer(payment, methodCalls.paymentMethods, plan && { contractId });
  const snapshot = useSnapshot('makeAPaymentSnapshot');
  const stop = useSelector((root: object) => (plan ? getPaymentStop(root, plan) : null));
  useAskForStops();
  const dispatch = useDispatch();
  useEffect(() => {
    // The form asks for what is left of the bill besides these.
    dispatch(SchedulePaymentHistory.actions.schedulePaymentHistoryRequest());
  }, [dispatch]);
  // The member may return to this form after leaving while the payment was being made.
  if (plan && !rest.paymentScheduleId && (stop || !isOwed(plan)))
    return <NothingToReview page="makePayment" why={stop ? texts[stop] : undefined} />;
  if (!plan && balance.state === 'shown') return <NothingToReview page="makePayment" />;
  const first = plan ? methods : balance;
  if (plan && methods.state === 'shown' && snapshot !== undefined)
    return <PaymentForm plan={plan} source={source} snapshot={snapshot} {...rest} />;
  const state = first.state === 'shown' ? (plan ? 'loading' : 'empty') : first.state;
  return (
    <>
      <AppHeader text={texts.makePayment} hideMenu />
      <Screen>
        <PageState state={state} onRetry={first.retry} />
      </Screen>
    </>
  );
}
