import { act, fireEvent, screen } from '@testing-library/react-native';
import { enter, openApp } from '@/app/appForTest';
import { pressPhoneBack } from '@/app/phoneBackForTest';
import { press, pressText, shown } from '@/app/signedInForTest';
import { readDate } from '@/format/readDate';
import { PLAN_ZONE } from '@/format/zones';
import { careManagement, nextCallOf } from '@/member/careManagement';
import { hasYearlyTexts } from '@/member/plan/medicareYears';
import { NavigationService } from '@/navigation/NavigationService';
import { careManagementOperations } from '@/services/member/careManagement';
import { answered, memberAsks } from '../../../sandbox/askForTest';
import { day, workingDay } from '../../../sandbox/members/days';
import { forgetAll, memoryOf } from '../../../sandbox/memory';
import { behaveWell, orderMisbehaviour } from '../../../sandbox/misbehaviour';
import { TIMES } from '../../../sandbox/services/nurses';
import { careManagement as words } from '../../../sandbox/texts/en/care';
import { programTexts } from './landing/programTexts';
import { openDays, startOf } from './scheduler/days';

beforeEach(behaveWell);

test('nurses call on working days, whatever way these are written', () => {
  const availableDates = [
    '03/17/2026',
    '2026-03-16',
    '2026-03-14',
    '2026-03-18T00:00:00Z',
    'soon',
    '03/19/2026',
  ];
  expect(openDays({ availableDates, holidays: [{ date: '03/19/2026' }] })).toEqual([
    '2026-03-16',
    '2026-03-17',
    '2026-03-18',
  ]);
  expect(new Date(startOf('2026-03-16')).toISOString()).toBe('2026-03-16T00:00:00.000Z');
});

test.each([
  ['01/01/2026', true],
  ['2027-01-01', true],
  ['01-01-2026', true],
  ['2025-12-31', false],
  ['2026/01/01', false],
  [undefined, false],
])('Medicare plans have texts for each year since 2026, one that began on %s: %p', (start, has) =>
  expect(hasYearlyTexts(start)).toBe(has),
);

test('members read the words of their segment and year, and hear their own stories', () => {
  const texts = { ...words, memberM2027: 'A member in 2027' };
  const others = programTexts(texts, { isMedicare: false });
  expect(others.say('member')).toBe('A member of your plan');
  expect(others.quotes).toHaveLength(5);
  expect(others.stories.map(({ title, video }) => [title, video])).toEqual([
    ['Rosa, 41', 'benefits'],
    ['Martin, 58', ''],
  ]);
  const medicare = programTexts(texts, { isMedicare: true });
  expect(medicare.say('member')).toBe('A Medicare member of your plan');
  expect(medicare.quotes).toHaveLength(2);
  expect(medicare.stories.map(({ title }) => title)).toEqual(['Elsie, 79']);
  expect(programTexts(texts, { isMedicare: true, year: '2027' }).say('member')).toBe('A member in 2027');
});

async function open(member: string, params = {}) {
  forgetAll();
  const app = await openApp();
  await enter(app.store, member);
  await act(() => NavigationService.navigate('careManagement', params));
  return app;
}
const chooseTime = async (place: number) => {
  await screen.findAllByRole('radio', { name: /[AP]M$/ });
  const free = screen.getAllByRole('radio', { name: /^\d+:\d+ [AP]M$/, disabled: false });
  await press(free[place]);
};
const callsOf = (app: { store: { getState: () => object } }) =>
  careManagement.read(app.store.getState()).scheduledCallsSuccess?.data ?? [];

test('a call is arranged once, also when its answer is lost', async () => {
  const app = await open('carl');
  await press((await screen.findAllByText('Schedule a call'))[0]);
  await shown('When should we call you?');
  await chooseTime(0);
  await pressText('Next');
  await shown(/^We’ll call \(/);
  orderMisbehaviour({ operation: 'scheduleCall', done: true, status: 504, once: true });
  await pressText('Schedule a call');
  await pressText('Try again');
  await shown('Your call is scheduled');
  expect(callsOf(app)).toHaveLength(1);
  // The phone's back button must do the same as the page's, and not return to the scheduled call.
  await pressPhoneBack();
  await shown('Meet your nurse');
});

const chooseMatter = async (name: string) =>
  press(await screen.findByRole('radio', { name: new RegExp(`^${name}`) }));

test('a call at another time is about the same', async () => {
  await open('carl', { screen: 'scheduler' });
  await chooseTime(0);
  await pressText('Next');
  await chooseMatter('Behavioral Health Case Management');
  await fireEvent.changeText(screen.getByLabelText(words.notes), 'I can’t sleep.');
  await pressText('Schedule a call');
  await pressText('Move the call');
  await chooseTime(1);
  await pressText('Next');
  await screen.findByRole('radio', { name: /^Behavioral Health/, checked: true });
  expect(screen.getByLabelText(words.notes).props.value).toBe('I can’t sleep.');
});

test('nobody keeps the time of a call that has passed', async () => {
  const call = { appointmentId: '1', appointmentDate: '2020-01-02', phoneNumber: '2025550101' };
  await open('carl', { screen: 'scheduler', appointmentData: { ...call, appointmentTime: '9:00 AM' } });
  await screen.findAllByRole('radio', { name: /[AP]M$/ });
  expect(screen.queryByRole('radio', { name: /[AP]M$/, checked: true })).toBeNull();
});

test('a time that somebody else took is named, and everything else stays', async () => {
  await open('carl', { screen: 'scheduler' });
  await chooseTime(0);
  await pressText('Next');
  await pressText('Another number');
  await fireEvent.changeText(screen.getByLabelText('Phone number'), '555');
  await pressText('Schedule a call');
  await shown('Write a number with ten digits.');
  await fireEvent.changeText(screen.getByLabelText('Phone number'), '(202) 555-0177');
  // In the meantime, the whole week is booked up.
  const taken = memoryOf({ userId: 'nurses' }).get('taken', () => new Set<string>());
  for (const days of [1, 2, 3, 4, 5, 6, 7]) for (const time of TIMES) taken.add(`${day({ days })} ${time}`);
  await pressText('Schedule a call');
  await shown(/Somebody else has just taken/);
  await shown(/^No free times on this day/);
});

test('a call that is moved keeps its time and number while the member looks for another', async () => {
  const app = await open('jo', { screen: 'scheduler', appointmentId: '1' });
  await shown(/, at 1:30 PM/);
  await shown('Cancel the call');
  await pressText('Next');
  await shown(/^We’ll call \(202\) /);
  await pressText('Another number');
  await fireEvent.changeText(screen.getByLabelText('Phone number'), '(202) 555-0177');
  await pressText('Schedule a call');
  // The app doesn't know what that call was about.
  await shown(words.notesAgain);
  await shown('Choose what the call is about.');
  await chooseMatter('Supportive Care');
  orderMisbehaviour({ operation: 'scheduleCall', status: 504, once: true });
  await pressText('Schedule a call');
  // The member's earlier call at the same time must not be mistaken for the requested one.
  await pressText('Try again');
  await shown('Your call is scheduled');
  expect(callsOf(app)).toMatchObject([{ appointmentTime: '1:30 PM', phoneNumber: '2025550177' }]);

  await pressText('Move the call');
  await shown(/, at 1:30 PM/);
});

test('the call that stands is not taken for the one at another time whose answer was lost', async () => {
  const app = await open('jo', { screen: 'scheduler', appointmentId: '1' });
  await shown(/, at 1:30 PM/);
  await chooseTime(0);
  await pressText('Next');
  await chooseMatter('Supportive Care');
  orderMisbehaviour({ operation: 'scheduleCall', status: 504, once: true });
  await pressText('Schedule a call');
  await pressText('Try again');
  await shown('Your call is scheduled');
  expect(callsOf(app)).not.toMatchObject([{ appointmentTime: '1:30 PM' }]);
});

test('whoever has a call and asks for another sees the one that they would give up', async () => {
  await open('jo', { screen: 'scheduler' });
  await shown(/, at 1:30 PM/);
  await shown('Cancel the call');
});

test('who can’t see whether a nurse calls already reads what a new call does to it', async () => {
  orderMisbehaviour({ operation: 'getScheduledCalls', status: 500 });
  await open('jo', { screen: 'scheduler' });
  await shown(/^We couldn’t check whether a call is scheduled already/);
  behaveWell();
  await pressText('Try again');
  await shown('Cancel the call');
  expect(screen.queryByText(/^We couldn’t check/)).toBeNull();
});

test('nobody goes on to a new call before they can see the one that it replaces', async () => {
  orderMisbehaviour({ operation: 'getScheduledCalls', slow: 2000 });
  await open('jo', { screen: 'scheduler' });
  await chooseTime(0);
  await pressText('Next');
  await shown('Cancel the call');
  await pressText('Next');
  await shown(/^We’ll call \(/);
});

test('a call stands on the home of who signs in on another phone, and no longer once its day is over', async () => {
  forgetAll();
  const ask = memberAsks('ada');
  const date = workingDay(4);
  const hours = await answered(ask, careManagementOperations.getNurseHours, startOf(date));
  await answered(ask, careManagementOperations.scheduleCall, {
    firstName: 'Ada',
    lastName: 'Sample',
    contractId: 'C1001',
    appointmentDate: date,
    appointmentTime: hours.data?.scheduleTimes.find(({ available }) => available)?.time ?? '',
    phoneNumber: '2025550101',
    notes: '',
  });
  await enter((await openApp()).store, 'ada');
  await shown('A nurse will call you');
  const call = { appointmentDate: date, appointmentTime: '9:00 AM', phoneNumber: '2025550101' };
  expect(nextCallOf([{ ...call, appointmentDate: '2020-01-02' }, call])).toBe(call);
  expect(nextCallOf([{ ...call, appointmentDate: '2020-01-02' }])).toBeUndefined();

  // Nurses may be up to an hour late. After that, the next call is shown.
  const later = { ...call, appointmentTime: '3:00 PM' };
  const atNurses = (time: string) => Number(readDate(`${date}T${time}`, PLAN_ZONE));
  jest.useFakeTimers({ now: atNurses('09:59') });
  expect(nextCallOf([call, later])).toBe(call);
  jest.setSystemTime(atNurses('10:01'));
  expect(nextCallOf([call, later])).toBe(later);
  expect(nextCallOf([call])).toBe(call);
  jest.useRealTimers();
});

test('who came straight to the calendar finds their call afterwards, not the calendar again', async () => {
  await open('ada', { screen: 'scheduler' });
  await chooseTime(0);
  await pressText('Next');
  await pressText('Schedule a call');
  await shown('How easy was this?');
  await pressText('Back to nurse calls');
  await shown('A nurse who knows you');
  await shown('A nurse will call you');
});

test('who may only look arranges nothing, also by a link', async () => {
  // If calls can't be loaded, the member can still schedule one.
  orderMisbehaviour({ operation: 'getScheduledCalls', status: 500 });
  await open('fay');
  await shown('Meet Bea’s nurse');
  expect(screen.queryByText(words.scheduleButton)).toBeNull();
  await act(() => NavigationService.navigate('careManagement', { screen: 'scheduler' }));
  await shown('You can’t see this');
});

test('a chosen time keeps its day, also when the member’s own call is found only then', async () => {
  await open('carl', { screen: 'scheduler' });
  await chooseTime(0);
  await pressText('Next');
  await shown(/^We’ll call \(/);
  await pressText('Schedule a call');
  await shown('Your call is scheduled');

  orderMisbehaviour({ operation: 'getScheduledCalls', slow: 700, once: true });
  await act(() => NavigationService.navigate('home'));
  await act(() => NavigationService.navigate('careManagement', { screen: 'scheduler' }));
  await chooseTime(1);
  const chosen = screen.getByRole('radio', { checked: true, name: /[AP]M$/ }).props['aria-label'];
  await act(() => new Promise(resolve => setTimeout(resolve, 900)));
  expect(screen.getByRole('radio', { checked: true, name: /[AP]M$/ }).props['aria-label']).toBe(chosen);
});

test.each(['20255501433', '(202) 555-0143 ext. 12', '0000000000', '215.155.0142'])(
  'no nurse is sent to call %s',
  async number => {
    await open('carl', { screen: 'scheduler' });
    await chooseTime(0);
    await pressText('Next');
    await pressText('Another number');
    await fireEvent.changeText(screen.getByLabelText('Phone number'), number);
    await pressText('Schedule a call');
    await shown('Write a number with ten digits.');
  },
);
