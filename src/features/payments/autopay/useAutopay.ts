import { useState } from 'react';
import { useStore } from 'react-redux';
import { useChange } from '@/components/form/useChange';
import { isAutomatic } from '@/member/payments/whatToPay';
import { useTexts } from '@/member/texts';
import type { PlanDetail } from '@/services/member/payments';
import type { AutopayForm } from '../rules/autopay';
import { getPlanDetail } from '../selectors';
import { payment } from '../state';
import { autopayRequest } from './autopayRequest';

/** Turns on autopay, or changes how it pays. */
export function useAutopay(plan: PlanDetail) {
  const { dispatch, getState } = useStore<object>();
  const { autopayEnded } = useTexts('payments');
  const { change, problem, ...rest } = useChange();
  const [hasEnded, setEnded] = useState(false);
  const save = async (form: AutopayForm) => {
    const request = autopayRequest(plan, form);
    const isSaved = await change({
      request,
      look: payment.actions.accountBalanceRequest({}),
      isDone: root => {
        const now = getPlanDetail(root, plan.contractId);
        const { paymentMethodId, receiptEmailAddress } = now?.scheduledAPO ?? {};
        return (
          now !== undefined &&
          isAutomatic(now) &&
          paymentMethodId === request.payload.paymentMethodId &&
          receiptEmailAddress === request.payload.email
        );
      },
    });
    const now = getPlanDetail(getState(), plan.contractId);
    setEnded(isSaved === false && isAutomatic(plan) && now !== undefined && !isAutomatic(now));
    // The card or account may have been removed since the page opened, so the list is loaded again.
    if (!isSaved && isSaved !== undefined) dispatch(payment.actions.paymentMethodsRequest({}));
    return isSaved;
  };
  return { ...rest, problem: problem && hasEnded ? autopayEnded : problem, save };
}
