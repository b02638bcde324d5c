import { addHours } from 'date-fns/addHours';
import { formatPhoneNumber } from '@/format/formatPhoneNumber';
import { readDate } from '@/format/readDate';
import { PLAN_ZONE } from '@/format/zones';
import { sendEvent } from '@/services/analytics';
import type { ScheduledCall } from '@/services/member/careManagement';
import { fill } from '@/texts/fill';
import type { GeneralTexts } from '@/texts/general';
import { saveToCalendar } from './saveToCalendar';

/** The full hour in which a call begins, by the plan's clock; nothing for a date or time that makes no sense. */
function hourOf({ appointmentDate, appointmentTime }: ScheduledCall): Date | undefined {
  const [, hour, half = ''] = /^(\d{1,2}):\d{2}\s*([AP]M)?$/i.exec(appointmentTime.trim()) ?? [];
  if (!hour) return undefined;
  const isAfternoon = half.toUpperCase() === 'PM';
  const hours = half ? (Number(hour) % 12) + (isAfternoon ? 12 : 0) : Number(hour);
  return readDate(`${appointmentDate}T${String(hours).padStart(2, '0')}:00`, PLAN_ZONE);
}

/** As the statistics call it. */
const ENDS = {
  saved: 'User has successfully saved calendar date',
  canceled: 'User has cancelled calendar save',
};

/**
 * Offers a nurse's call to the member's calendar and tells how that ended, when the calendar tells. `time` is that of the
 * call as the member reads it.
 */
export async function handleCalendarSave(call: ScheduledCall, texts: GeneralTexts, time: string) {
  const startDate = hourOf(call);
  if (!startDate) return undefined;
  const end = await saveToCalendar(
    {
      title: texts.calendarCall,
      startDate,
      endDate: addHours(startDate, 1),
      // The entry covers the full hour: the time itself stands in it.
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
