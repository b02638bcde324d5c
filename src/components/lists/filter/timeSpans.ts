/*
 * Turns a named period into the first and last day it covers, counted from a moment that defaults
 * to now.
 */
import { endOfMonth } from 'date-fns/endOfMonth';
import { endOfYear } from 'date-fns/endOfYear';
import { startOfMonth } from 'date-fns/startOfMonth';
import { startOfYear } from 'date-fns/startOfYear';
import { subYears } from 'date-fns/subYears';
import { dayOf } from '@/format/dayOf';
import type { DayRange } from '../../calendar/days';

const SPANS = {
  allAvailable: () => undefined,
  previousYear: today => [startOfYear(subYears(today, 1)), endOfYear(subYears(today, 1))],
  currentYear: today => [startOfYear(today), endOfYear(today)],
  thisMonth: today => [startOfMonth(today), endOfMonth(today)],
  // Ends on today rather than at the end of a month: 15 March 2024 gives 15 March 2023 to 15 March
  // 2024.
  last12Months: today => [subYears(today, 1), today],
} satisfies Record<string, (today: Date) => readonly [from: Date, to: Date] | undefined>;

export type TimeSpan = keyof typeof SPANS;

/** The range of days for a named period. */
export function daysOf(span: TimeSpan, today = new Date()): DayRange {
  const days = SPANS[span](today);
  // A period without limits becomes two empty strings, not a missing range.
  return days ? { from: dayOf(days[0]), to: dayOf(days[1]) } : { from: '', to: '' };
}
