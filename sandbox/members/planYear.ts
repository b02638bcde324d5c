import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { parseISO } from 'date-fns/parseISO';
import { planKind } from '../../src/services/member/planKind';
import type { Contract } from '../../src/services/member/session';
import type { PlanKind } from '../../src/texts/law';
import { day } from './days';
import { members } from './members';

const planNumbered = (number: string) =>
  members.flatMap(({ plans }) => plans).find(({ contract }) => contract.contractNumber === number);

export const kindOf = (number: string): PlanKind => planKind(planNumbered(number)?.flags ?? {});

/** The first and the last day of a plan in a year. Undefined if it had ended before, or only started later. */
export function timeIn(number: string, year: number | string) {
  const { planEffectiveDate: begins = '', expirationDate: ends = '9999' }: Partial<Contract> =
    planNumbered(number)?.contract ?? {};
  const [, from = ''] = [begins, `${year}-01-01`].sort();
  const [to = ''] = [ends, `${year}-12-31`].sort();
  return from <= to ? { from, to } : undefined;
}

/**
 * The current year of a plan, from its first to its last day: the first one of future plans, the last one of past
 * plans.
 */
export function planYearOf(number: string) {
  const { planEffectiveDate: begins = '', expirationDate: ends = '9999' }: Partial<Contract> =
    planNumbered(number)?.contract ?? {};
  // Today or, if the plan isn't active today, the nearest day on which it is.
  const [, within = ''] = [begins, day(), ends].sort();
  return timeIn(number, within.slice(0, 4)) ?? { from: within, to: within };
}

/** 0 for a plan that hasn't ended. */
export const daysSinceEnd = (number: string) =>
  Math.max(0, differenceInCalendarDays(new Date(), parseISO(planYearOf(number).to)));
