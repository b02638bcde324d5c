import { RowCard } from '@/components/cards/Card';
import type { Changing } from '@/components/form/useChange';
import { Inert } from '@/components/page/Inert';
import type { ScheduledPayment } from '@/services/member/paymentHistory';
import type { PlanDetail } from '@/services/member/payments';
import { PlannedRow } from './PlannedRow';

interface PlannedRowsProps {
  schedules: readonly ScheduledPayment[];
  plans: readonly PlanDetail[];
  changing: Changing;
}

/** Payments to come. They rest while one of them is changed. */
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
