import { useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { openWebPage } from '@/components/outside/openWebPage';
import { BoldText } from '@/components/text/BoldText';
import { myAccount } from '@/member/account';
import { getMyPlanSmsDropDown, plainNumber } from '@/member/account/contacts';
import { useTexts } from '@/member/texts';
import { useAnswer } from '@/module/useAnswer';
import { isValidPhone } from '../rules/paymentForm';
import { oneTimeConsent, textReceipts } from '../rules/receiptLetters';
import { payment } from '../state';
import { ReceiptForm, type ReceiptProps } from './ReceiptForm';
import { useHeldContact } from './useHeldContact';
import { useReceipt } from './useReceipt';

const { sendSmsRequest, actionOneTimeConsentRequest } = payment.actions;

/** By asking for a text message, the member consents to receiving this one. */
export function TextReceiptForm({ source, onSent, ...opened }: ReceiptProps) {
  const texts = useTexts('payments');
  const { dispatch, getState } = useStore<object>();
  const { payments, problem, send } = useReceipt(
    sendSmsRequest,
    () => onSent(texts.textSentNotification),
    texts.textNotSent,
  );
  useAnswer(myAccount, myAccount.calls.getPhone, {}, { takesHeld: true });
  const onFile = useSelector(getMyPlanSmsDropDown)[0]?.label;
  const [held, hold] = useHeldContact('phone', source);
  const [error, setError] = useState<string>();
  const phone = held ?? plainNumber(onFile);

  const change = (number: string) => {
    setError(number ? undefined : texts.fieldRequiredMessage);
    hold(number);
  };
  const submit = async () => {
    if (!isValidPhone(phone)) return setError(texts.invalidContact);
    const sending = send(textReceipts(payments, phone, source));
    const { cipId } = payment.read(getState()).accountBalance ?? {};
    dispatch(actionOneTimeConsentRequest(oneTimeConsent(payments, phone, cipId)));
    await sending;
  };
  return (
    <ReceiptForm
      {...opened}
      title={texts.textReceiptTitle}
      note={
        <BoldText variant="body" onLink={openWebPage}>
          {texts.textReceiptNote}
        </BoldText>
      }
      input={{
        kind: 'phone',
        label: texts.mobileNumber,
        placeholder: '(000) 000-0000',
        value: phone,
        error,
        onChangeText: change,
      }}
      problem={problem}
      sendLabel={texts.sendTextLabel}
      cancelLabel={texts.cancelTextLabel}
      onSend={submit}
    />
  );
}
