import { useEffect, useState } from 'react';
import { useStore } from 'react-redux';
import { keepForm, readForm } from '@/session/keptForms';

/**
 * The content of this form when it was last left, even if the app was closed since. `kept` is undefined until
 * that is known. Pass `atHand` if a slice has it. `keep` and `forget` are for `useKeeping`.
 */
export function useKeptForm<Form extends object | null>(name: string, atHand?: Form) {
  const { getState } = useStore<object>();
  const [kept, setKept] = useState<Form | null | undefined>(atHand ?? undefined);
  useEffect(() => {
    if (kept !== undefined) return;
    let isHere = true;
    void readForm(name, getState()).then(form => isHere && setKept(form as Form | null));
    return () => {
      isHere = false;
    };
  }, [name, kept, getState]);
  return {
    kept,
    keep: (form: Form) => void keepForm(name, form, getState()),
    forget: () => void keepForm(name, null, getState()),
  };
}
