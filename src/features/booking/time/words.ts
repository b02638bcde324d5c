import { formatDate } from '@/format/formatDate';
import { formatTime } from '@/format/formatTime';
import type { TimeSlot } from '@/services/member/appointments';
import type { Language } from '@/services/member/session';

/** Slots such as "2026-12-29T09:00:00" are in the office's time zone, wherever the phone is. */
export const dayOfSlot = ({ ta = '' }: TimeSlot) => ta.slice(0, 10);

/**
 * Such as "Tuesday, December 29, 9:00 AM". With `useTimeThere`, the time zone is added if the phone is in another one.
 */
export const slotInWords = (
  slot: TimeSlot,
  language: Language,
  timeThere = (time: string, _day: string) => formatTime(time, language),
) =>
  [formatDate(dayOfSlot(slot), 'weekday', { language }), timeThere(slot.time ?? '', dayOfSlot(slot))]
    .filter(Boolean)
    .join(', ');
