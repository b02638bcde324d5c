import { screen, waitFor } from '@testing-library/react-native';
import { press } from '@/app/signedInForTest';
import { behaveWell, orderMisbehaviour } from '../../../../sandbox/misbehaviour';
import { openRewards, pressText, shown } from '../rewardsForTest';

beforeEach(behaveWell);

const isGone = (text: string | RegExp) => waitFor(() => expect(screen.queryByText(text)).toBeNull());
const pressRole = async (role: 'tab' | 'radio' | 'combobox' | 'checkbox', name?: string | RegExp) =>
  press(await screen.findByRole(role, { name }));

test('a family sees what everybody has earned, one of them, and in the order that they choose', async () => {
  await openRewards('ada', '/rewardsHistory');
  for (const text of ['6,500', 'Points earned', '$40.00', 'Left to redeem']) await shown(text);
  await pressRole('tab', 'Earned');
  await shown('Activities that earned something: 6');
  const places = () => screen.getAllByText(/^(Walking challenge|Quiz: eating well), Ada$/);
  expect(places()[0]).toHaveTextContent(/^Walking/);

  await pressText('Filter and sort');
  await pressRole('radio', 'Oldest first');
  await pressText('Apply');
  await waitFor(() => expect(places()[0]).toHaveTextContent(/^Quiz/));

  await pressText('Filter and sort');
  await pressRole('checkbox', 'Dollars');
  await pressText('Apply');
  await shown('Activities that earned something: 1');
  await press(screen.getByLabelText('Remove Dollars'));
  await shown('Activities that earned something: 6');

  await pressRole('combobox');
  await pressRole('radio', 'Ben');
  await isGone(/, Ada$/);
  await shown(/, Ben$/);
});

test('what didn’t come is not called empty, and the other tabs stay', async () => {
  await openRewards('ada', '/rewardsHistory');
  await pressRole('tab', 'Redeemed');
  expect(await screen.findAllByText('Gift card')).toHaveLength(2);
  orderMisbehaviour({ operation: 'postNewRewards', status: 500 });
  await pressRole('tab', 'Earned');
  await shown('Try again');
  expect(screen.queryByText('What you earn will appear here.')).toBeNull();
  behaveWell();
  await pressText('Try again');
  await shown('Activities that earned something: 6');
});

test('older plans sort activities in a filter', async () => {
  const { asked } = await openRewards('emil', '/myHealthyActivities');
  await pressText('Sort by');
  await pressRole('radio', 'Most points');
  asked.length = 0;
  await pressText('Apply');
  await waitFor(() => expect(asked).toContain('POST /careplan/tasks for emil'));
});
