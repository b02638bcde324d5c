import { formatDate } from '@/format/formatDate';
import { formatTime } from '@/format/formatTime';
import type { TimeSlot } from '@/services/member/appointments';
import type { Language } from '@/services/member/session';

/** "2026-12-29T09:00:00" is a day and a time by the office's clock, wherever the phone is. */
export const dayOfSlot = ({ ta = '' }: TimeSlot) => ta.slice(0, 10);

/** "Tuesday, December 29, 9:00 AM". With `useTimeThere`, a phone in another zone says whose time it is. */
export const slotInWords = (
  slot: TimeSlot,
  language: Language,
  timeThere = (time: string, _day: string) => formatTime(time, language),
) =>
  [formatDate(dayOfSlot(slot), 'weekday', { language }), timeThere(slot.time ?? '', dayOfSlot(slot))]
    .filter(Boolean)
    .join(', ');
