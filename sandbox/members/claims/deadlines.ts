import { addDays } from 'date-fns/addDays';
import { addMonths } from 'date-fns/addMonths';
import { format } from 'date-fns/format';
import { parseISO } from 'date-fns/parseISO';
import { holdsIn, law, type PlanKind } from '../../../src/texts/law';

const iso = (date: Date) => format(date, 'yyyy-MM-dd');
const yearOf = (day: string) => Number(day.slice(0, 4));

/** Days are texts such as "2026-12-24". What held on the day of the decision counts. */
export const lastDayToAppeal = (kind: PlanKind, decided: string) =>
  iso(addDays(parseISO(decided), holdsIn(law.daysToAppeal[kind], yearOf(decided))));

/** Until when somebody outside the plan can be asked; none where nobody has to ask. */
export function lastDayForReview(kind: PlanKind, decided: string) {
  const months = law.monthsToReview[kind];
  return months === undefined ? undefined : iso(addMonths(parseISO(decided), months));
}
