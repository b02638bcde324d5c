import { addDays } from 'date-fns/addDays';
import { addMonths } from 'date-fns/addMonths';
import { addYears } from 'date-fns/addYears';
import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import { isWeekend } from 'date-fns/isWeekend';
import { parseISO } from 'date-fns/parseISO';
import type { Language } from '../../src/services/member/session';

/** Whether this is a real day, such as "2026-03-05". Others would break every page that shows them. */
export const isDay = (date: string) => /^\d{4}-\d\d-\d\d$/.test(date) && isValid(parseISO(date));

/** A day relative to today, so that demo data is always up to date. */
export const day = ({ years = 0, months = 0, days = 0 } = {}) =>
  format(addDays(addMonths(addYears(new Date(), years), months), days), 'yyyy-MM-dd');

export const monthsAfter = (date: string, months: number) =>
  format(addMonths(parseISO(date), months), 'yyyy-MM-dd');

/** That day or, at a weekend or on a holiday, the next one on which offices work. */
export const workingDay = (days: number): string =>
  isWeekend(addDays(new Date(), days)) || isHoliday(day({ days })) ? workingDay(days + 1) : day({ days });

/** Changes "04/12/1988", as members write their birthday, to "1988-04-12". */
export const isoDay = (written: string) => written.replace(/(\d+)\/(\d+)\/(\d+)/, '$3-$1-$2');

/** Changes "1988-04-12" to "04/12/1988", as members write their birthday. */
export const writtenDay = (iso: string) => iso.replace(/(\d+)-(\d+)-(\d+)/, '$2/$3/$1');

/** Changes "2026-03-05" to "Mar 5, 2026", as in letters. */
export const dateInWords = (date: string, language: Language) =>
  new Date(`${date}T12:00:00`).toLocaleDateString(`${language}-US`, { dateStyle: 'medium' });

/** Changes "10-15" to "October 15", as in a sentence about any year. */
export const inWords = (monthAndDay: string, language: Language) =>
  new Date(`2000-${monthAndDay}T12:00:00`).toLocaleDateString(`${language}-US`, {
    month: 'long',
    day: 'numeric',
  });

/** Plans start on the first day of a month, and so do the periods of their bills. */
export const startOfMonth = (months = 0) => day({ months }).replace(/..$/, '01');

/** Plan years are calendar years. */
export const newYear = (years = 0) => `${day({ years }).slice(0, 4)}-01-01`;

export const HOLIDAYS = ['01-01', '07-04', '12-25'];

/** The next day on which offices are closed, such as "July 4". */
export const nextHoliday = (language: Language) =>
  inWords([...HOLIDAYS].sort().find(date => date >= day().slice(5)) ?? '01-01', language);

/** Whether today is in a season, which may include the new year. */
export function isInSeason({ from, to }: { from: string; to: string }) {
  const today = day().slice(5);
  return from <= to ? from <= today && today <= to : from <= today || today <= to;
}

/** Whether offices are closed on a day such as "2026-12-25". */
export const isHoliday = (date: string) => HOLIDAYS.includes(date.slice(5));
