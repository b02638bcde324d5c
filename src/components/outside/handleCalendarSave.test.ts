import { addHours } from 'date-fns/addHours';
import { addToCalendar } from '@/native/device/calendar';
import { builtInTexts } from '@/texts/builtIn';
import { showAlert } from '../feedback/showAlert';
import { handleCalendarSave } from './handleCalendarSave';

jest.mock('@/native/device/calendar', () => ({ addToCalendar: jest.fn() }));
jest.mock('../feedback/showAlert', () => ({ showAlert: jest.fn() }));

const calendar = jest.mocked(addToCalendar);
const texts = builtInTexts.general;
const save = (appointmentDate: string, appointmentTime: string, said = appointmentTime) =>
  handleCalendarSave({ appointmentDate, appointmentTime, phoneNumber: '555-0102' }, texts, said);

beforeEach(() => jest.clearAllMocks());

test.each([
  ['2026-03-05', '1:30 PM', '2026-03-05T13:00-05:00'],
  ['2026-03-05', '12:00 PM', '2026-03-05T12:00-05:00'],
  ['2026-03-05', '3:12 PM', '2026-03-05T15:00-05:00'],
  ['2026-03-05', '10:30 AM', '2026-03-05T10:00-05:00'],
  ['2026-03-05', '12:15 AM', '2026-03-05T00:00-05:00'],
  // The night in which the clocks change.
  ['2026-03-08', '2:00 PM', '2026-03-08T14:00-04:00'],
])('a call on %s at %s takes the hour from %s, wherever the phone is', async (date, time, start) => {
  await save(date, time);
  expect(calendar).toHaveBeenCalledWith({
    title: 'Scheduled Call',
    startDate: new Date(start),
    endDate: addHours(new Date(start), 1),
    notes: `${time}. We’ll call you at: 555-0102`,
  });
});

test('the entry tells the time as the member reads it', async () => {
  await save('2026-03-05', '1:30 PM', '1:30 p. m.');
  expect(calendar.mock.calls[0]?.[0].notes).toBe('1:30 p. m. We’ll call you at: 555-0102');
});

test.each([
  ['03/05/2026', '1:30 PM'],
  ['2026-03-05', 'noon'],
  ['2026-02-30', '1:30 PM'],
])('a call on %s at %s is not offered to the calendar', async (date, time) => {
  expect(await save(date, time)).toBeUndefined();
  expect(calendar).not.toHaveBeenCalled();
});

test('the member learns how it ended, and where to allow the calendar', async () => {
  calendar.mockResolvedValueOnce('canceled').mockResolvedValueOnce(undefined).mockRejectedValueOnce('denied');
  for (let call = 0; call < 3; call++) await save('2026-03-05', '1:30 PM');
  expect(jest.mocked(showAlert).mock.calls.map(([{ title }]) => title)).toEqual([
    texts.calendarCanceled,
    texts.calenderPermissionTitle,
  ]);
});
