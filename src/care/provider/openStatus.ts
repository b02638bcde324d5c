import { addDays } from 'date-fns/addDays';
import { dayOf } from '@/format/dayOf';
import type { ProviderEntry } from '@/services/member/providerRecords';

type OfficeHours = NonNullable<ProviderEntry['officeHours']>;

/** The weekly hours of an office, and the dates on which it is closed in spite of them. */
export interface Opening {
  officeHours?: OfficeHours | null;
  closedOn?: readonly string[];
}

interface OpenDay {
  /** 0 is Sunday. */
  day: number;
  name: string;
  /** In minutes since midnight. `to` is beyond 24 hours if the office closes after midnight. */
  from: number;
  to: number;
  begins: string;
  ends: string;
}

const A_DAY = 24 * 60;
const SUNDAY = new Date(2023, 0, 1);

/** Maps "monday" and "lunes" to 1, because back ends send the days in the member's language. */
const dayNumbers = new Map(
  ['en-US', 'es-US'].flatMap(locale =>
    Array.from({ length: 7 }, (_, day): [string, number] => {
      const date = new Date(SUNDAY.getFullYear(), SUNDAY.getMonth(), SUNDAY.getDate() + day);
      return [date.toLocaleDateString(locale, { weekday: 'long' }).toLowerCase(), day];
    }),
  ),
);

/** The minute of the day for a text such as "8:30 AM" or "17:00". */
function minuteIn(text = '') {
  const [, hour, minute = '0', half] = /^\s*(\d{1,2})(?::(\d{2}))?\s*([ap])?\.?m?\.?\s*$/i.exec(text) ?? [];
  if (hour === undefined) return undefined;
  const hours = half ? (Number(hour) % 12) + (half.toLowerCase() === 'p' ? 12 : 0) : Number(hour);
  return hours * 60 + Number(minute);
}

/** Whether these opening and closing times mean that the office never closes. */
export function isAllDay(beginHour?: string, endHour?: string) {
  const from = minuteIn(beginHour);
  const to = minuteIn(endHour);
  return from === 0 && (to === 0 || to === A_DAY - 1);
}

function openDayOf({ dayOfWeek = '', beginHour = '', endHour = '' }: OfficeHours[number]): OpenDay[] {
  const day = dayNumbers.get(dayOfWeek.trim().toLowerCase());
  const from = minuteIn(beginHour);
  const end = minuteIn(endHour);
  if (day === undefined || from === undefined || end === undefined) return [];
  const to = end > from ? end : end + A_DAY;
  return [{ day, name: dayOfWeek, from, to, begins: beginHour, ends: endHour }];
}

type OpenStatus =
  | { is: 'openAllDay' }
  | { is: 'openUntil' | 'opensToday'; time: string }
  | { is: 'closedUntil'; day: string; time: string };

/** How far to look for the next hours. Holidays can be consecutive, and some offices open only once a week. */
const DAYS_AHEAD = 14;

/** The current opening hours, and the next ones. */
function daysFrom(opening: Opening | null | undefined, now: Date) {
  const week = (opening?.officeHours ?? []).flatMap(openDayOf);
  // Starts with yesterday, whose hours may last past midnight.
  const days = Array.from({ length: DAYS_AHEAD + 2 }, (_, place) => place - 1).flatMap(ahead => {
    const date = addDays(now, ahead);
    if (opening?.closedOn?.includes(dayOf(date))) return [];
    return week.filter(({ day }) => day === date.getDay()).map(open => ({ ...open, ahead }));
  });
  const minute = now.getHours() * 60 + now.getMinutes();
  const waitFor = ({ ahead, from }: (typeof days)[number]) => ahead * A_DAY + from - minute;
  const current = days.find(open => waitFor(open) <= 0 && waitFor(open) + open.to - open.from > 0);
  const next = days.filter(open => waitFor(open) > 0).sort((one, other) => waitFor(one) - waitFor(other))[0];
  return { current, next, waitFor };
}

/** The minutes until the office opens: 0 if it is open, undefined if its hours are unknown. */
export function minutesToOpen(opening: Opening | null | undefined, now: Date): number | undefined {
  const { current, next, waitFor } = daysFrom(opening, now);
  if (current) return 0;
  return next && waitFor(next);
}

/** Whether the office is open now. Undefined if its hours can't be read, so that nobody goes there in vain. */
export function openStatus(opening: Opening | null | undefined, now: Date): OpenStatus | undefined {
  const { current, next } = daysFrom(opening, now);
  if (current)
    return current.to - current.from >= A_DAY - 1
      ? { is: 'openAllDay' }
      : { is: 'openUntil', time: current.ends };
  if (next?.ahead === 0) return { is: 'opensToday', time: next.begins };
  return next && { is: 'closedUntil', day: next.name, time: next.begins };
}
