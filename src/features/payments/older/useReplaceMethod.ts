import { useChange } from '@/components/form/useChange';
import { useModule } from '@/navigation/useModule';
import type { PlanDetail } from '@/services/member/payments';
import { autopayRequest } from '../autopay/autopayRequest';
import type { layouts } from '../screens';
import { getPlanDetail } from '../selectors';
import { payment } from '../state';

/** Has autopay go on with another card or account, and shows how it stands then. */
export function useReplaceMethod(plan: PlanDetail) {
  const { returnTo } = useModule<typeof layouts.legacy>();
  const { change, isSending } = useChange();
  const { contractId, scheduledAPO, receiptEmailAddress } = plan;

  const replaceMethod = async (methodId: string) => {
    const email = scheduledAPO?.receiptEmailAddress || receiptEmailAddress || '';
    const updateAPOSuccess = await change({
      request: autopayRequest(plan, { methodId, email }),
      look: payment.actions.accountBalanceRequest({}),
      isDone: root => getPlanDetail(root, contractId)?.scheduledAPO?.paymentMethodId === methodId,
    });
    if (updateAPOSuccess !== undefined) returnTo('AutoPayCX', { contractId, updateAPOSuccess });
  };
  return { replaceMethod, isSending };
}
