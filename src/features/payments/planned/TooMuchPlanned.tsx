/*
 * Warns about planned payments that are no longer needed and lists them with their usual actions.
 * `overplanned` picks the plans concerned, and `plannedFor` narrows the schedules to those plans.
 */
import { useSelector } from 'react-redux';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { useChange } from '@/components/form/useChange';
import { overplanned, plannedFor } from '@/member/payments/whatToPay';
import { useTexts } from '@/member/texts';
import type { PlanDetail } from '@/services/member/payments';
import { getScheduledPayments } from '../selectors';
import { PlannedRows } from './PlannedRows';

/** Scheduled payments for which nothing is due any more, each with a button to cancel it. */
export function TooMuchPlanned({ plans }: { plans: readonly PlanDetail[] }) {
  const { tooMuchPlanned } = useTexts('payments');
  const schedules = useSelector(getScheduledPayments);
  const changing = useChange();
  const concerned = overplanned(plans, schedules);
  // Returns only after all hooks have run, as React requires the same hooks on every render.
  if (!concerned.length) return null;
  return (
    <>
      <MessageBanner level={changing.problem ? 'error' : 'warning'}>
        {changing.problem ?? tooMuchPlanned}
      </MessageBanner>
      <PlannedRows schedules={plannedFor(schedules, concerned)} plans={plans} changing={changing} />
    </>
  );
}
