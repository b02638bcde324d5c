import { useEffect, useState } from 'react';
import { useStore } from 'react-redux';
import type { FormCheck } from '@/components/form/checkForm';
import { useForm } from '@/components/form/useForm';
import { registration, type TypedFields } from '../state';

/**
 * A form whose fields are still filled in when somebody comes back to it, as long as they are on their way in. Its
 * `secrets`, such as a password, are forgotten with the screen.
 */
export function useTypedForm<Name extends keyof TypedFields, Secret extends string = never>(
  names: readonly Name[],
  checks?: readonly FormCheck<Record<Name | Secret, string>>[],
  secrets: readonly Secret[] = [],
) {
  const store = useStore<object>();
  const [start] = useState(() => {
    const typed: TypedFields = registration.read(store.getState()).registrationData ?? {};
    const fields = [...names.map(name => [name, typed[name] ?? '']), ...secrets.map(name => [name, ''])];
    return Object.fromEntries(fields) as Record<Name | Secret, string>;
  });
  const form = useForm(start, checks);

  const written = JSON.stringify(names.map(name => [name, form.values[name]]));
  useEffect(() => {
    const typed = registration.read(store.getState()).registrationData;
    const fields: TypedFields = Object.fromEntries(JSON.parse(written));
    store.dispatch(registration.actions.changeRegistrationForm({ ...typed, ...fields }));
  }, [store, written]);
  return form;
}
