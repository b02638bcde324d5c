import { useEffect, useEffectEvent, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { showAlert } from '@/components/feedback/showAlert';
import { useTexts } from '@/member/texts';
import { useKeptState, useModule } from '@/navigation/useModule';
import type { PlanDetail } from '@/services/member/payments';
import { useJustAdded } from '../methods/useJustAdded';
import {
  type AheadChoice,
  type AheadChoices,
  hasNothingDue,
  linesAhead,
  paysForAll,
} from '../rules/payAhead';
import type { layouts } from '../screens';
import { getMethods } from '../selectors';
import { payment } from '../state';

const { changeAdvanceMethod, paymentMethodsRequest } = payment.actions;

interface Added {
  contractId?: string;
  chosenId?: string;
}

/**
 * The member's choices for each plan. They are kept while the member views the review, but cleared on the next visit.
 */
export function usePayAhead(plans: readonly PlanDetail[], { contractId = '', chosenId }: Added) {
  const texts = useTexts('payments');
  const { cancel, ok } = useTexts('general');
  const { dispatch, getState } = useStore<object>();
  const { navigate } = useModule<typeof layouts.legacy>();
  const [choices, keep] = useKeptState<AheadChoices>('choices', {});
  const [problem, setProblem] = useState<'noPlanOn' | 'planIncomplete'>();
  const { advMethod, tempToken } = useSelector(payment.read);
  const forAll = tempToken?.find(({ paymentMethodId }) => paymentMethodId === advMethod);

  const choose = (id: string, changed: AheadChoice) => {
    setProblem(undefined);
    keep({ ...choices, [id]: { ...choices[id], ...changed } });
  };
  const addedId = useJustAdded(chosenId);
  const begin = useEffectEvent(() => {
    if (addedId || !chosenId) dispatch(changeAdvanceMethod(paysForAll(addedId) ? addedId : null));
    if (addedId && !paysForAll(addedId)) choose(contractId, { methodId: addedId });
    dispatch(paymentMethodsRequest({ accountConfigId: plans[0]?.accountConfigId ?? '' }));
  });
  useEffect(() => begin(), []);

  const lines = linesAhead({
    plans,
    choices,
    forAll,
    methodsFor: id => getMethods(getState(), id),
    periodText: texts.monthsAhead,
  });
  const openReview = () =>
    navigate('PayInAdvanceReview', {
      source: 'advance',
      contractId: lines[0]?.plan.contractId,
      email: lines[0]?.plan.receiptEmailAddress,
      lines: lines.map(({ plan, ...line }) => ({ ...line, contractId: plan.contractId })),
    });
  const review = () => {
    if (!plans.some(plan => choices[plan.contractId]?.isOn)) return setProblem('noPlanOn');
    if (!lines.length) return setProblem('planIncomplete');
    setProblem(undefined);
    if (!hasNothingDue(lines)) return openReview();
    showAlert({
      title: texts.errorNote,
      message: texts.noDueMessage,
      buttons: [
        { title: cancel, cancels: true },
        { title: ok, onPress: openReview },
      ],
      dismissable: false,
    });
  };
  const chooseForEach = () => void dispatch(changeAdvanceMethod(null));
  return { choices, choose, lines, forAll, chooseForEach, problem, review };
}
