import { useState } from 'react';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { isValidEmail } from '../rules/paymentForm';
import { emailReceipts } from '../rules/receiptLetters';
import { payment } from '../state';
import { ReceiptForm, type ReceiptProps } from './ReceiptForm';
import { useHeldContact } from './useHeldContact';
import { useReceipt } from './useReceipt';

export function EmailReceiptForm({ source, onSent, ...opened }: ReceiptProps) {
  const texts = useTexts('payments');
  const { paid, payments, problem, send } = useReceipt(payment.actions.sendEmailRequest, () =>
    onSent(texts.emailSentNotification),
  );
  const [held, hold] = useHeldContact('email', source);
  const [error, setError] = useState<string>();
  const email = held ?? paid?.email ?? '';

  const change = (address: string) => {
    setError(address ? undefined : texts.fieldRequiredMessage);
    hold(address);
  };
  const submit = async () => {
    if (!isValidEmail(email)) return setError(texts.invalidEmail);
    await send(emailReceipts(payments, email, source));
  };
  return (
    <ReceiptForm
      {...opened}
      title={texts.emailReceiptTitle}
      note={<AppText>{texts.emailReceiptNote}</AppText>}
      input={{
        kind: 'email',
        label: texts.emailAddress,
        value: email,
        error,
        onChangeText: change,
      }}
      problem={problem}
      sendLabel={texts.sendEmailLabel}
      cancelLabel={texts.cancelEmailLabel}
      onSend={submit}
    />
  );
}
