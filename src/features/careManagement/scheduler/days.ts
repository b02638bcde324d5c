import { formatDate } from '@/format/formatDate';
import { readDate } from '@/format/readDate';
import type { NurseSchedule } from '@/services/member/careManagement';

const isWeekend = (day: string) => [0, 6].includes(readDate(day)?.getDay() ?? 0);

/** The days on which nurses call, whatever way they are written: never at weekends or on holidays. */
export function openDays({ availableDates = [], holidays = [] }: Partial<NurseSchedule>): string[] {
  const dayOf = (text?: string) => formatDate(text, 'yyyy-MM-dd');
  const closed = holidays.map(({ date }) => dayOf(date));
  const days = availableDates.flatMap(date => dayOf(date) ?? []);
  return [...new Set(days)].filter(day => !closed.includes(day) && !isWeekend(day)).sort();
}

/** Hours are asked for with the beginning of their day in UTC, wherever the member is. */
export const startOf = (day: string) => Date.parse(`${day}T00:00:00Z`);
