import { useEffect, useState } from 'react';
import { useStore } from 'react-redux';
import type { FormCheck } from '@/components/form/checkForm';
import { useForm } from '@/components/form/useForm';
import { registration, type TypedFields } from '../state';

/**
 * A form whose fields are still filled in when somebody comes back to it, as long as they are on their way in. Secrets
 * have no place in it: `useForm` forgets them with the screen.
 */
export function useTypedForm<Name extends keyof TypedFields>(
  names: readonly Name[],
  checks?: readonly FormCheck<Record<Name, string>>[],
) {
  const store = useStore<object>();
  const readTyped = () => registration.read(store.getState()).registrationData ?? {};
  const [start] = useState(() => {
    const typed: TypedFields = readTyped();
    return Object.fromEntries(names.map(name => [name, typed[name] ?? ''])) as Record<Name, string>;
  });
  const form = useForm(start, checks);
  const { values } = form;
  useEffect(() => {
    const typed = registration.read(store.getState()).registrationData;
    store.dispatch(registration.actions.changeRegistrationForm({ ...typed, ...values }));
  }, [store, values]);
  return form;
}
