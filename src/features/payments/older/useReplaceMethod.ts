import { useStore } from 'react-redux';
import { showAlert } from '@/components/feedback/showAlert';
import { useChange } from '@/components/form/useChange';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import type { PlanDetail } from '@/services/member/payments';
import { ask } from '@/slices/flowMiddleware';
import { autopayRequest } from '../autopay/autopayRequest';
import type { layouts } from '../screens';
import { getPlanDetail } from '../selectors';
import { payment } from '../state';

/** Switches autopay to another card or account, and shows the result. */
export function useReplaceMethod(plan: PlanDetail) {
  const { returnTo } = useModule<typeof layouts.legacy>();
  const { changeNotKnown } = useTexts('general');
  const store = useStore<object>();
  const { change, isSending, mayLeave } = useChange();
  const { contractId, scheduledAPO, receiptEmailAddress } = plan;

  const replaceMethod = async (methodId: string) => {
    const email = scheduledAPO?.receiptEmailAddress || receiptEmailAddress || '';
    const look = payment.actions.accountBalanceRequest({});
    const isDone = (root: object) =>
      getPlanDetail(root, contractId)?.scheduledAPO?.paymentMethodId === methodId;
    const isChanged = await change({ request: autopayRequest(plan, { methodId, email }), look, isDone });
    if (isChanged === undefined) return;
    // Checks the plan's data before reporting a failure.
    const looked = isChanged ? 'succeeded' : (await ask(store, look)).ended;
    if (looked === 'void') return;
    const isKnown = looked === 'succeeded';
    const updateAPOSuccess = isKnown ? isChanged || isDone(store.getState()) : undefined;
    // The page that opens may not know the outcome either, so the member is told here.
    if (!isKnown) showAlert({ message: changeNotKnown });
    mayLeave();
    returnTo('AutoPayCX', { contractId, updateAPOSuccess });
  };
  return { replaceMethod, isSending };
}
