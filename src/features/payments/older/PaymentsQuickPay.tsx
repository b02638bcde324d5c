import { PlanFirst } from './PlanFirst';
import { QuickPay } from './QuickPay';
import type { PlanPlace } from './usePlanAt';

interface PaymentsQuickPayProps extends PlanPlace {
  /** A card or an account that was just added. */
  chosenId?: string;
}

/** Pays all that is due for one plan, today. */
export default function PaymentsQuickPay({ chosenId, ...place }: PaymentsQuickPayProps) {
  return <PlanFirst place={place}>{plan => <QuickPay plan={plan} chosenId={chosenId} />}</PlanFirst>;
}
