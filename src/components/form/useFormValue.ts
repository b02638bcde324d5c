import { useForm } from './useForm';

/**
 * `useState` for what somebody writes or chooses beside a `useForm`: it comes back with the form. `name` tells it from
 * others on the page, and `about` says the same as for a `useForm`. Never for a secret: only fields of a `useForm` keep
 * those to themselves.
 */
export function useFormValue<Value>(name: string, initial: Value, about?: string) {
  const { values, change } = useForm({ written: initial }, [], { part: name, about });
  return [values.written, (written: Value) => change({ written })] as const;
}
