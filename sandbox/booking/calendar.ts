import { addDays } from 'date-fns/addDays';
import { getDay } from 'date-fns/getDay';
import type { AvailableDate } from '../../src/services/member/appointments';
import type { CareProvider } from '../care/provider';
import { weekOf } from '../care/wording';
import { day, isHoliday } from '../members/days';
import { memoryOf } from '../memory';

/** A booked or requested visit. */
export interface BookedVisit {
  office: string;
  /** "2026-12-29T09:00:00". A request may suggest several times. */
  times: readonly string[];
  patient: string;
  reach: string;
  reason: string;
  isConfirmed: boolean;
  confirmationNumber: string;
}

/** The calendars belong to the offices, so a booked time is taken for all members. */
export const visits = (): BookedVisit[] => memoryOf({ userId: 'offices' }).get('visits', () => []);

const DAYS = 28;
const EVERY = 40;

const minutesOf = (written: string) => {
  const [, hour = 0, minutes = 0, half] = /^(\d+):(\d+) ([AP])M$/.exec(written) ?? [];
  return ((Number(hour) % 12) + (half === 'P' ? 12 : 0)) * 60 + Number(minutes);
};

const two = (figure: number) => String(figure).padStart(2, '0');
const clock = (minutes: number) => `${two(Math.floor(minutes / 60))}:${two(minutes % 60)}`;
const written = (minutes: number) => {
  const hour = Math.floor(minutes / 60);
  return `${hour % 12 || 12}:${two(minutes % 60)} ${hour < 12 ? 'AM' : 'PM'}`;
};

const isLunch = (minutes: number) => minutes >= 720 && minutes < 780;

/** An office's hours that many days from now. Offices with unknown hours are open on weekday mornings. */
function hoursIn(provider: CareProvider, days: number) {
  const weekday = (getDay(addDays(new Date(), days)) + 6) % 7;
  if (provider.hours === 'unknown') return weekday < 5 ? { from: '9:00 AM', to: '12:00 PM' } : undefined;
  return weekOf(provider.hours)[weekday];
}

/** The free times from tomorrow on. About every third time is already taken by others. */
export function freeDays(provider: CareProvider): AvailableDate[] {
  const taken = new Set(
    visits().flatMap(({ office, isConfirmed, times }) =>
      isConfirmed && office === provider.key ? times : [],
    ),
  );
  return Array.from({ length: DAYS }, (_, place) => place + 1).flatMap(days => {
    const hours = hoursIn(provider, days);
    const dateAvailable = day({ days });
    if (!hours || isHoliday(dateAvailable)) return [];
    const [from, to] = [minutesOf(hours.from), minutesOf(hours.to)];
    const timeSlots = Array.from(
      { length: Math.floor((to - from) / EVERY) },
      (_, turn) => from + turn * EVERY,
    )
      .filter((minutes, turn) => !isLunch(minutes) && (turn + days + Number(provider.key)) % 3 !== 0)
      .map(minutes => ({ time: written(minutes), ta: `${dateAvailable}T${clock(minutes)}:00` }))
      .filter(({ ta }) => !taken.has(ta));
    return timeSlots.length ? [{ dateAvailable, timeSlots }] : [];
  });
}
