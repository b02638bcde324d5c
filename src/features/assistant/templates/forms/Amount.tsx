/*
 * Checks the typed amount, brings it to two decimals and passes it to the conversation. `submit`
 * returns false for an amount that can't be read or isn't above zero, and `DialogForm` then leaves
 * its button unmarked.
 */
import { AmountInput } from '@/components/form/AmountInput';
import { useTexts } from '@/member/texts';
import { useChat } from '../../conversation/useChat';
import type { TemplateProps } from '../Template';
import { DialogForm } from './DialogForm';
import { formatDecimals, validateAmount } from './formRules';
import { useDialogForm } from './useDialogForm';

/** Asks for an amount. Starts with the amount due, if the assistant sends it. */
export default function Amount({ message, hasNext }: TemplateProps<'amount'>) {
  const texts = useTexts('chatBot');
  const chat = useChat();
  // An amount of 0 leaves the field empty, just like a missing one.
  const form = useDialogForm({ amount: message.amount ? message.amount.toFixed(2) : '' });
  const submit = () => {
    const fails = ({ amount }: { amount: string }) => !validateAmount(amount);
    if (!form.check([{ fails, message: texts.amountError, fields: ['amount'] }])) return false;
    // "12.5" becomes "12.50", which is passed on both plain and as "$12.50".
    const amount = formatDecimals(form.values.amount);
    void chat.addActionToConversation(amount, undefined, `$${amount}`);
    return true;
  };
  return (
    <DialogForm hasNext={hasNext} onSubmit={submit} onCancel={() => form.change({ amount: '' })}>
      <AmountInput label={texts.amountLabel} {...form.field('amount')} />
    </DialogForm>
  );
}
