import { formatDate } from '@/format/formatDate';
import type { Language } from '@/services/member/session';

const PATTERN = 'MM/dd/yy hh:mm aa';
/** The message centre writes its times in the east; members read their own. */
const EASTERN = { zone: 'America/New_York' };

/** "03/05/24 02:07 PM" */
export const getDayAndTime = (time?: string | null, language?: Language): string =>
  formatDate(time, PATTERN, { ...EASTERN, language }) ?? '';

/** "2024-03-05" */
export const getDay = (time?: string | null): string => formatDate(time, 'yyyy-MM-dd', EASTERN) ?? '';

/** A draft's time, which tells its own zone or was written on the device. */
export function getDraftDayAndTime(time?: string | null, language?: Language): string {
  const written = time ? new Date(time) : null;
  return written && !Number.isNaN(+written) ? (formatDate(written, PATTERN, { language }) ?? '') : '';
}
