import { formatDate } from '@/format/formatDate';
import { PLAN_ZONE } from '@/format/zones';
import type { Language } from '@/services/member/session';

type Time = string | Date | null | undefined;

interface Reader {
  language?: Language;
  zone?: string;
}

/** The message centre writes its times by the plan's clock; members read their own. */
const EASTERN = { zone: PLAN_ZONE };

const inWords = (time: Time, day: 'long' | 'medium', reader: Reader) =>
  [formatDate(time, day, reader), formatDate(time, 'h:mm aa', reader)].filter(Boolean).join(', ');

/** Who reads Spanish would take the month for the day. */
const inFigures = (time: Time, reader: Reader) =>
  reader.language === 'es'
    ? inWords(time, 'medium', reader)
    : (formatDate(time, 'MM/dd/yy hh:mm aa', reader) ?? '');

/** "03/05/24 02:07 PM" */
export const getDayAndTime = (time?: string | null, language?: Language): string =>
  inFigures(time, { ...EASTERN, language });

/** "2024-03-05" */
export const getDay = (time?: string | null): string => formatDate(time, 'yyyy-MM-dd', EASTERN) ?? '';

/** A draft's time tells its own zone or was written on the device. */
function readDraft(time?: string | null) {
  const written = new Date(time ?? '');
  return Number.isNaN(+written) ? null : written;
}

export const getDraftDayAndTime = (time?: string | null, language?: Language): string =>
  inFigures(readDraft(time), { language });

/** For whoever hears it, and would take the figures for a fraction: "March 5, 2024, 2:07 PM" */
export const sayDayAndTime = (time?: string | null, isDraft = false, language?: Language): string =>
  inWords(isDraft ? readDraft(time) : time, 'long', { ...EASTERN, language });
