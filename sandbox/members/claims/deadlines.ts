import { addDays } from 'date-fns/addDays';
import { addMonths } from 'date-fns/addMonths';
import { format } from 'date-fns/format';
import { parseISO } from 'date-fns/parseISO';
import { holdsIn, law, type PlanKind } from '../../../src/texts/law';

const iso = (date: Date) => format(date, 'yyyy-MM-dd');
const yearOf = (day: string) => Number(day.slice(0, 4));

/** For days such as "2026-12-24". The rules of the day of the decision apply. */
export const lastDayToAppeal = (kind: PlanKind, decided: string) =>
  iso(addDays(parseISO(decided), holdsIn(law.daysToAppeal[kind], yearOf(decided))));

/** The last day to ask somebody outside the plan for a review. Undefined if nobody has to ask. */
export function lastDayForReview(kind: PlanKind, decided: string) {
  const months = law.monthsToReview[kind];
  return months === undefined ? undefined : iso(addMonths(parseISO(decided), months));
}
