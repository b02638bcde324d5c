import { EmailReceiptForm } from './EmailReceiptForm';
import { TextReceiptForm } from './TextReceiptForm';

/** Sends the receipt of the payment that was just made. */
export default function SendPaymentConfirmation({ by = 'email' }: { by?: 'email' | 'text' }) {
  return by === 'text' ? <TextReceiptForm /> : <EmailReceiptForm />;
}
