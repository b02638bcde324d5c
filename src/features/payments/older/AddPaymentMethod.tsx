import { AddOlderMethod } from './AddOlderMethod';
import { PlanFirst } from './PlanFirst';
import type { PlanPlace } from './usePlanAt';

export interface AddPaymentMethodProps extends PlanPlace {
  /** "schedule" for payments on a later day. */
  source?: string;
  /** The page that the member came from. */
  origin?: 'customize' | 'settings' | 'Autopay' | 'PaymentSettings';
  /** Autopay will use the new card or account. */
  editMode?: boolean;
}

/** Adds a card or account to the plan that the link names, or to the first plan. */
export default function AddPaymentMethod({ source, origin, editMode, ...place }: AddPaymentMethodProps) {
  return (
    <PlanFirst place={place}>
      {plan => <AddOlderMethod plan={plan} source={source} origin={origin} editMode={editMode} />}
    </PlanFirst>
  );
}
