import { useModule } from '@/navigation/useModule';
import type { OrderSource } from '../rules/order';
import { EmailReceiptForm } from './EmailReceiptForm';
import { TextReceiptForm } from './TextReceiptForm';

interface SendPaymentConfirmationProps {
  by?: 'email' | 'text';
  source?: OrderSource;
}

/** Sends a receipt for the latest payment. */
export default function SendPaymentConfirmation({ by, source }: SendPaymentConfirmationProps) {
  const { pop } = useModule();
  const Form = by === 'text' ? TextReceiptForm : EmailReceiptForm;
  return (
    <Form source={source} onSent={notification => pop({ source, notification })} onCancel={() => pop()} />
  );
}
