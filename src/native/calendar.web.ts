import type { CalendarEvent } from './calendar';
import { saveFile } from './files.web';

const moment = (date: Date) => date.toISOString().replace(/[-:]|\.\d+/g, '');
const escaped = (text: string) => text.replace(/[\\;,]/g, '\\$&').replace(/\n/g, '\\n');

/** Browsers hand the event to the member's calendar as a file. */
export async function addToCalendar({ title, startDate, endDate, notes = '' }: CalendarEvent) {
  const lines = [
    'BEGIN:VCALENDAR',
    'VERSION:2.0',
    'PRODID:member-app',
    'BEGIN:VEVENT',
    `UID:${moment(startDate)}@member-app`,
    `DTSTAMP:${moment(new Date())}`,
    `DTSTART:${moment(startDate)}`,
    `DTEND:${moment(endDate)}`,
    `SUMMARY:${escaped(title)}`,
    `DESCRIPTION:${escaped(notes)}`,
    'END:VEVENT',
    'END:VCALENDAR',
  ];
  await saveFile({ text: lines.join('\r\n'), title, extension: 'ics', type: 'text/calendar' });
  return undefined;
}
