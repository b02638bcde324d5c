import { isValid } from 'date-fns/isValid';
import { lightFormat } from 'date-fns/lightFormat';
import { weakMapMemoize } from 'reselect';
import type { Language } from '@/services/member/session';
import { formatTime } from './formatTime';
import { readDate } from './readDate';

/** The styles in which members read dates. */
const styles = {
  /** March 5, 2024 */
  long: { year: 'numeric', month: 'long', day: 'numeric' },
  /** Mar 5, 2024 */
  medium: { year: 'numeric', month: 'short', day: 'numeric' },
  /** Tuesday, March 5 */
  weekday: { weekday: 'long', month: 'long', day: 'numeric' },
  /** March 5 */
  dayOfYear: { month: 'long', day: 'numeric' },
  /** Mar 5 */
  short: { month: 'short', day: 'numeric' },
  /** March 2024 */
  month: { year: 'numeric', month: 'long' },
} satisfies Record<string, Intl.DateTimeFormatOptions>;

type Style = keyof typeof styles;
/** Such as "MM/dd/yyyy" or "hh:mm aa": fixed formats for back ends and forms. */
type Pattern = `${string}yy${string}` | `${string}mm${string}`;

interface DateOptions {
  language?: Language;
  /** The time zone in which a time was written. It is then converted to the member's own. */
  zone?: string;
}

/** Cached, as creating a format is slow and lists need one per row. Works in all time zones: see `asDay`. */
const writerOf = weakMapMemoize(
  (language: Language, how: Style) =>
    new Intl.DateTimeFormat(`${language}-US`, { ...styles[how], timeZone: 'UTC' }),
);

/** Removes the comma from "martes, 5 de marzo", so that it fits into a sentence. */
const SPANISH_COMMA = /^(\p{L}+), (\d)/u;

/** The date on the member's own clock, as a day without a time zone. */
const asDay = (date: Date) => Date.UTC(date.getFullYear(), date.getMonth(), date.getDate());

const isStyle = (how: Style | Pattern): how is Style => how in styles;

/** Formats a date from a back end or from the phone; null if there is none. */
export function formatDate(
  value: string | Date | null | undefined,
  how: Style | Pattern,
  { language = 'en', zone }: DateOptions = {},
): string | null {
  const date = typeof value === 'string' ? readDate(value, zone) : value;
  if (!date || !isValid(date)) return null;
  return isStyle(how)
    ? writerOf(language, how).format(asDay(date)).replace(SPANISH_COMMA, '$1 $2')
    : formatTime(lightFormat(date, how), language);
}
