import { addHours } from 'date-fns/addHours';
import { isValid } from 'date-fns/isValid';
import { parseISO } from 'date-fns/parseISO';
import { setHours } from 'date-fns/setHours';
import { formatPhoneNumber } from '@/format/formatPhoneNumber';
import { sendEvent } from '@/services/analytics';
import type { ScheduledCall } from '@/services/member/careManagement';
import { fill } from '@/texts/fill';
import type { GeneralTexts } from '@/texts/general';
import { saveToCalendar } from './saveToCalendar';

/** The full hour in which a call begins; nothing for a date or time that makes no sense. */
function hourOf({ appointmentDate, appointmentTime }: ScheduledCall): Date | undefined {
  const day = parseISO(appointmentDate);
  const [, hour, half = ''] = /^(\d{1,2}):\d{2}\s*([AP]M)?$/i.exec(appointmentTime.trim()) ?? [];
  if (!isValid(day) || !hour) return undefined;
  const isAfternoon = half.toUpperCase() === 'PM';
  return setHours(day, half ? (Number(hour) % 12) + (isAfternoon ? 12 : 0) : Number(hour));
}

/** As the statistics call it. */
const ENDS = {
  saved: 'User has successfully saved calendar date',
  canceled: 'User has cancelled calendar save',
};

/** Offers a nurse's call to the member's calendar and tells how that ended, when the calendar tells. */
export async function handleCalendarSave(call: ScheduledCall, texts: GeneralTexts) {
  const startDate = hourOf(call);
  if (!startDate) return undefined;
  const end = await saveToCalendar(
    {
      title: texts.calendarCall,
      startDate,
      endDate: addHours(startDate, 1),
      // The entry covers the full hour: the time itself stands in it.
      notes: `${call.appointmentTime}. ${fill(texts.calendarNumber, {
        number: formatPhoneNumber(call.phoneNumber) ?? call.phoneNumber,
      })}`,
    },
    texts,
  );
  if (end) sendEvent('scheduleDetails', ENDS[end]);
  return end;
}
