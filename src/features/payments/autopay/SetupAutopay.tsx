/*
 * Gathers what the autopay form needs before it appears: the plan from the store, the payment
 * methods from the back end, and a snapshot. Until then it shows the loading or error state under
 * the same header.
 */
import { useSelector } from 'react-redux';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { useTexts } from '@/member/texts';
import { useAnswer } from '@/module/useAnswer';
import { methodCalls } from '../calls/methodCalls';
import { getPlanDetail } from '../selectors';
import { payment } from '../state';
import { useSnapshot } from '../useSnapshot';
import { AutopayForm } from './AutopayForm';

interface SetupAutopayProps {
  contractId: string;
  /** A payment method that has just been added. */
  chosenId?: string;
  /** The message about the new method. */
  notificationSuccess?: string;
}

export default function SetupAutopay({ contractId, ...added }: SetupAutopayProps) {
  const texts = useTexts('payments');
  const plan = useSelector((root: object) => getPlanDetail(root, contractId));
  // The request carries the contract only once the plan is in the store. Until then it is
  // undefined.
  const { state, retry } = useAnswer(payment, methodCalls.paymentMethods, plan && { contractId });
  const snapshot = useSnapshot('setupAutoPaySnapshot');
  // Only undefined counts as a snapshot that isn't there yet, so null would let the form open.
  if (plan && state === 'shown' && snapshot !== undefined)
    return <AutopayForm plan={plan} snapshot={snapshot} {...added} />;
  // If the methods have arrived but the plan or snapshot hasn't, "shown" becomes "loading", since
  // there is no form to show yet.
  return (
    <>
      <AppHeader text={texts.autopay} hideMenu />
      <Screen>
        <PageState state={state === 'shown' ? 'loading' : state} onRetry={retry} />
      </Screen>
    </>
  );
}
