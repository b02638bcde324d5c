import { isAfter } from 'date-fns/isAfter';
import { isBefore } from 'date-fns/isBefore';
import { min } from 'date-fns/min';
import { startOfToday } from 'date-fns/startOfToday';
import { readDate } from '@/format/readDate';
import type { ScheduledPayment } from '@/services/member/paymentHistory';
import type { AutopayPlan, PlanDetail } from '@/services/member/payments';

/** Who pays for a plan. "notKnown" until the plan has said so, which is not the same as "member". */
type Payer = 'member' | 'employer' | 'pension' | 'notKnown';

export function payerOf(plan?: Pick<PlanDetail, 'billAssocCode' | 'paymentType'>): Payer {
  if (!plan) return 'notKnown';
  if (plan.billAssocCode) return 'employer';
  // Social Security and the Railroad Retirement Board deduct premiums from pensions.
  return ['ssa', 'rrb'].includes(plan.paymentType?.toLowerCase() ?? '') ? 'pension' : 'member';
}

const PAID_BY = {
  member: null,
  employer: 'paidByEmployer',
  pension: 'paidByPension',
  notKnown: null,
} as const;

/** Who pays instead of the member, as the key of the text that says so. */
export const paidBy = (plan?: PlanDetail) => PAID_BY[payerOf(plan)];

/** If others pay, the member owes nothing, whatever the bill says. */
export const isOwed = (plan: PlanDetail) => (plan.planAmountDue ?? 0) > 0 && payerOf(plan) === 'member';
export const isAutomatic = ({ scheduledAPO }: PlanDetail) => scheduledAPO?.enabled === 'Y';

/**
 * Why a plan accepts no payment now, as the key of the text that says so; null if it does. Every way to pay
 * has to check this. Some plans accept no other payments while autopay is on and not suspended.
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

/** Whether autopay will pay this bill. If it skips or missed one, the member has to pay. */
export function isCollected(plan: PlanDetail): boolean {
  const [due, run] = [dueDay(plan), nextRun(plan)];
  return isAutomatic(plan) && !isPastDue(plan) && !(due && run && isAfter(run, due));
}

/** Adds in cents, because sums of dollars have rounding errors. */
export const totalOf = (amounts: readonly { amount: number }[]) =>
  amounts.reduce((cents, { amount }) => cents + Math.round(amount * 100), 0) / 100;

/** What is due, and the next twelve months. Paying more is nearly always a slip of the finger. */
export const mostToPay = ({ planAmountDue = 0, invoiceAmtDue }: PlanDetail) =>
  invoiceAmtDue
    ? totalOf([{ amount: planAmountDue }, { amount: 12 * invoiceAmtDue }])
    : Number.POSITIVE_INFINITY;

type Schedules = readonly ScheduledPayment[] | null;

/** The payments that the member has scheduled for these plans or, with "Y", those of autopay. */
export const plannedFor = (
  schedules: Schedules | undefined,
  plans: readonly Pick<PlanDetail, 'contractId'>[],
  apoIndicator = 'N',
) =>
  (schedules ?? []).filter(
    planned =>
      planned.apoIndicator === apoIndicator &&
      plans.some(({ contractId }) => contractId === planned.contractId),
  );

export const totalPlanned = (planned: readonly ScheduledPayment[]) =>
  totalOf(planned.map(({ amountToPay = 0 }) => ({ amount: amountToPay })));

/**
 * What is left of a bill besides the payments that the member has scheduled for it. If these cover all of it, it's the
 * whole bill, because a payment made now would replace them.
 */
export function leftToPay(plan: PlanDetail, schedules: Schedules): number {
  const { planAmountDue = 0 } = plan;
  const planned = totalPlanned(plannedFor(schedules, [plan]));
  return planned < planAmountDue ? totalOf([{ amount: planAmountDue }, { amount: -planned }]) : planAmountDue;
}

/** The only scheduled payment of a bill, if it covers it. A payment beside it would pay the bill twice. */
export function toReplace(plan: PlanDetail, schedules: Schedules) {
  const planned = plannedFor(schedules, [plan]);
  return planned.length === 1 && totalPlanned(planned) >= (plan.planAmountDue ?? 0) ? planned[0] : undefined;
}

const plannedDay = ({ nextScheduledDate = '' }: ScheduledPayment) => readDate(nextScheduledDate);

/** What autopay takes on the next day on which it runs, although there is no bill yet. */
function nextCollection(plans: readonly PlanDetail[], schedules: Schedules) {
  const runs = plannedFor(schedules, plans, 'Y');
  const first = min(runs.flatMap(run => plannedDay(run) ?? []));
  const next = runs.filter(run => plannedDay(run)?.getTime() === first.getTime());
  return { amount: totalPlanned(next), dueOn: next.length ? first : undefined, count: next.length };
}

/** Whether scheduled payments cover a bill, in full and on time. */
function isCovered(plan: PlanDetail, schedules: Schedules) {
  const due = dueDay(plan);
  const inTime = plannedFor(schedules, [plan]).filter(planned => {
    const day = plannedDay(planned);
    return !(due && day && isAfter(day, due));
  });
  return !isPastDue(plan) && totalPlanned(inTime) >= (plan.planAmountDue ?? 0);
}

/** Plans for which more is scheduled than is due. */
export const overplanned = (plans: readonly PlanDetail[], schedules?: Schedules) =>
  plans.filter(
    ({ planAmountDue, ...plan }) =>
      planAmountDue !== undefined && totalPlanned(plannedFor(schedules, [plan])) > planAmountDue,
  );

function sumOf(
  plans: readonly PlanDetail[],
  schedules: Schedules,
  dayOf: (plan: PlanDetail) => Date | undefined,
) {
  const days = plans.flatMap(plan => dayOf(plan) ?? []);
  const amount = totalOf(plans.map(plan => ({ amount: leftToPay(plan, schedules) })));
  return { amount, dueOn: days.length ? min(days) : undefined, count: plans.length };
}

/** The plans whose bills autopay doesn't pay, whether or not payments are scheduled. */
export const plansToPay = (plans: readonly PlanDetail[] = []) =>
  plans.filter(plan => isOwed(plan) && !isCollected(plan));

/**
 * What members should see first: bills that need their attention; failing that, scheduled payments; failing
 * that, what autopay will take. Every page that names an amount to pay takes it from here, as does the
 * assistant.
 */
export function whatToPay(plans: readonly PlanDetail[] = [], schedules: Schedules = null) {
  const own = plansToPay(plans);
  const open = own.filter(plan => !isCovered(plan, schedules));
  if (open.length)
    return {
      kind: 'due' as const,
      ...sumOf(open, schedules, dueDay),
      isPastDue: open.some(isPastDue),
      plans: open,
    };
  const rest = { isPastDue: false, plans: open };
  const covered = plans.filter(plan => isOwed(plan) && isCovered(plan, schedules));
  const planned = plannedFor(schedules, covered);
  const [day, other] = planned.map(plannedDay);
  // With several payments, there is no single date to name.
  if (planned.length)
    return {
      kind: 'planned' as const,
      ...rest,
      amount: totalPlanned(planned),
      dueOn: other ? undefined : day,
      count: planned.length,
    };
  const billed = plans.filter(plan => isOwed(plan) && isCollected(plan));
  const collected = billed.length
    ? sumOf(billed, schedules, plan => nextRun(plan) ?? dueDay(plan))
    : nextCollection(plans, schedules);
  return { kind: 'collected' as const, ...rest, ...collected };
}
