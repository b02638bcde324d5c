/*
 * Offers a card form and a bank form, of which `kind` selects the one that is shown and submitted.
 * `useTokeniser` sends the details and supplies `problem` when that fails. `clear` empties both
 * forms after success, after cancelling and on a change of kind, so hidden fields don't keep
 * numbers.
 */
import { useState } from 'react';
import { ErrorMessage } from '@/components/form/ErrorMessage';
import { RadioButtons } from '@/components/form/RadioButtons';
import { AppText } from '@/components/text/AppText';
import { BankFields, CardFields, UnlessUnsettled } from '@/features/payments/parts';
import { useTexts } from '@/member/texts';
import type { TemplateProps } from '../Template';
import { DialogForm } from './DialogForm';
import { useDialogForm } from './useDialogForm';
import { CHECKING, NO_ACCOUNT, NO_CARD, SAVINGS, useTokeniser } from './useTokeniser';

/**
 * Asks for a card or bank account. The numbers are only sent to the payment processor, and the assistant gets a token.
 */
export default function PaymentMethod({ message, hasNext }: TemplateProps<'paymentMethod'>) {
  const texts = useTexts('payments');
  const { payWith, checking, savings, accountType } = useTexts('chatBot');
  const [kind, setKind] = useState<'card' | 'bank'>('card');
  // Kept apart from the values of `account`, so it has to be passed to `sendAccount` and reset
  // separately.
  const [bankType, setBankType] = useState(CHECKING);
  const card = useDialogForm(NO_CARD);
  const account = useDialogForm(NO_ACCOUNT);
  const { sendCard, sendAccount, problem, clearProblem } = useTokeniser(message.paymentElements?.stripeKey);

  const clear = () => {
    card.change(NO_CARD);
    account.change(NO_ACCOUNT);
    setBankType(CHECKING);
    clearProblem();
  };
  // Switching starts afresh: the details typed for the other kind and its error message are both
  // removed.
  const choose = (next: typeof kind) => {
    setKind(next);
    clear();
  };
  const submit = async () => {
    const isSent = await (kind === 'card' ? sendCard(card) : sendAccount(account, bankType));
    // After a failure the fields stay filled, so the member can correct them and submit again.
    if (isSent) clear();
    return isSent;
  };
  // `cancelMessage` is a fixed word, so the assistant receives "Cancel" in whichever language the
  // button is shown.
  const form = (
    <DialogForm hasNext={hasNext} onSubmit={submit} onCancel={clear} cancelMessage="Cancel">
      <RadioButtons
        title={payWith}
        columns={2}
        options={[
          { value: 'card', label: texts.card },
          { value: 'bank', label: texts.bankAccount },
        ]}
        selected={kind}
        onSelect={choose}
      />
      {kind === 'card' ? (
        <CardFields {...card} />
      ) : (
        <>
          <RadioButtons
            title={accountType}
            columns={2}
            options={[
              { value: CHECKING, label: checking },
              { value: SAVINGS, label: savings },
            ]}
            selected={bankType}
            onSelect={setBankType}
          />
          <BankFields {...account} />
        </>
      )}
      <AppText variant="note">{texts.numberNote}</AppText>
      <ErrorMessage>{problem}</ErrorMessage>
    </DialogForm>
  );
  // A past form can't be submitted any more, so it is shown directly, as is a guest's. Otherwise
  // `UnlessUnsettled` surrounds the form.
  const mayPay = hasNext || message.paymentElements?.isGuestPay;
  return mayPay ? form : <UnlessUnsettled>{form}</UnlessUnsettled>;
}
