import type { FormCheck } from '@/components/form/checkForm';
import type { PaymentsTexts } from '@/texts/payments';
import { isValidEmail } from './paymentForm';

export interface AutopayForm {
  email: string;
  methodId: string | null;
  hasConsented: boolean;
}

/** If a payment method has been removed from the list, it may still continue to pay. */
export const autopayChecks = (texts: PaymentsTexts, isOn: boolean): FormCheck<AutopayForm>[] => [
  { fails: ({ email }) => !email.trim(), message: texts.fieldRequiredMessage, fields: ['email'] },
  { fails: ({ email }) => !isValidEmail(email), message: texts.invalidEmail, fields: ['email'] },
  { fails: ({ methodId }) => !methodId && !isOn, message: texts.methodRequired, fields: ['methodId'] },
  { fails: ({ hasConsented }) => !hasConsented, message: texts.consentRequired, fields: ['hasConsented'] },
];
