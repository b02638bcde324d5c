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

/** Converts a time in this zone to a moment, unless the text contains its own offset. */
function momentIn(zone: string, text: string): Date {
  if (OFFSET.test(text)) return parseISO(text);
  const clock = parseISO(`${text}Z`);
  const before = (moment: Date) => new Date(+clock - zoneOffset(zone, moment) * 60_000);
  // Near a change of the clocks, the offset has to be looked up for the resulting moment.
  return isValid(clock) ? before(before(clock)) : clock;
}

/**
 * The day and time in a back end's text, whatever the phone's time zone: "2024-03-05" and "03/05/2024" are
 * the same day everywhere, and "2024-03-05T23:30-05:00" is half past eleven. If `zone` is given, the text is
 * a time in that zone, and the result is in the member's own.
 */
export function readDate(text: string, zone?: string): Date | undefined {
  const isMoment = zone !== undefined && text.includes(':');
  const date = isMoment ? momentIn(zone, text) : parseISO(asISO(text).replace(OFFSET, '$1'));
  return isValid(date) ? date : undefined;
}
