import { useDispatch } from 'react-redux';
import { useForm } from '@/components/form/useForm';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { isValidEmail } from '../rules/paymentForm';
import { emailReceipts } from '../rules/receipts';
import { payment } from '../state';
import { ReceiptForm } from './ReceiptForm';
import { useReceipt } from './useReceipt';

const { sendEmailRequest, changeConfirmationEmail } = payment.actions;

export function EmailReceiptForm() {
  const texts = useTexts('payments');
  const dispatch = useDispatch();
  const { paid, payments, problem, send } = useReceipt(sendEmailRequest, texts.emailSentNotification);
  const { values, field, check } = useForm({ email: paid?.email ?? '' });

  const submit = async () => {
    const fails = () => !isValidEmail(values.email);
    if (!check([{ fails, message: texts.invalidEmail, fields: ['email'] }])) return;
    dispatch(changeConfirmationEmail(values.email.trim()));
    await send(emailReceipts(payments, values.email));
  };
  return (
    <ReceiptForm
      title={texts.emailReceiptTitle}
      note={<AppText>{texts.emailReceiptNote}</AppText>}
      input={{
        label: texts.emailAddress,
        placeholder: 'name@example.com',
        keyboardType: 'email-address',
        autoComplete: 'email',
        ...field('email'),
      }}
      problem={problem}
      sendLabel={texts.sendEmailLabel}
      cancelLabel={texts.cancelEmailLabel}
      onSend={submit}
    />
  );
}
