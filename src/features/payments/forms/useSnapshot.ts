import { useEffect, useState } from 'react';
import { useStore } from 'react-redux';
import { payment } from '../state';
import { type KeptForm, readForm } from './keptForm';

/** What stood in the form when it was last left, in this run of the app or an earlier one. Undefined until that is known. */
export function useSnapshot<Name extends KeptForm>(name: Name) {
  const { getState } = useStore<object>();
  type Snapshot = ReturnType<typeof payment.read>[Name];
  const [snapshot, setSnapshot] = useState<Snapshot | undefined>(
    () => payment.read(getState())[name] ?? undefined,
  );
  useEffect(() => {
    if (snapshot !== undefined) return;
    let isHere = true;
    void readForm(name, getState()).then(kept => isHere && setSnapshot(kept as Snapshot));
    return () => {
      isHere = false;
    };
  }, [name, snapshot, getState]);
  return snapshot;
}
