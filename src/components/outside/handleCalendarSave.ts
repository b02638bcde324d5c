import { addHours } from 'date-fns/addHours';
import { formatPhoneNumber } from '@/format/formatPhoneNumber';
import { readDate } from '@/format/readDate';
import { PLAN_ZONE } from '@/format/zones';
import { sendEvent } from '@/services/analytics';
import type { ScheduledCall } from '@/services/member/careManagement';
import { fill } from '@/texts/fill';
import type { GeneralTexts } from '@/texts/general';
import { saveToCalendar } from './saveToCalendar';

/** The full hour in which a call begins, in the plan's time zone; undefined for an invalid date or time. */
function hourOf({ appointmentDate, appointmentTime }: ScheduledCall): Date | undefined {
  const [, hour, half = ''] = /^(\d{1,2}):\d{2}\s*([AP]M)?$/i.exec(appointmentTime.trim()) ?? [];
  if (!hour) return undefined;
  const isAfternoon = half.toUpperCase() === 'PM';
  const hours = half ? (Number(hour) % 12) + (isAfternoon ? 12 : 0) : Number(hour);
  return readDate(`${appointmentDate}T${String(hours).padStart(2, '0')}:00`, PLAN_ZONE);
}

/** The names that the statistics use. */
const ENDS = {
  saved: 'User has successfully saved calendar date',
  canceled: 'User has cancelled calendar save',
};

/**
 * Offers to save a nurse's call in the member's calendar, and shows the outcome if the calendar reports it.
 * `time` is the time as shown to the member.
 */
export async function handleCalendarSave(call: ScheduledCall, texts: GeneralTexts, time: string) {
  const startDate = hourOf(call);
  if (!startDate) return undefined;
  const end = await saveToCalendar(
    {
      title: texts.calendarCall,
      startDate,
      endDate: addHours(startDate, 1),
      // The event covers the full hour, so the notes contain the exact time.
      notes: fill(`[time]. ${texts.calendarNumber}`, {
        time,
        number: formatPhoneNumber(call.phoneNumber) ?? call.phoneNumber,
      }),
    },
    texts,
  );
  if (end) sendEvent('scheduleDetails', ENDS[end]);
  return end;
}
