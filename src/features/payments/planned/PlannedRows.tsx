/*
 * Lists scheduled payments in one card and pairs each with its plan by `contractId`. Both the full
 * list and the list of surplus payments are drawn with it.
 */
import { RowCard } from '@/components/cards/Card';
import type { Changing } from '@/components/form/useChange';
import { Inert } from '@/components/page/Inert';
import type { ScheduledPayment } from '@/services/member/paymentHistory';
import type { PlanDetail } from '@/services/member/payments';
import { PlannedRow } from './PlannedRow';

interface PlannedRowsProps {
  schedules: readonly ScheduledPayment[];
  plans: readonly PlanDetail[];
  /**
   * One object for all rows: a change started in any row sets `isSending`, which makes the whole
   * card inert.
   */
  changing: Changing;
}

/** The scheduled payments. They can't be used while one of them is being changed. */
export function PlannedRows({ schedules, plans, changing }: PlannedRowsProps) {
  return (
    <Inert isInert={changing.isSending}>
      <RowCard>
        {schedules.map(schedule => (
          <PlannedRow
            key={schedule.paymentScheduleId}
            schedule={schedule}
            plan={plans.find(({ contractId }) => contractId === schedule.contractId)}
            changing={changing}
          />
        ))}
      </RowCard>
    </Inert>
  );
}
