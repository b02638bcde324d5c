import { lightFormat } from 'date-fns/lightFormat';
import { subMonths } from 'date-fns/subMonths';

export interface Month {
  /** "2026" */
  year: string;
  /** "01" to "12" */
  month: string;
}

const ALL = Array.from({ length: 12 }, (_, place) => `${place + 1}`.padStart(2, '0'));

/** The last month that is complete. The plan knows nothing of later ones. */
export function lastMonth(today: Date): Month {
  const then = subMonths(today, 1);
  return { year: lightFormat(then, 'yyyy'), month: lightFormat(then, 'MM') };
}

/** The year of that month, and the one before this one: in January they are the same. */
export const yearsUntil = (today: Date): string[] => [
  ...new Set([lastMonth(today).year, `${today.getFullYear() - 1}`]),
];

export const monthsOf = (year: string, last: Month): string[] =>
  year === last.year ? ALL.filter(month => month <= last.month) : ALL;
