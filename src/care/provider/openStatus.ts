import { addDays } from 'date-fns/addDays';
import { dayOf } from '@/format/dayOf';
import type { ProviderEntry } from '@/services/member/providerRecords';

type OfficeHours = NonNullable<ProviderEntry['officeHours']>;

/** When an office is open in any week, and the days on which it is closed all the same. */
export interface Opening {
  officeHours?: OfficeHours | null;
  closedOn?: readonly string[];
}

interface OpenDay {
  /** 0 for Sunday. */
  day: number;
  name: string;
  /** In minutes of that day. Who closes after midnight does so on the next. */
  from: number;
  to: number;
  begins: string;
  ends: string;
}

const A_DAY = 24 * 60;
const SUNDAY = new Date(2023, 0, 1);

/** "monday" and "lunes": 1. Back ends send the days in the member's language. */
const dayNumbers = new Map(
  ['en-US', 'es-US'].flatMap(locale =>
    Array.from({ length: 7 }, (_, day): [string, number] => {
      const date = new Date(SUNDAY.getFullYear(), SUNDAY.getMonth(), SUNDAY.getDate() + day);
      return [date.toLocaleDateString(locale, { weekday: 'long' }).toLowerCase(), day];
    }),
  ),
);

/** The minute of the day in a text such as "8:30 AM" or "17:00". */
function minuteIn(text = '') {
  const [, hour, minute = '0', half] = /^\s*(\d{1,2})(?::(\d{2}))?\s*([ap])?\.?m?\.?\s*$/i.exec(text) ?? [];
  if (hour === undefined) return undefined;
  const hours = half ? (Number(hour) % 12) + (half.toLowerCase() === 'p' ? 12 : 0) : Number(hour);
  return hours * 60 + Number(minute);
}

/** Whether an office that opens and closes at these times never closes. */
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

/** Holidays may follow each other, and some offices open once a week. */
const DAYS_AHEAD = 14;

/** The hours that run now, and those that come next. */
function daysFrom(opening: Opening | null | undefined, now: Date) {
  const week = (opening?.officeHours ?? []).flatMap(openDayOf);
  // From yesterday on, whose hours may last past midnight.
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

/** The minutes until somebody is there: 0 for an office that is open, nothing for one that tells no hours. */
export function minutesToOpen(opening: Opening | null | undefined, now: Date): number | undefined {
  const { current, next, waitFor } = daysFrom(opening, now);
  if (current) return 0;
  return next && waitFor(next);
}

/** Whether somebody is there now. Nothing where the hours can't be read: nobody should go there for nothing. */
export function openStatus(opening: Opening | null | undefined, now: Date): OpenStatus | undefined {
  const { current, next } = daysFrom(opening, now);
  if (current)
    return current.to - current.from >= A_DAY - 1
      ? { is: 'openAllDay' }
      : { is: 'openUntil', time: current.ends };
  if (next?.ahead === 0) return { is: 'opensToday', time: next.begins };
  return next && { is: 'closedUntil', day: next.name, time: next.begins };
}
