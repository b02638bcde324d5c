/*
 * Wraps the shared form for adding a payment method and continues in the way the older pages need.
 * It translates their parameters into a `source` for `AddPayment`, and `goOn` then takes the new
 * method: it replaces the existing one in edit mode, and otherwise its id goes back to the
 * previous page.
 */
import { useEffect } from 'react';
import { showAlert } from '@/components/feedback/showAlert';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import { sendEvent } from '@/services/analytics';
import type { PaymentMethodRecord, PlanDetail } from '@/services/member/payments';
import AddPayment from '../methods/AddPayment';
import { isOneTime } from '../rules/order';
import type { AddPaymentMethodProps } from './AddPaymentMethod';
import { useReplaceMethod } from './useReplaceMethod';

interface AddOlderMethodProps extends Pick<AddPaymentMethodProps, 'source' | 'origin' | 'editMode'> {
  plan: PlanDetail;
}

/** The form for adding a payment method is the same in both generations, but the older pages continue differently. */
export function AddOlderMethod({ plan, source, origin, editMode = false }: AddOlderMethodProps) {
  const texts = useTexts('payments');
  const { ok } = useTexts('general');
  const { pop } = useModule();
  const { replaceMethod, isSending } = useReplaceMethod(plan);
  const { contractId } = plan;
  useEffect(() => {
    sendEvent('Add bank account CX', 'on click of  Add bank account', 'Add bank account details');
  }, []);
  // An `origin` counts only if it is given and isn't 'customize'. With neither edit mode nor the
  // source 'schedule', a missing origin therefore means a single payment.
  const isForLater = editMode || source === 'schedule' || (origin !== undefined && origin !== 'customize');

  const goOn = (method: PaymentMethodRecord) => {
    const { paymentMethodId } = method;
    // From here `useReplaceMethod` takes over, and its `isSending` keeps the form inert meanwhile.
    if (editMode) return void replaceMethod(paymentMethodId);
    // The alert below can't be dismissed, so its button is the only way to get here after saving.
    const goBack = () => pop({ contractId, source, chosenId: paymentMethodId });
    // A method for single use hasn't been saved, so the message about an added account is skipped.
    if (isOneTime(method)) return goBack();
    showAlert({
      title: texts.payments,
      message: texts.accountAddedSuccessfully,
      buttons: [{ title: ok, onPress: goBack }],
      dismissable: false,
    });
  };
  return (
    <AddPayment
      contractId={contractId}
      source={isForLater ? 'paymentSettings' : 'makeaPayment'}
      older={{ isBusy: isSending, goOn }}
    />
  );
}
