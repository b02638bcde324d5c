import { isAutomatic } from '@/member/payments/whatToPay';
import type { PlanDetail } from '@/services/member/payments';
import type { AutopayForm } from '../rules/autopay';
import { payment } from '../state';

/**
 * The request that turns on autopay or changes how it pays. If a payment method is no longer in the list, it still
 * continues to pay.
 */
export function autopayRequest(plan: PlanDetail, { email, methodId }: Omit<AutopayForm, 'hasConsented'>) {
  const { contractId, accountConfigId, publishableKey = '', scheduledAPO } = plan;
  const request = {
    contractId,
    accountConfigId,
    publishableKey,
    paymentMethodId: methodId ?? scheduledAPO?.paymentMethodId,
    email: email.trim(),
  };
  return isAutomatic(plan)
    ? payment.actions.updateApoRequest({ ...request, scheduleId: scheduledAPO?.paymentScheduleId ?? '' })
    : payment.actions.saveApoRequest(request);
}
