import type { FormCheck } from '@/components/form/checkForm';
import { isAutomatic } from '@/member/whatToPay';
import type { PlanDetail } from '@/services/member/payments';
import type { PaymentsTexts } from '@/texts/payments';
import { payment } from '../state';
import { isValidEmail } from './paymentForm';

export interface AutopayForm {
  email: string;
  methodId: string | null;
  hasConsented: boolean;
}

/** A method that is gone from the list may go on paying. */
export const autopayChecks = (texts: PaymentsTexts, isOn: boolean): FormCheck<AutopayForm>[] => [
  { fails: ({ email }) => !email.trim(), message: texts.fieldRequiredMessage, fields: ['email'] },
  { fails: ({ email }) => !isValidEmail(email), message: texts.invalidEmail, fields: ['email'] },
  { fails: ({ methodId }) => !methodId && !isOn, message: texts.methodRequired, fields: ['methodId'] },
  { fails: ({ hasConsented }) => !hasConsented, message: texts.consentRequired, fields: ['hasConsented'] },
];

/** Turns autopay on, or changes how it pays. A method that is gone from the list stays the one that pays. */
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
