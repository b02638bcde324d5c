import { saveFile } from '../files/files.web';
import type { CalendarEvent } from './calendar';

const stamp = (date: Date) => date.toISOString().replace(/[-:]|\.\d+/g, '');
const escaped = (text: string) => text.replace(/[\\;,]/g, '\\$&').replace(/\n/g, '\\n');

/** Browsers pass the event to the member's calendar as a file. */
export async function addToCalendar({ title, startDate, endDate, location = '', notes = '' }: CalendarEvent) {
  const lines = [
    'BEGIN:VCALENDAR',
    'VERSION:2.0',
    'PRODID:member-app',
    'BEGIN:VEVENT',
    // The title is included because a call and a visit may begin at the same time.
    `UID:${stamp(startDate)}-${encodeURIComponent(title)}@member-app`,
    `DTSTAMP:${stamp(new Date())}`,
    `DTSTART:${stamp(startDate)}`,
    `DTEND:${stamp(endDate)}`,
    `SUMMARY:${escaped(title)}`,
    ...(location ? [`LOCATION:${escaped(location)}`] : []),
    `DESCRIPTION:${escaped(notes)}`,
    'END:VEVENT',
    'END:VCALENDAR',
  ];
  await saveFile({ text: lines.join('\r\n'), title, extension: 'ics' });
  return undefined;
}
