import { useEffect, useState } from 'react';
import { useStore } from 'react-redux';
import { keepForm, readForm } from '@/session/keptForms';

/**
 * What stood in the form of this name when it was last left, in this run of the app or an earlier one: `kept` is
 * undefined until that is known. A slice may have it `atHand`. `keep` and `forget` go to `useKeeping`.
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
