import { formatDate } from '@/format/formatDate';

const PATTERN = 'MM/dd/yy hh:mm aa';

/** A time of the message centre, which is written in Eastern time, as the member's own: "03/05/24 02:07 PM". */
export const getDayAndTime = (time?: string | null): string =>
  formatDate(time, PATTERN, { zone: 'America/New_York' }) ?? '';

/** A draft's time, which tells its own zone or was written on the device. */
export function getDraftDayAndTime(time?: string | null): string {
  const written = time ? new Date(time) : null;
  return written && !Number.isNaN(+written) ? (formatDate(written, PATTERN) ?? '') : '';
}
