import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import type { Store } from 'redux';
import type { FormCheck } from '@/components/form/checkForm';
import { useForm } from '@/components/form/useForm';
import { registration, type TypedFields } from '../state';

/** If one of these fields changes, another person is using the phone, so their other data must be cleared. */
const WHO = ['memberId', 'firstName', 'dateOfBirth'] as const;

/** Called when the plan has found a person. Removes what was typed in later steps for somebody else. */
export function beginWith(store: Store<object>, typed: TypedFields) {
  store.dispatch(registration.actions.changeRegistrationForm({ ...typed, startIdleTimeout: true }));
}

/**
 * A form whose values are kept when the person returns to it, as long as the flow is open. `secrets`, such as a
 * password, are cleared with the screen. The other steps get the values when the form is sent or left.
 */
export function useTypedForm<Name extends keyof TypedFields, Secret extends string = never>(
  names: readonly Name[],
  checks?: readonly FormCheck<Record<Name | Secret, string>>[],
  secrets: readonly Secret[] = [],
) {
  type Values = Record<Name | Secret, string>;
  const store = useStore<object>();
  const [{ start, about }] = useState(() => {
    const typed: TypedFields = registration.read(store.getState()).registrationData ?? {};
    const fields = [...names.map(name => [name, typed[name] ?? '']), ...secrets.map(name => [name, ''])];
    const isOther = (name: string) => !names.some(own => own === name);
    return {
      start: Object.fromEntries(fields) as Values,
      about: WHO.filter(isOther)
        .map(name => typed[name] ?? '')
        .join('\n'),
    };
  });
  const form = useForm(start, checks, { about });

  const untold = useRef<Partial<Values>>({});
  const tell = (more: Partial<Values> = {}) => {
    const news = { ...untold.current, ...more };
    untold.current = {};
    const fields = names.flatMap(name => (name in news ? [[name, news[name]]] : []));
    if (!fields.length) return;
    const typed = registration.read(store.getState()).registrationData;
    store.dispatch(registration.actions.changeRegistrationForm({ ...typed, ...Object.fromEntries(fields) }));
  };
  // A warning about leaving is only needed if there is any text.
  const hasText = names.some(name => form.values[name]);
  const tellAll = useEffectEvent((_hasText: boolean) => tell(form.values));
  useEffect(() => tellAll(hasText), [hasText]);
  const tellRest = useEffectEvent(() => tell());
  useLayoutEffect(() => () => tellRest(), []);

  return {
    ...form,
    field: <Key extends Name | Secret>(name: Key) => {
      const field = form.field(name);
      const onChangeText = (value: Values[Key]) => {
        untold.current = { ...untold.current, [name]: value };
        field.onChangeText(value);
      };
      return { ...field, onChangeText };
    },
    change: (changed: Partial<Values>) => {
      tell(changed);
      form.change(changed);
    },
    check: (...asked: Parameters<typeof form.check>) => {
      tell(form.values);
      return form.check(...asked);
    },
  };
}
