import { type ComponentProps, useState } from 'react';
import { isOwed } from '@/member/payments/whatToPay';
import Payments from './Payments';
import { PlanFirst } from './PlanFirst';
import { QuickPay } from './QuickPay';
import type { PlanPlace } from './usePlanAt';

interface PaymentsQuickPayProps extends PlanPlace {
  /** A card or account that was just added. */
  chosenId?: string;
}

/** If nothing is due, the first payment page says so. This also applies after a payment has been made here. */
function QuickPayIfDue(props: ComponentProps<typeof QuickPay>) {
  const [isDue] = useState(() => isOwed(props.plan));
  return isDue ? <QuickPay {...props} /> : <Payments />;
}

/** Pays the whole amount due for one plan, today. */
export default function PaymentsQuickPay({ chosenId, ...place }: PaymentsQuickPayProps) {
  return <PlanFirst place={place}>{plan => <QuickPayIfDue plan={plan} chosenId={chosenId} />}</PlanFirst>;
}
