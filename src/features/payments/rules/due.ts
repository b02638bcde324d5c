import { isBefore } from 'date-fns/isBefore';
import { min } from 'date-fns/min';
import { startOfToday } from 'date-fns/startOfToday';
import { readDate } from '@/format/readDate';
import type { PlanDetail } from '@/services/member/payments';
import { isAutomatic } from './autopay';

export const isOwed = ({ planAmountDue = 0 }: PlanDetail) => planAmountDue > 0;

/** Who pays instead of the member, by the name of the text that says so. */
export const payerOf = ({ billAssocCode, paymentType }: PlanDetail) =>
  billAssocCode ? 'paidByEmployer' : paymentType ? 'paidByPension' : null;

const dueDay = ({ invoiceDueDt }: PlanDetail) => readDate(invoiceDueDt ?? '');

export const isPastDue = (plan: PlanDetail) => {
  const day = dueDay(plan);
  return isOwed(plan) && day !== undefined && isBefore(day, startOfToday());
};

/** What the member has to do something about. Autopay sees to the rest, as long as it is on time. */
export function whatToPay(plans: readonly PlanDetail[]) {
  const open = plans.filter(plan => isOwed(plan) && (!isAutomatic(plan) || isPastDue(plan)));
  const days = open.flatMap(plan => dueDay(plan) ?? []);
  return {
    amount: open.reduce((sum, { planAmountDue }) => sum + Number(planAmountDue), 0),
    dueOn: days.length ? min(days) : undefined,
    isPastDue: open.some(isPastDue),
  };
}
