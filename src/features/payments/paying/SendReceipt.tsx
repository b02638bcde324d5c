import { useState } from 'react';
import { AppButton } from '@/components/buttons/AppButton';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import { EmailReceiptForm } from '../receipt/EmailReceiptForm';
import { TextReceiptForm } from '../receipt/TextReceiptForm';
import { isOlder, type OrderSource } from '../rules/order';
import type { layouts } from '../screens';

const FORMS = { email: EmailReceiptForm, text: TextReceiptForm };

/** Buttons for sending the receipt. Each opens a page or, on the older platform, a dialog. */
export function SendReceipt({ source }: { source?: OrderSource }) {
  const texts = useTexts('payments');
  const { navigate } = useModule<typeof layouts.digital>();
  const [open, setOpen] = useState<keyof typeof FORMS>();
  const [notice, setNotice] = useState<string>();
  const Form = open && FORMS[open];
  const choose = (by: keyof typeof FORMS) => () => {
    if (!isOlder(source)) return navigate('sendPaymentConfirmation', { by, source });
    setNotice(undefined);
    setOpen(by);
  };
  const close = () => setOpen(undefined);
  return (
    <>
      {notice ? <MessageBanner level="success">{notice}</MessageBanner> : null}
      <AppButton kind="link" title={texts.sendByEmail} onPress={choose('email')} />
      <AppButton kind="link" title={texts.sendByText} onPress={choose('text')} />
      {Form ? (
        <Form
          isPopover
          source={source}
          onCancel={close}
          onSent={told => {
            close();
            setNotice(told);
          }}
        />
      ) : null}
    </>
  );
}
