import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { useChange } from '@/components/form/useChange';
import { Inert } from '@/components/page/Inert';
import { PageState } from '@/components/page/PageState';
import { AppText } from '@/components/text/AppText';
import { isAutomatic } from '@/member/payments/whatToPay';
import { useTexts } from '@/member/texts';
import { sendEvent } from '@/services/analytics';
import type { PlanDetail } from '@/services/member/payments';
import { AutopayCard } from '../autopay/AutopayCard';
import { buildPlanNameTitle } from '../rules/confirmation';
import { payment } from '../state';
import { OfPlan } from './OfPlan';
import type { PlanPlace } from './usePlanAt';

interface AutopayProps {
  plan: PlanDetail;
  /** Whether autopay now uses the card or account that was just added. */
  updateAPOSuccess?: boolean;
}

function Autopay({ plan, updateAPOSuccess }: AutopayProps) {
  const { serviceNotAvailable, autopayChanged, autopayEnded } = useTexts('payments');
  const { notChanged } = useTexts('general');
  const dispatch = useDispatch();
  const changing = useChange();
  const { contractId, accountConfigId } = plan;
  const refused = isAutomatic(plan) ? notChanged : autopayEnded;
  const { getApoData, getApoError } = useSelector(payment.read);
  const ask = () => {
    dispatch(payment.actions.getApoRequest({ contractId, accountConfigId }));
    dispatch(payment.actions.paymentMethodsRequest({ accountConfigId }));
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs only when the page opens
  useEffect(() => {
    sendEvent('Auto Pay CX', 'On Click of Auto Pay', 'show auto pay details');
    dispatch(payment.actions.clearAll());
    dispatch(payment.actions.autoPayMethod(null));
    ask();
  }, []);
  return (
    <>
      <AppText variant="heading">{buildPlanNameTitle(plan)}</AppText>
      {updateAPOSuccess === undefined || changing.isSending ? null : (
        <MessageBanner level={updateAPOSuccess ? 'success' : 'error'}>
          {updateAPOSuccess ? autopayChanged : refused}
        </MessageBanner>
      )}
      {changing.problem ? <MessageBanner level="error">{changing.problem}</MessageBanner> : null}
      {getApoError ? <MessageBanner level="error">{serviceNotAvailable}</MessageBanner> : null}
      <PageState state={getApoError ? 'failed' : getApoData ? 'shown' : 'loading'} onRetry={ask}>
        <Inert isInert={changing.isSending}>
          <AutopayCard plan={plan} changing={changing} />
        </Inert>
      </PageState>
    </>
  );
}

/** The autopay settings of one plan. */
export default function AutoPayCX({ updateAPOSuccess, ...place }: PlanPlace & Omit<AutopayProps, 'plan'>) {
  const { autopay } = useTexts('payments');
  return (
    <OfPlan title={autopay} place={place}>
      {plan => <Autopay plan={plan} updateAPOSuccess={updateAPOSuccess} />}
    </OfPlan>
  );
}
