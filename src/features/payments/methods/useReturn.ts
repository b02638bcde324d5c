/*
 * Decides where the member goes once a payment method has been added. A form that was waiting for
 * it gets its id and a success message along with the way back, whereas the settings lead to a
 * confirmation page.
 */
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import type { PaymentMethodRecord } from '@/services/member/payments';
import type { MethodSource } from '../records';
import { buildMethodName } from '../rules/methods';
import { replaceDynamicValues } from '../rules/texts';
import type { layouts } from '../screens';

interface CameFrom {
  contractId: string;
  source: MethodSource;
  paymentScheduleId?: string;
}

/**
 * Returns to the form that needs the new card or account and selects it. In the settings, opens a confirmation instead.
 */
export function useReturn(cameFrom: CameFrom) {
  const texts = useTexts('payments');
  const { pop, navigate } = useModule<typeof layouts.digital>();
  return (method: PaymentMethodRecord, expiration?: string) => {
    const name = buildMethodName(method, texts);
    if (cameFrom.source !== 'paymentSettings') {
      const notificationSuccess = replaceDynamicValues(texts.methodAdded, { method: name });
      // `cameFrom` goes back too, so the form still knows its contract and any scheduled payment
      // that is being changed.
      return pop({ ...cameFrom, chosenId: method.paymentMethodId, notificationSuccess });
    }
    // Removes the form first, so that leaving the confirmation doesn't lead back to it.
    pop();
    navigate('addPaymentConfirmation', { paymentMethodDisplayName: name, expiration });
  };
}
