import { AddOlderMethod } from './AddOlderMethod';
import { PlanFirst } from './PlanFirst';
import type { PlanPlace } from './usePlanAt';

export interface AddPaymentMethodProps extends PlanPlace {
  /** "schedule" for payments of later days. */
  source?: string;
  /** The page that it is added from. */
  origin?: 'customize' | 'settings' | 'Autopay' | 'PaymentSettings';
  /** Autopay goes on with the new card or account. */
  editMode?: boolean;
}

/** Adds a card or an account to the plan that a link names, or to the first one. */
export default function AddPaymentMethod({ source, origin, editMode, ...place }: AddPaymentMethodProps) {
  return (
    <PlanFirst place={place}>
      {plan => <AddOlderMethod plan={plan} source={source} origin={origin} editMode={editMode} />}
    </PlanFirst>
  );
}
