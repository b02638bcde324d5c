import { useForm } from './useForm';

/**
 * `useState` for something written or chosen outside a `useForm`: it is stored and restored like the form.
 * `name` identifies it on the page, and `about` is the same as for `useForm`. Never use it for secrets: only
 * the fields of a `useForm` are protected.
 */
export function useFormValue<Value>(name: string, initial: Value, about?: string) {
  const { values, change } = useForm({ written: initial }, [], { part: name, about });
  return [values.written, (written: Value) => change({ written })] as const;
}
