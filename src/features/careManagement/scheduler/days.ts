import { formatDate } from '@/format/formatDate';
import { readDate } from '@/format/readDate';
import type { NurseSchedule } from '@/services/member/careManagement';

const isWeekend = (day: string) => [0, 6].includes(readDate(day)?.getDay() ?? 0);

/**
 * The days on which nurses call, whatever format they are in. Excludes weekends and holidays. When a call is
 * rescheduled, its day (`own`) is always included, even if it's fully booked for others.
 */
export function openDays(
  { availableDates = [], holidays = [] }: Partial<NurseSchedule>,
  own?: string,
): string[] {
  const dayOf = (text?: string) => formatDate(text, 'yyyy-MM-dd');
  const closed = holidays.map(({ date }) => dayOf(date));
  const days = availableDates.flatMap(date => dayOf(date) ?? []);
  const open = days.filter(day => !closed.includes(day) && !isWeekend(day));
  return [...new Set([...open, ...(open.length && own ? [own] : [])])].sort();
}

/** The hours of a day are requested with its start in UTC, wherever the member is. */
export const startOf = (day: string) => Date.parse(`${day}T00:00:00Z`);
