import { addHours } from 'date-fns/addHours';
import { isValid } from 'date-fns/isValid';
import { parseISO } from 'date-fns/parseISO';
import { setHours } from 'date-fns/setHours';
import { formatPhoneNumber } from '@/format/formatPhoneNumber';
import { addToCalendar } from '@/native/calendar';
import { hasDeviceSettings, openDeviceSettings } from '@/native/deviceSettings';
import type { ScheduledCall } from '@/services/member/careManagement';
import { fill } from '@/texts/fill';
import type { GeneralTexts } from '@/texts/general';
import { showAlert } from '../feedback/showAlert';

/** The full hour in which a call begins; nothing for a date or time that makes no sense. */
function hourOf({ appointmentDate, appointmentTime }: ScheduledCall): Date | undefined {
  const day = parseISO(appointmentDate);
  const [, hour, half = ''] = /^(\d{1,2}):\d{2}\s*([AP]M)?$/i.exec(appointmentTime.trim()) ?? [];
  if (!isValid(day) || !hour) return undefined;
  const isAfternoon = half.toUpperCase() === 'PM';
  return setHours(day, half ? (Number(hour) % 12) + (isAfternoon ? 12 : 0) : Number(hour));
}

function askForCalendar(texts: GeneralTexts) {
  const openSettings = { title: texts.openSettings, onPress: () => openDeviceSettings('app') };
  showAlert({
    title: texts.calenderPermissionTitle,
    message: texts.calenderPermissionDesc,
    buttons: [{ title: texts.cancel, cancels: true }, ...(hasDeviceSettings ? [openSettings] : [])],
    dismissable: false,
  });
}

/** Offers a nurse's call to the member's calendar and tells how that ended, when the calendar tells. */
export async function handleCalendarSave(call: ScheduledCall, texts: GeneralTexts) {
  const startDate = hourOf(call);
  if (!startDate) return undefined;
  try {
    const answer = await addToCalendar({
      title: texts.calendarCall,
      startDate,
      endDate: addHours(startDate, 1),
      notes: fill(texts.calendarNumber, {
        number: formatPhoneNumber(call.phoneNumber) ?? call.phoneNumber,
      }),
    });
    if (answer) showAlert({ title: answer === 'saved' ? texts.calendarSaved : texts.calendarCanceled });
    return answer;
  } catch {
    askForCalendar(texts);
    return undefined;
  }
}
