/*
 * Looks up another member by number and birthday, and sends the result to the conversation as
 * `guestPayData`. The steps are a local check, a request and a second look at which form is open,
 * because the conversation can change during the request. Faulty input is reported through the
 * form's check, and a failed search through `problem` below the fields.
 */
import { useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { AppInput } from '@/components/form/AppInput';
import { ErrorMessage } from '@/components/form/ErrorMessage';
import { PersonField } from '@/components/form/person/PersonField';
import { usePersonChecks } from '@/components/form/person/usePersonChecks';
import { formatDate } from '@/format/formatDate';
import { useTexts } from '@/member/texts';
import { useChat } from '../../conversation/useChat';
import { getOpenForm } from '../../selectors';
import type { TemplateProps } from '../Template';
import { DialogForm } from './DialogForm';
import { useDialogForm } from './useDialogForm';
import { useMemberCheck } from './useMemberCheck';

/**
 * The form returns to these values after sending and after cancelling, so neither the number nor
 * the birthday stays in the fields.
 */
const NOBODY = { number: '', birthday: '' };

/** Lets a guest pay for a member whose number and date of birth they know. */
export default function GuestPay({ hasNext }: TemplateProps<'guestPay'>) {
  const texts = useTexts('chatBot');
  const chat = useChat();
  const { getState } = useStore<object>();
  // `submit` keeps the value from its own render. The current one has to be read with `getState`
  // after the request, or the comparison would always succeed.
  const ownForm = useSelector(getOpenForm);
  const form = useDialogForm(NOBODY);
  const birthdayChecks = usePersonChecks<typeof NOBODY>({ birthday: 'birthday' });
  const findMember = useMemberCheck();
  const [problem, setProblem] = useState<string>();

  const submit = async () => {
    setProblem(undefined);
    const isComplete = form.check(
      [
        { fails: ({ number }) => !number.trim(), message: texts.memberNumberError, fields: ['number'] },
        ...birthdayChecks,
      ],
      { every: true },
    );
    // The request takes the date in this format. Without a usable date there is no request, even
    // if the checks passed.
    const dateOfBirth = formatDate(form.values.birthday, 'yyyy-MM-dd');
    if (!isComplete || !dateOfBirth) return false;
    const found = await findMember({ contractId: form.values.number.trim(), dateOfBirth });
    // In the meantime, the member may have cancelled, or another member may have signed in.
    if (getOpenForm(getState()) !== ownForm) return false;
    if (!('member' in found)) {
      // A code from the service means that it doesn't know these details. Any other failure says
      // nothing about them, so it gets a different text.
      setProblem(found.isUnknown ? texts.memberNotFound : texts.memberNotChecked);
      return false;
    }
    void chat.addActionToConversation('submit', { guestPayData: found.member }, form.values.number);
    form.change(NOBODY);
    return true;
  };
  return (
    <DialogForm hasNext={hasNext} onSubmit={submit} onCancel={() => form.change(NOBODY)}>
      <AppInput label={texts.memberNumberLabel} autoCapitalize="characters" {...form.field('number')} />
      <PersonField kind="birthday" autoComplete="off" {...form.field('birthday')} />
      <ErrorMessage>{problem}</ErrorMessage>
    </DialogForm>
  );
}
