import MakeaPayment from '../paying/MakeaPayment';
import { PlanFirst } from './PlanFirst';
import type { PlanPlace } from './usePlanAt';

interface PaymentsQuickPayProps extends PlanPlace {
  /** A card that was just added. */
  chosenId?: string;
}

/** Pays what is due: the form offers that first, and the rest of it can stay as it is. */
export default function PaymentsQuickPay({ chosenId, ...place }: PaymentsQuickPayProps) {
  return (
    <PlanFirst place={place}>
      {({ contractId }) => <MakeaPayment contractId={contractId} chosenId={chosenId} />}
    </PlanFirst>
  );
}
