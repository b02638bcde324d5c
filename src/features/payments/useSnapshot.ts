import { useSelector } from 'react-redux';
import { useKeptForm } from '@/components/form/useKeptForm';
import { payment } from './state';

type SnapshotName = 'makeAPaymentSnapshot' | 'setupAutoPaySnapshot' | 'customPaymentsSnapshot';

/** What stood in a form of payments when it was last left. Undefined until that is known. */
export function useSnapshot<Name extends SnapshotName>(name: Name) {
  type Snapshot = ReturnType<typeof payment.read>[Name];
  const atHand: Snapshot = useSelector(payment.read)[name];
  return useKeptForm<Snapshot>(name, atHand).kept;
}
