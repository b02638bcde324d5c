import type { FormCheck } from '@/components/form/checkForm';
import { useForm } from '@/components/form/useForm';

/** Starts with "Error", because the text appears among the assistant's messages. */
export const errorText = (message: string) => `Error: ${message}`;

/** `useForm` for forms in the conversation. */
export function useDialogForm<Values extends object>(initial: Values) {
  const form = useForm(initial, [], { unkept: 'the conversation asks again' });
  const check = (checks: readonly FormCheck<Values>[], options?: { every?: boolean }) =>
    form.check(
      checks.map(each => ({ ...each, message: errorText(each.message) })),
      options,
    );
  return { ...form, check };
}
