import { type ComponentProps, useState } from 'react';
import { isOwed } from '@/member/whatToPay';
import Payments from './Payments';
import { PlanFirst } from './PlanFirst';
import { QuickPay } from './QuickPay';
import type { PlanPlace } from './usePlanAt';

interface PaymentsQuickPayProps extends PlanPlace {
  /** A card or an account that was just added. */
  chosenId?: string;
}

/** The first page of payments says so where nothing is due, also to whoever has just paid here. */
function QuickPayIfDue(props: ComponentProps<typeof QuickPay>) {
  const [isDue] = useState(() => isOwed(props.plan));
  return isDue ? <QuickPay {...props} /> : <Payments />;
}

/** Pays all that is due for one plan, today. */
export default function PaymentsQuickPay({ chosenId, ...place }: PaymentsQuickPayProps) {
  return <PlanFirst place={place}>{plan => <QuickPayIfDue plan={plan} chosenId={chosenId} />}</PlanFirst>;
}
