import { AppInput } from '@/components/form/AppInput';
import { useTexts } from '@/member/texts';
import { useChat } from '../../conversation/useChat';
import type { TemplateProps } from '../Template';
import { DialogForm } from './DialogForm';
import { validateEmail } from './formRules';
import { useDialogForm } from './useDialogForm';

export default function EmailAddress({ hasNext }: TemplateProps<'emailAddress'>) {
  const texts = useTexts('chatBot');
  const chat = useChat();
  const form = useDialogForm({ email: '' });
  const submit = () => {
    const fails = ({ email }: { email: string }) => !validateEmail(email);
    if (!form.check([{ fails, message: texts.emailError, fields: ['email'] }])) return false;
    void chat.addActionToConversation(form.values.email);
    return true;
  };
  return (
    <DialogForm hasNext={hasNext} onSubmit={submit}>
      <AppInput
        label={texts.emailLabel}
        inputMode="email"
        autoCapitalize="none"
        autoComplete="email"
        {...form.field('email')}
      />
    </DialogForm>
  );
}
