import { useDispatch } from 'react-redux';
import { formatDate } from '@/format/formatDate';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import type { PaymentTransaction } from '@/services/member/paymentHistory';
import { buildMethodName } from '../rules/methods';
import type { layouts } from '../screens';
import { payment } from '../state';

/** Opens the confirmation of a past payment. */
export function useOpenPayment() {
  const texts = useTexts('payments');
  const dispatch = useDispatch();
  const { navigate } = useModule<typeof layouts.digital>();
  return (paid: PaymentTransaction) => {
    const { contractId, cipId, amountPaid = 0, paymentDate, confirmationNumber, invoiceId } = paid;
    const { billFromDt, billThruDt } = paid;
    dispatch(
      payment.actions.saveConfirmationData({
        selectedPlanDetails: null,
        // Of what an employer has paid, no card or account is known.
        paymentMethodDisplayName: buildMethodName(paid, texts, { appendExpirationDate: true }).trim(),
        email: null,
        amount: amountPaid,
        currentDate: formatDate(paymentDate, 'MM/dd/yyyy') ?? '',
        displayPlanName: paid.products?.[0]?.planNm,
        confirmationNumber,
        // Months that were paid in advance aren't on a bill yet.
        invoiceId: billFromDt ? undefined : invoiceId,
        billFromDt,
        billThruDt,
        status: paid.status,
      }),
    );
    navigate('paymentConfirmation', { source: 'paymentHistory', contractId, cipId });
  };
}
