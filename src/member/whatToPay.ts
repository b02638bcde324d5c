import { isAfter } from 'date-fns/isAfter';
import { isBefore } from 'date-fns/isBefore';
import { min } from 'date-fns/min';
import { startOfToday } from 'date-fns/startOfToday';
import { readDate } from '@/format/readDate';
import type { PlanDetail } from '@/services/member/payments';

/** What an employer pays, no member owes, whatever the bill says. */
export const isOwed = ({ planAmountDue = 0, billAssocCode }: PlanDetail) =>
  planAmountDue > 0 && !billAssocCode;
export const isAutomatic = ({ scheduledAPO }: PlanDetail) => scheduledAPO?.enabled === 'Y';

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

function sumOf(plans: readonly PlanDetail[], dayOf: (plan: PlanDetail) => Date | undefined) {
  const days = plans.flatMap(plan => dayOf(plan) ?? []);
  const cents = plans.reduce((sum, { planAmountDue }) => sum + Math.round(Number(planAmountDue) * 100), 0);
  return { amount: cents / 100, dueOn: days.length ? min(days) : undefined, count: plans.length };
}

/** The plans whose bills the member has to pay. */
export const plansToPay = (plans: readonly PlanDetail[] = []) =>
  plans.filter(plan => isOwed(plan) && !isCollected(plan));

/** What the member has to do something about. Every page that names a sum to pay takes it from here. */
export function whatToPay(plans?: readonly PlanDetail[]) {
  const open = plansToPay(plans);
  return { ...sumOf(open, dueDay), isPastDue: open.some(isPastDue) };
}

/** What autopay will take by itself, and when. */
export const whatIsCollected = (plans: readonly PlanDetail[] = []) =>
  sumOf(
    plans.filter(plan => isOwed(plan) && isCollected(plan)),
    plan => nextRun(plan) ?? dueDay(plan),
  );
