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

/** Offers to save an event in the member's calendar, and shows the outcome if the calendar reports it. */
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
