import { useModule } from '@/navigation/useModule';
import type { OrderSource } from '../rules/order';
import { EmailReceiptForm } from './EmailReceiptForm';
import { TextReceiptForm } from './TextReceiptForm';

interface SendPaymentConfirmationProps {
  by?: 'email' | 'text';
  source?: OrderSource;
}

/** Sends the receipt of the payment that was just made. */
export default function SendPaymentConfirmation({ by, source }: SendPaymentConfirmationProps) {
  const { pop } = useModule();
  const Form = by === 'text' ? TextReceiptForm : EmailReceiptForm;
  return (
    <Form source={source} onSent={notification => pop({ source, notification })} onCancel={() => pop()} />
  );
}
