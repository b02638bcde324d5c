import { isValid } from 'date-fns/isValid';
import { lightFormat } from 'date-fns/lightFormat';
import { weakMapMemoize } from 'reselect';
import type { Language } from '@/services/member/session';
import { formatTime } from './formatTime';
import { readDate } from './readDate';

/** How members read a date in their language. */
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
/** Such as "MM/dd/yyyy" or "hh:mm aa": figures in an order of their own, for back ends and forms. */
type Pattern = `${string}yy${string}` | `${string}mm${string}`;

interface DateOptions {
  language?: Language;
  /** Where a moment was written; it is then told in the member's own time. */
  zone?: string;
}

/** Takes long to make, and lists need the same one for each row. A phone that travels needs no other: see `asDay`. */
const writerOf = weakMapMemoize(
  (language: Language, how: Style) =>
    new Intl.DateTimeFormat(`${language}-US`, { ...styles[how], timeZone: 'UTC' }),
);

/** "El martes 5 de marzo" has no comma, as the day stands in a sentence. */
const SPANISH_COMMA = /^(\p{L}+), (\d)/u;

/** The date that a clock beside the member shows, as a day without zones. */
const asDay = (date: Date) => Date.UTC(date.getFullYear(), date.getMonth(), date.getDate());

const isStyle = (how: Style | Pattern): how is Style => how in styles;

/** Writes a date of a back end, or one of the phone's own; null when there is none to read. */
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
