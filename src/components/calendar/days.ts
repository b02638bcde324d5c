import { eachDayOfInterval } from 'date-fns/eachDayOfInterval';
import { endOfMonth } from 'date-fns/endOfMonth';
import { lightFormat } from 'date-fns/lightFormat';
import { startOfMonth } from 'date-fns/startOfMonth';

export const monthOf = (date: Date) => lightFormat(date, 'yyyy-MM');

/** "" leaves an end open. */
export interface DayRange {
  from: string;
  to: string;
}

/** Which days can be chosen. */
export interface DayBounds {
  first?: string;
  last?: string;
  isClosed?: (day: string) => boolean;
}

export const isOpen = (day: string, { first = '', last = '9', isClosed }: DayBounds) =>
  day >= first && day <= last && !isClosed?.(day);

/** A month's days in weeks from Sunday on, with gaps for the days of other months. */
export function weeksOf(month: Date): (Date | undefined)[][] {
  const start = startOfMonth(month);
  const days = eachDayOfInterval({ start, end: endOfMonth(month) });
  const cells = [...Array<undefined>(start.getDay()).fill(undefined), ...days];
  const weekCount = Math.ceil(cells.length / 7);
  return Array.from({ length: weekCount }, (_, week) =>
    Array.from({ length: 7 }, (_, weekday) => cells[week * 7 + weekday]),
  );
}
