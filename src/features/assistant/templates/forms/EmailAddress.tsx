/*
 * Collects one email address and passes it to the conversation. The result of `submit` tells
 * `DialogForm` whether to mark the submit button as chosen.
 */
import { PersonField } from '@/components/form/person/PersonField';
import { usePersonChecks } from '@/components/form/person/usePersonChecks';
import { useChat } from '../../conversation/useChat';
import type { TemplateProps } from '../Template';
import { DialogForm } from './DialogForm';
import { useDialogForm } from './useDialogForm';

export default function EmailAddress({ hasNext }: TemplateProps<'emailAddress'>) {
  const chat = useChat();
  const form = useDialogForm({ email: '' });
  const checks = usePersonChecks<typeof form.values>({ email: 'email' });
  const submit = () => {
    // A failed check returns before anything is sent, and what was typed stays in the field.
    if (!form.check(checks)) return false;
    void chat.addActionToConversation(form.values.email);
    return true;
  };
  return (
    <DialogForm hasNext={hasNext} onSubmit={submit}>
      <PersonField kind="email" {...form.field('email')} />
    </DialogForm>
  );
}
