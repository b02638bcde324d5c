import { formatDate } from '@/format/formatDate';
import { readDate } from '@/format/readDate';
import type { NurseSchedule } from '@/services/member/careManagement';

const isWeekend = (day: string) => [0, 6].includes(readDate(day)?.getDay() ?? 0);

/**
 * The days on which nurses call, whatever way they are written: never at weekends or on holidays. Whoever moves a call
 * may keep its day, `own`, also when nobody else gets it any more.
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

/** Hours are asked for with the beginning of their day in UTC, wherever the member is. */
export const startOf = (day: string) => Date.parse(`${day}T00:00:00Z`);
