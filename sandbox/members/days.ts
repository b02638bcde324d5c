import { addDays } from 'date-fns/addDays';
import { addMonths } from 'date-fns/addMonths';
import { addYears } from 'date-fns/addYears';
import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import { isWeekend } from 'date-fns/isWeekend';
import { parseISO } from 'date-fns/parseISO';
import type { Language } from '../../src/services/member/session';

/** Whether this is a day that there is, such as "2026-03-05". Others would break every page that writes them. */
export const isDay = (date: string) => /^\d{4}-\d\d-\d\d$/.test(date) && isValid(parseISO(date));

/** Demo data counts from today, so that nothing goes stale. */
export const day = ({ years = 0, months = 0, days = 0 } = {}) =>
  format(addDays(addMonths(addYears(new Date(), years), months), days), 'yyyy-MM-dd');

export const monthsAfter = (date: string, months: number) =>
  format(addMonths(parseISO(date), months), 'yyyy-MM-dd');

/** The same, or the Monday after it: nobody works at a weekend. */
export const workingDay = (days: number): string =>
  isWeekend(addDays(new Date(), days)) ? workingDay(days + 1) : day({ days });

/** "04/12/1988", as members write their birthday, with the year first. */
export const isoDay = (written: string) => written.replace(/(\d+)\/(\d+)\/(\d+)/, '$3-$1-$2');

/** "1988-04-12" as members write their birthday. */
export const writtenDay = (iso: string) => iso.replace(/(\d+)-(\d+)-(\d+)/, '$2/$3/$1');

/** "2026-03-05" as letters write it: "Mar 5, 2026". */
export const dateInWords = (date: string, language: Language) =>
  new Date(`${date}T12:00:00`).toLocaleDateString(`${language}-US`, { dateStyle: 'medium' });

/** "10-15" as sentences say it, in any year: "October 15". */
export const inWords = (monthAndDay: string, language: Language) =>
  new Date(`2000-${monthAndDay}T12:00:00`).toLocaleDateString(`${language}-US`, {
    month: 'long',
    day: 'numeric',
  });

/** Plans begin with a month, and so do the times that their bills are for. */
export const startOfMonth = (months = 0) => day({ months }).replace(/..$/, '01');

/** Plans run with the calendar's year. */
export const newYear = (years = 0) => `${day({ years }).slice(0, 4)}-01-01`;

export const HOLIDAYS = ['01-01', '07-04', '12-25'];

/** The next day on which offices are closed, as letters write it: "July 4". */
export const nextHoliday = (language: Language) =>
  inWords([...HOLIDAYS].sort().find(date => date >= day().slice(5)) ?? '01-01', language);

/** Whether today is in a time of the year, which may reach into the next one. */
export function isInSeason({ from, to }: { from: string; to: string }) {
  const today = day().slice(5);
  return from <= to ? from <= today && today <= to : from <= today || today <= to;
}

/** Whether offices are closed on a day such as "2026-12-25". */
export const isHoliday = (date: string) => HOLIDAYS.includes(date.slice(5));
