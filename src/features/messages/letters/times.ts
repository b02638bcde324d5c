import { formatDate } from '@/format/formatDate';
import { PLAN_ZONE } from '@/format/zones';
import type { Language } from '@/services/member/session';

type Time = string | Date | null | undefined;

interface Reader {
  language?: Language;
  zone?: string;
}

/** The message centre sends times in the plan's time zone. Members see their own. */
const EASTERN = { zone: PLAN_ZONE };

const inWords = (time: Time, day: 'long' | 'medium', reader: Reader) =>
  [formatDate(time, day, reader), formatDate(time, 'h:mm aa', reader)].filter(Boolean).join(', ');

/** In Spanish, the month is written out, because the numbers would be read as day and month. */
const inFigures = (time: Time, reader: Reader) =>
  reader.language === 'es'
    ? inWords(time, 'medium', reader)
    : (formatDate(time, 'MM/dd/yy hh:mm aa', reader) ?? '');

/** "03/05/24 02:07 PM" */
export const getDayAndTime = (time?: string | null, language?: Language): string =>
  inFigures(time, { ...EASTERN, language });

/** "2024-03-05" */
export const getDay = (time?: string | null): string => formatDate(time, 'yyyy-MM-dd', EASTERN) ?? '';

/** The time of a draft contains its time zone or comes from the device. */
function readDraft(time?: string | null) {
  const written = new Date(time ?? '');
  return Number.isNaN(+written) ? null : written;
}

export const getDraftDayAndTime = (time?: string | null, language?: Language): string =>
  inFigures(readDraft(time), { language });

/** For screen readers, which would read the numbers as a fraction: "March 5, 2024, 2:07 PM" */
export const sayDayAndTime = (time?: string | null, isDraft = false, language?: Language): string =>
  inWords(isDraft ? readDraft(time) : time, 'long', { ...EASTERN, language });
