import { showAlert } from '@/components/feedback/showAlert';
import { useChange } from '@/components/form/useChange';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import type { PlanDetail } from '@/services/member/payments';
import { autopayRequest } from '../autopay/autopayRequest';
import type { layouts } from '../screens';
import { getPlanDetail } from '../selectors';
import { payment } from '../state';

/** Switches autopay to another card or account, and shows the result. */
export function useReplaceMethod(plan: PlanDetail) {
  const { returnTo } = useModule<typeof layouts.legacy>();
  const { changeNotKnown } = useTexts('general');
  const { change, isSending, mayLeave } = useChange();
  const { contractId, scheduledAPO, receiptEmailAddress } = plan;

  const replaceMethod = async (methodId: string) => {
    const email = scheduledAPO?.receiptEmailAddress || receiptEmailAddress || '';
    const isChanged = await change({
      request: autopayRequest(plan, { methodId, email }),
      look: payment.actions.accountBalanceRequest({}),
      isDone: root => getPlanDetail(root, contractId)?.scheduledAPO?.paymentMethodId === methodId,
    });
    if (isChanged === undefined) return;
    // The page that opens shows how autopay pays, but that may be out of date.
    if (isChanged === null) showAlert({ message: changeNotKnown });
    mayLeave();
    returnTo('AutoPayCX', { contractId, updateAPOSuccess: isChanged ?? undefined });
  };
  return { replaceMethod, isSending };
}
