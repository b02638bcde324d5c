import { useEffect, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { readForm } from '@/session/keptForms';
import { payment } from './state';

type SnapshotName = 'makeAPaymentSnapshot' | 'setupAutoPaySnapshot' | 'customPaymentsSnapshot';

/**
 * The values of a payment form when it was last left, even if the app was closed since. Undefined until they have been
 * read.
 */
export function useSnapshot<Name extends SnapshotName>(name: Name) {
  type Snapshot = ReturnType<typeof payment.read>[Name];
  const { getState } = useStore<object>();
  const atHand: Snapshot = useSelector(payment.read)[name];
  const [kept, setKept] = useState<Snapshot | undefined>(atHand ?? undefined);
  useEffect(() => {
    if (kept !== undefined) return;
    let isHere = true;
    void readForm(name, getState()).then(form => isHere && setKept(form as Snapshot));
    return () => {
      isHere = false;
    };
  }, [name, kept, getState]);
  return kept;
}
