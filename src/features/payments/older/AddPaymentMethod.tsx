import AddPayment from '../methods/AddPayment';
import type { MethodSource } from '../records';
import { PlanFirst } from './PlanFirst';
import type { PlanPlace } from './usePlanAt';

interface AddPaymentMethodProps extends PlanPlace {
  source?: MethodSource;
}

/** Adds a card or an account to the plan that a link names, or to the first one. */
export default function AddPaymentMethod({ source, ...place }: AddPaymentMethodProps) {
  return (
    <PlanFirst place={place}>
      {({ contractId }) => <AddPayment contractId={contractId} source={source} />}
    </PlanFirst>
  );
}
