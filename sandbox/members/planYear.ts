import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { parseISO } from 'date-fns/parseISO';
import type { Contract } from '../../src/services/member/session';
import { day } from './days';
import { members } from './members';

const contractNumbered = (number: string) =>
  members.flatMap(({ plans }) => plans).find(({ contract }) => contract.contractNumber === number)?.contract;

/** The year that a plan is in, from its first to its last day. A plan to come is in its first one, a past plan in its last. */
export function planYearOf(number: string) {
  const { planEffectiveDate: begins = '', expirationDate: ends = '9999' }: Partial<Contract> =
    contractNumbered(number) ?? {};
  // Today or, where the plan doesn't run today, its nearest day.
  const [, within = ''] = [begins, day(), ends].sort();
  const year = within.slice(0, 4);
  const [, from = ''] = [begins, `${year}-01-01`].sort();
  const [to = ''] = [ends, `${year}-12-31`].sort();
  return { from, to };
}

/** 0 for a plan that runs. */
export const daysSinceEnd = (number: string) =>
  Math.max(0, differenceInCalendarDays(new Date(), parseISO(planYearOf(number).to)));
