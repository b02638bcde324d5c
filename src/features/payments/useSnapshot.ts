import { useSelector } from 'react-redux';
import { useKeptForm } from '@/components/form/useKeptForm';
import { payment } from './state';

type SnapshotName = 'makeAPaymentSnapshot' | 'setupAutoPaySnapshot' | 'customPaymentsSnapshot';

/** The values of a payment form when it was last left. Undefined until they have been read. */
export function useSnapshot<Name extends SnapshotName>(name: Name) {
  type Snapshot = ReturnType<typeof payment.read>[Name];
  const atHand: Snapshot = useSelector(payment.read)[name];
  return useKeptForm<Snapshot>(name, atHand).kept;
}
