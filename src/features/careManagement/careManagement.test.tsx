import { act, fireEvent, screen } from '@testing-library/react-native';
import { press, signIn } from '@/app/signedInForTest';
import { careManagement } from '@/member/careManagement';
import { NavigationService } from '@/navigation/NavigationService';
import { behaveWell, orderMisbehaviour } from '../../../sandbox/misbehaviour';
import { openDays, startOf } from './scheduler/days';

jest.setTimeout(60_000);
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

const shown = (text: string | RegExp) => screen.findByText(text);
const pressText = async (text: string | RegExp) => press(await shown(text));

async function open(member: string, params = {}) {
  const app = await signIn(member);
  act(() => NavigationService.navigate('careManagement', params));
  return app;
}
const chooseTime = async (place: number) => {
  await screen.findAllByRole('radio', { name: /[AP]M$/ });
  const free = screen.getAllByRole('radio', { name: /^\d+:\d+ [AP]M$/, disabled: false });
  await press(free[place] as never);
};
const callsOf = (app: { store: { getState: () => object } }) =>
  careManagement.read(app.store.getState()).scheduledCallsSuccess?.data ?? [];

test('a call is arranged once, also when its answer is lost', async () => {
  const app = await open('carl');
  await press((await screen.findAllByText('Arrange a call'))[0] as never);
  await shown('When should we call you?');
  await chooseTime(0);
  await pressText('Next');
  await shown(/^We call \(/);
  orderMisbehaviour({ operation: 'scheduleCall', done: true, status: 504, once: true });
  await pressText('Arrange a call');
  await pressText('Try again');
  await shown('Your call is booked');
  expect(callsOf(app)).toHaveLength(1);
});

test('a time that somebody else took is named, and everything else stays', async () => {
  await open('carl', { screen: 'scheduler' });
  await chooseTime(0);
  await pressText('Next');
  await pressText('Another number');
  fireEvent.changeText(screen.getByLabelText('Phone number'), '555');
  await pressText('Arrange a call');
  await shown('Write a number with ten digits.');
  fireEvent.changeText(screen.getByLabelText('Phone number'), '(202) 555-0177');
  orderMisbehaviour({ operation: 'scheduleCall', done: true, status: 400, once: true });
  await pressText('Arrange a call');
  await shown(/Somebody else has just taken/);
});

test('who may only look arranges nothing, also by a link', async () => {
  await open('fay', { screen: 'scheduler' });
  await shown('You can’t see this');
});
