import { lightFormat } from 'date-fns/lightFormat';
import { subMonths } from 'date-fns/subMonths';

export interface Month {
  /** Such as "2026". */
  year: string;
  /** From "01" to "12". */
  month: string;
}

const ALL = Array.from({ length: 12 }, (_, place) => `${place + 1}`.padStart(2, '0'));

/** The last complete month. The plan has no data about later ones. */
export function lastMonth(today: Date): Month {
  const then = subMonths(today, 1);
  return { year: lightFormat(then, 'yyyy'), month: lightFormat(then, 'MM') };
}

/** The year of the last complete month, and the previous year. In January, these are the same. */
export const yearsUntil = (today: Date): string[] => [
  ...new Set([lastMonth(today).year, `${today.getFullYear() - 1}`]),
];

export const monthsOf = (year: string, last: Month): string[] =>
  year === last.year ? ALL.filter(month => month <= last.month) : ALL;
