import { useEffect, useRef, useState } from 'react';
import type { TextInputInstance } from 'react-native';
import { afterPress } from '@/native/input/afterPress';
import { awaitFaults, leadToFault } from '../buttons/faults';
import { checkForm, type FormCheck, type FormErrors } from './checkForm';
import { mayBeKept } from './fieldKinds';
import { type FormPlace, useFormMemory } from './formMemory';

/**
 * The content of a form until it is sent: `<AppInput label="…" {...form.field('phone')} />`. `check` puts
 * each message below its field and moves to the first one. With `checksOnLeaving`, a completed field is
 * checked as soon as the member leaves it.
 *
 * Whatever closes the page, the member finds their text here again until it is sent or discarded. Secret
 * fields mark themselves, and are never stored.
 */
export function useForm<Values extends object>(
  initial: Values,
  checksOnLeaving: readonly FormCheck<Values>[] = [],
  place: FormPlace = {},
) {
  const { values, setValues, note } = useFormMemory(initial, place);
  const [errors, setErrors] = useState<FormErrors<Values>>({});
  const [failures, setFailures] = useState(0);
  const inputs = useRef(new Map<keyof Values, TextInputInstance>());

  const isOpen = ([name]: [string, unknown]) => {
    const typed = name as keyof Values;
    return !inputs.current.has(typed) || mayBeKept(inputs.current.get(typed));
  };
  const change = (changed: Partial<Values>) => {
    note(Object.fromEntries(Object.entries(changed).filter(isOpen)) as Partial<Values>);
    setValues(now => ({ ...now, ...changed }));
    const others = ([name]: [string, unknown]) => !(name in changed);
    setErrors(now => Object.fromEntries(Object.entries(now).filter(others)) as FormErrors<Values>);
  };

  const judge = (name: keyof Values) => {
    const checks = checksOnLeaving.filter(({ fields }) => fields.includes(name));
    const message = checkForm(values, checks, { every: true })[name];
    if (values[name] && message) setErrors(now => ({ ...now, [name]: message }));
  };

  const field = <Name extends keyof Values>(name: Name) => ({
    value: values[name],
    error: errors[name],
    onChangeText: (value: Values[Name]) => change({ [name]: value } as unknown as Partial<Values>),
    onBlur: () => afterPress(() => judge(name)),
    // The last one stays: a form is often emptied after its fields have gone.
    ref: (input: TextInputInstance | null) => {
      if (input) inputs.current.set(name, input);
    },
  });

  const check = (checks: readonly FormCheck<Values>[], options?: { every?: boolean }) => {
    const found = checkForm(values, checks, options);
    const isRight = Object.keys(found).length === 0;
    awaitFaults();
    setErrors(found);
    if (!isRight) setFailures(failures + 1);
    return isRight;
  };
  useEffect(() => {
    if (failures) leadToFault();
  }, [failures]);

  return { values, errors, change, field, check };
}
