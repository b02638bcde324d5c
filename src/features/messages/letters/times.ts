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

/** A draft's time tells its own zone or was written on the device. */
function readDraft(time?: string | null) {
  const written = new Date(time ?? '');
  return Number.isNaN(+written) ? null : written;
}

export const getDraftDayAndTime = (time?: string | null, language?: Language): string =>
  formatDate(readDraft(time), PATTERN, { language }) ?? '';

/** For whoever hears it, and would take the figures for a fraction: "March 5, 2024, 2:07 PM" */
export const sayDayAndTime = (time?: string | null, isDraft = false, language?: Language): string =>
  (['long', 'h:mm aa'] as const)
    .map(how => formatDate(isDraft ? readDraft(time) : time, how, { ...EASTERN, language }))
    .filter(Boolean)
    .join(', ');
