import { tz } from '@date-fns/tz';
import { isValid } from 'date-fns/isValid';
import { parseISO } from 'date-fns/parseISO';

const OFFSET = /(\d{2}:\d{2}.*?)(?:Z|[+-]\d{2}:?\d{2})$/i;
const SLASHES = /^(\d{1,2})\/(\d{1,2})\/(\d{4})$/;

/** "3/5/2024" as "2024-03-05". */
const asISO = (text: string) =>
  text.replace(SLASHES, (_text, month: string, day: string, year: string) =>
    [year, month.padStart(2, '0'), day.padStart(2, '0')].join('-'),
  );

/**
 * The day and hour that a back end's text tells, whatever zone the phone is in: "2024-03-05" and "03/05/2024" are that
 * day everywhere, and "2024-03-05T23:30-05:00" is half past eleven. With a zone, the text is a moment that was written
 * there, and the answer is the member's own time.
 */
export function readDate(text: string, zone?: string): Date | undefined {
  const isMoment = zone !== undefined && text.includes(':');
  const date = isMoment
    ? new Date(+parseISO(text, { in: tz(zone) }))
    : parseISO(asISO(text).replace(OFFSET, '$1'));
  return isValid(date) ? date : undefined;
}
