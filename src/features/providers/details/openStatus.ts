import type { ProviderDetailsRecord } from '@/services/member/providerRecords';

type OfficeHours = NonNullable<ProviderDetailsRecord['officeHours']>;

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

/** Whether somebody is there now. Nothing where the hours can't be read: nobody should go there for nothing. */
export function openStatus(hours: OfficeHours | null | undefined, now: Date): OpenStatus | undefined {
  const days = (hours ?? []).flatMap(openDayOf);
  const minute = now.getHours() * 60 + now.getMinutes();
  const current = days.find(({ day, from, to }) => {
    const passed = ((now.getDay() - day + 7) % 7) * A_DAY + minute;
    return passed >= from && passed < to;
  });
  if (current)
    return current.to - current.from >= A_DAY - 1
      ? { is: 'openAllDay' }
      : { is: 'openUntil', time: current.ends };
  const wait = ({ day, from }: OpenDay) => {
    const ahead = (day - now.getDay() + 7) % 7;
    return (ahead === 0 && from <= minute ? 7 : ahead) * A_DAY + from;
  };
  const [next] = days.sort((one, other) => wait(one) - wait(other));
  if (next && wait(next) < A_DAY) return { is: 'opensToday', time: next.begins };
  return next && { is: 'closedUntil', day: next.name, time: next.begins };
}
