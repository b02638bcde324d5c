import { useSelector, useStore } from 'react-redux';
import { useForm } from '@/components/form/useForm';
import { useTexts } from '@/member/texts';
import { DynamicText } from '../DynamicText';
import { masks } from '../rules/masks';
import { isValidPhone } from '../rules/paymentForm';
import { oneTimeConsent, textReceipts } from '../rules/receipts';
import { payment } from '../state';
import { ReceiptForm } from './ReceiptForm';
import { useReceipt } from './useReceipt';

const { sendSmsRequest, changeConfirmationPhone, actionOneTimeConsentRequest } = payment.actions;

/** Whoever asks for a text message agrees to this one. */
export function TextReceiptForm() {
  const texts = useTexts('payments');
  const { dispatch, getState } = useStore<object>();
  const typed = useSelector((root: object) => payment.read(root).confirmationPhone);
  const { payments, problem, send } = useReceipt(sendSmsRequest, texts.textSentNotification);
  const { values, field, change, check } = useForm({ phone: typed ?? '' });

  const submit = async () => {
    const fails = () => !isValidPhone(values.phone);
    if (!check([{ fails, message: texts.invalidContact, fields: ['phone'] }])) return;
    dispatch(changeConfirmationPhone(values.phone));
    const sending = send(textReceipts(payments, values.phone));
    const { cipId } = payment.read(getState()).accountBalance ?? {};
    dispatch(actionOneTimeConsentRequest(oneTimeConsent(payments, values.phone, cipId)));
    await sending;
  };
  return (
    <ReceiptForm
      title={texts.textReceiptTitle}
      note={<DynamicText>{texts.textReceiptNote}</DynamicText>}
      input={{
        label: texts.mobileNumber,
        placeholder: '(000) 000-0000',
        keyboardType: 'number-pad',
        autoComplete: 'tel',
        maxLength: 14,
        ...field('phone'),
        onChangeText: text => change({ phone: masks.phone(text) }),
      }}
      problem={problem}
      sendLabel={texts.sendTextLabel}
      cancelLabel={texts.cancelTextLabel}
      onSend={submit}
    />
  );
}
