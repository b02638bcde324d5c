import { Platform } from 'react-native';

export interface CalendarEvent {
  title: string;
  startDate: Date;
  endDate: Date;
  /** An address that map apps can find. */
  location?: string;
  notes?: string;
}

/** Lets the member save an event in the calendar's own form. Android and browsers report no outcome. */
export async function addToCalendar(event: CalendarEvent): Promise<'saved' | 'canceled' | undefined> {
  const { createEventInCalendarAsync, requestCalendarPermissionsAsync } = await import(
    'expo-calendar/legacy'
  );
  const open = () => createEventInCalendarAsync(event);
  // Older iPhones open the form only for apps with access to the calendar.
  const ask = () => requestCalendarPermissionsAsync().then(open);
  const { action } = await (Platform.OS === 'ios' ? open().catch(ask) : open());
  return action === 'saved' || action === 'canceled' ? action : undefined;
}
