import { isAfter } from 'date-fns/isAfter';
import { isBefore } from 'date-fns/isBefore';
import { min } from 'date-fns/min';
import { startOfToday } from 'date-fns/startOfToday';
import { readDate } from '@/format/readDate';
import type { ScheduledPayment } from '@/services/member/paymentHistory';
import type { AutopayPlan, PlanDetail } from '@/services/member/payments';

/** Who pays for a plan. Before the plan has told, nobody knows: that is not the same as "the member does". */
type Payer = 'member' | 'employer' | 'pension' | 'notKnown';

export function payerOf(plan?: Pick<PlanDetail, 'billAssocCode' | 'paymentType'>): Payer {
  if (!plan) return 'notKnown';
  if (plan.billAssocCode) return 'employer';
  // Social Security and the Railroad Retirement Board take premiums from pensions.
  return ['ssa', 'rrb'].includes(plan.paymentType?.toLowerCase() ?? '') ? 'pension' : 'member';
}

const PAID_BY = {
  member: null,
  employer: 'paidByEmployer',
  pension: 'paidByPension',
  notKnown: null,
} as const;

/** Who pays instead of the member, by the name of the text that says so. */
export const paidBy = (plan?: PlanDetail) => PAID_BY[payerOf(plan)];

/** What others pay, no member owes, whatever the bill says. */
export const isOwed = (plan: PlanDetail) => (plan.planAmountDue ?? 0) > 0 && payerOf(plan) === 'member';
export const isAutomatic = ({ scheduledAPO }: PlanDetail) => scheduledAPO?.enabled === 'Y';

/**
 * Why a plan takes no payment now, by the name of the text that says so; null where it takes one. Every way to pay asks
 * it. Some plans take no other payments while autopay is on and doesn't rest.
 */
export function paymentStop(plan: PlanDetail, autopay: Partial<AutopayPlan> = {}) {
  const { suppressOneTimePayment, scheduledAPO } = autopay;
  const isRunning = scheduledAPO?.apoIndicator === 'Y' && scheduledAPO.isAPOSuspended !== 'Y';
  return paidBy(plan) ?? (suppressOneTimePayment && isRunning ? ('paymentOptionUnavailable' as const) : null);
}

const dueDay = ({ invoiceDueDt }: PlanDetail) => readDate(invoiceDueDt ?? '');
const nextRun = ({ scheduledAPO }: PlanDetail) => readDate(scheduledAPO?.nextScheduledDate ?? '');

export const isPastDue = (plan: PlanDetail) => {
  const day = dueDay(plan);
  return isOwed(plan) && day !== undefined && isBefore(day, startOfToday());
};

/** Whether autopay sees to this bill. One that it skips, or missed, the member has to pay. */
export function isCollected(plan: PlanDetail): boolean {
  const [due, run] = [dueDay(plan), nextRun(plan)];
  return isAutomatic(plan) && !isPastDue(plan) && !(due && run && isAfter(run, due));
}

/** Adds up in cents: dollars lose some on the way. */
export const totalOf = (amounts: readonly { amount: number }[]) =>
  amounts.reduce((cents, { amount }) => cents + Math.round(amount * 100), 0) / 100;

type Schedules = readonly ScheduledPayment[] | null;

/** What the member has planned for these plans. Autopay's own payments are not among them. */
export const plannedFor = (
  schedules: Schedules | undefined,
  plans: readonly Pick<PlanDetail, 'contractId'>[],
) =>
  (schedules ?? []).filter(
    planned =>
      planned.apoIndicator === 'N' && plans.some(({ contractId }) => contractId === planned.contractId),
  );

export const totalPlanned = (planned: readonly ScheduledPayment[]) =>
  totalOf(planned.map(({ amountToPay = 0 }) => ({ amount: amountToPay })));

/** Whether planned payments see to a bill: all of it, and in time. */
function isCovered(plan: PlanDetail, schedules: Schedules) {
  const due = dueDay(plan);
  const inTime = plannedFor(schedules, [plan]).filter(({ nextScheduledDate = '' }) => {
    const day = readDate(nextScheduledDate);
    return !(due && day && isAfter(day, due));
  });
  return !isPastDue(plan) && totalPlanned(inTime) >= (plan.planAmountDue ?? 0);
}

/** The plans for which more is planned than they cost. */
export const overplanned = (plans: readonly PlanDetail[], schedules?: Schedules) =>
  plans.filter(
    ({ planAmountDue, ...plan }) =>
      planAmountDue !== undefined && totalPlanned(plannedFor(schedules, [plan])) > planAmountDue,
  );

function sumOf(plans: readonly PlanDetail[], dayOf: (plan: PlanDetail) => Date | undefined) {
  const days = plans.flatMap(plan => dayOf(plan) ?? []);
  const amount = totalOf(plans.map(({ planAmountDue = 0 }) => ({ amount: planAmountDue })));
  return { amount, dueOn: days.length ? min(days) : undefined, count: plans.length };
}

/** The plans whose bills autopay leaves to the member, planned or not. */
export const plansToPay = (plans: readonly PlanDetail[] = []) =>
  plans.filter(plan => isOwed(plan) && !isCollected(plan));

/**
 * What the member should hear first: what they have to do something about; where that is nothing, what they have planned;
 * else what autopay takes. Every page that names a sum to pay takes it from here, and so does the assistant.
 */
export function whatToPay(plans: readonly PlanDetail[] = [], schedules: Schedules = null) {
  const own = plansToPay(plans);
  const open = own.filter(plan => !isCovered(plan, schedules));
  if (open.length)
    return { kind: 'due' as const, ...sumOf(open, dueDay), isPastDue: open.some(isPastDue), plans: open };
  const rest = { isPastDue: false, plans: open };
  const planned = plannedFor(schedules, own);
  const [day, other] = planned.map(({ nextScheduledDate = '' }) => readDate(nextScheduledDate));
  // Of several payments no single day would be true.
  if (planned.length)
    return {
      kind: 'planned' as const,
      ...rest,
      amount: totalPlanned(planned),
      dueOn: other ? undefined : day,
      count: planned.length,
    };
  const collected = plans.filter(plan => isOwed(plan) && isCollected(plan));
  return { kind: 'collected' as const, ...rest, ...sumOf(collected, plan => nextRun(plan) ?? dueDay(plan)) };
}
