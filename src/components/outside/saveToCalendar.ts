import { addToCalendar, type CalendarEvent } from '@/native/calendar';
import { hasDeviceSettings, openDeviceSettings } from '@/native/deviceSettings';
import type { GeneralTexts } from '@/texts/general';
import { showAlert } from '../feedback/showAlert';

function askForCalendar(texts: GeneralTexts) {
  const openSettings = { title: texts.openSettings, onPress: () => openDeviceSettings('app') };
  showAlert({
    title: texts.calenderPermissionTitle,
    message: texts.calenderPermissionDesc,
    buttons: [{ title: texts.cancel, cancels: true }, ...(hasDeviceSettings ? [openSettings] : [])],
    dismissable: false,
  });
}

/** Offers an event to the member's calendar and tells how that ended, when the calendar tells. */
export async function saveToCalendar(
  event: CalendarEvent,
  texts: GeneralTexts,
  ends: { saved: string; canceled: string } = {
    saved: texts.calendarSaved,
    canceled: texts.calendarCanceled,
  },
) {
  try {
    const answer = await addToCalendar(event);
    if (answer) showAlert({ title: ends[answer] });
    return answer;
  } catch {
    askForCalendar(texts);
    return undefined;
  }
}
