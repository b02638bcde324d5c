import { act, screen } from '@testing-library/react-native';
import { press, signIn } from '@/app/signedInForTest';
import { NavigationService } from '@/navigation/NavigationService';
import { day } from '../../../sandbox/members/days';
import { behaveWell, orderMisbehaviour } from '../../../sandbox/misbehaviour';

jest.mock('react-native-pdf', () => 'Pdf');

beforeEach(behaveWell);

async function open(member: string) {
  await signIn(member);
  await act(() => NavigationService.navigate('healthStatements'));
}

test('a health statement opens for the month that the member chose', async () => {
  await open('ada');
  await press(await screen.findByLabelText('Open, One month'));
  await screen.findByText('Health statement');
  await screen.findByText('Save');
});

test('Medicare members find their health statements by year', async () => {
  await open('fay');
  await press(await screen.findByLabelText(/^Year/));
  await press(await screen.findByRole('radio', { name: day({ years: -1 }).slice(0, 4) }));
  const [first] = await screen.findAllByText(/^[A-Z][a-z]+ \d+, \d{4}$/);
  await press(first);
  await screen.findByText('Save');
});

test('who has a plan beside Medicare picks a statement by its date, back to the oldest', async () => {
  await open('carl');
  await press(await screen.findByRole('combobox'));
  await press(await screen.findByRole('radio', { name: `January 31, ${day({ years: -1 }).slice(0, 4)}` }));
  await press(await screen.findByLabelText('Open, Health statement'));
  await screen.findByText('Save');
});

test('an account without its sums is told as one that can’t be shown', async () => {
  await signIn('ada');
  orderMisbehaviour({ operation: 'getHsaData', spoilt: 'fieldless' });
  await act(() => NavigationService.navigate('healthStatements', { layout: 'frog', screen: 'hsa' }));
  await screen.findByText('Try again');
  expect(screen.queryByText(/undefined/)).toBeNull();
});
