import { addToCalendar, type CalendarEvent } from '@/native/device/calendar';
import type { GeneralTexts } from '@/texts/general';
import { settingsButton } from '../feedback/settingsButton';
import { showAlert } from '../feedback/showAlert';

const askForCalendar = (texts: GeneralTexts) =>
  showAlert({
    title: texts.calenderPermissionTitle,
    message: texts.calenderPermissionDesc,
    buttons: [{ title: texts.cancel, cancels: true }, ...settingsButton(texts.openSettings)],
    dismissable: false,
  });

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
