import { isPastDue } from '@/member/whatToPay';
import type { ScheduledPayment } from '@/services/member/paymentHistory';
import type { PlanDetail } from '@/services/member/payments';
import { totalOf } from './review';

/** What the member has planned for these plans. Autopay's own payments are not among them. */
export const plannedFor = (
  schedules: readonly ScheduledPayment[] | null | undefined,
  plans: readonly Pick<PlanDetail, 'contractId'>[],
) =>
  (schedules ?? []).filter(
    planned =>
      planned.apoIndicator === 'N' && plans.some(({ contractId }) => contractId === planned.contractId),
  );

export const totalPlanned = (planned: readonly ScheduledPayment[]) =>
  totalOf(planned.map(({ amountToPay = 0 }) => ({ amount: amountToPay })));

/** Whether the member has to do nothing more about a bill. One that is overdue waits for no later day. */
export const isCovered = (plan: PlanDetail, schedules: readonly ScheduledPayment[] | null | undefined) =>
  !isPastDue(plan) && totalPlanned(plannedFor(schedules, [plan])) >= (plan.planAmountDue ?? 0);

/** The plans for which more is planned than they cost. */
export const overplanned = (
  plans: readonly PlanDetail[],
  schedules: readonly ScheduledPayment[] | null | undefined,
) =>
  plans.filter(
    ({ planAmountDue, ...plan }) =>
      planAmountDue !== undefined && totalPlanned(plannedFor(schedules, [plan])) > planAmountDue,
  );
