import { isValid } from 'date-fns/isValid';
import { parseISO } from 'date-fns/parseISO';
import { zoneOffset } from './zoneOffset';

const OFFSET = /(\d{2}:\d{2}.*?)(?:Z|[+-]\d{2}:?\d{2})$/i;
const SLASHES = /^(\d{1,2})\/(\d{1,2})\/(\d{4})$/;

/** "3/5/2024" as "2024-03-05". */
const asISO = (text: string) =>
  text.replace(SLASHES, (_text, month: string, day: string, year: string) =>
    [year, month.padStart(2, '0'), day.padStart(2, '0')].join('-'),
  );

/** The moment at which a clock of that zone shows this time, unless the text tells its own offset. */
function momentIn(zone: string, text: string): Date {
  if (OFFSET.test(text)) return parseISO(text);
  const clock = parseISO(`${text}Z`);
  const before = (moment: Date) => new Date(+clock - zoneOffset(zone, moment) * 60_000);
  // Near a change of the clocks, only the moment itself tells the offset that holds then.
  return isValid(clock) ? before(before(clock)) : clock;
}

/**
 * The day and hour that a back end's text tells, whatever zone the phone is in: "2024-03-05" and "03/05/2024" are that
 * day everywhere, and "2024-03-05T23:30-05:00" is half past eleven. With a zone, the text is a moment that was written
 * there, and the answer is the member's own time.
 */
export function readDate(text: string, zone?: string): Date | undefined {
  const isMoment = zone !== undefined && text.includes(':');
  const date = isMoment ? momentIn(zone, text) : parseISO(asISO(text).replace(OFFSET, '$1'));
  return isValid(date) ? date : undefined;
}
