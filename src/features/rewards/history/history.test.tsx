/*
 * Tests the rewards history from the outside, by signing in as a sandbox member, pressing what is
 * on the screen and reading what appears. Faults are ordered from the sandbox per operation and
 * stay until behaveWell is called. Where a test changes data or orders a fault, this has to happen
 * before the press that sends the request.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { holdClock } from '@/app/clockForTest';
import { isGone, press, pressText, shown, signIn } from '@/app/signedInForTest';
import { NavigationService } from '@/navigation/NavigationService';
import { memberOf } from '../../../../sandbox/members/accounts';
import { memoryOf } from '../../../../sandbox/memory';
import { behaveWell, orderMisbehaviour } from '../../../../sandbox/misbehaviour';
import { rewardsOf } from '../../../../sandbox/rewards/books';
import { openRewards } from '../rewardsForTest';

// Clears faults that an earlier test ordered, so that the tests don't depend on their order.
beforeEach(behaveWell);

/**
 * Waits for the element to appear, as most of them come with an answer.
 */
const pressRole = async (role: 'tab' | 'radio' | 'combobox' | 'checkbox', name?: string | RegExp) =>
  press(await screen.findByRole(role, { name }));

test('a family sees what everybody has earned, one of them, and in the order that they choose', async () => {
  holdClock('12-20');
  await openRewards('ada', '/rewardsHistory');
  for (const text of ['6,500', 'Points earned this year', '$40.00', 'Left to redeem']) await shown(text);
  await pressRole('tab', 'Earned');
  await shown('Activities that earned something: 6');
  // A function, so that each call reads the screen anew. A kept list would still hold the old
  // order after sorting.
  const places = () => screen.getAllByText(/^(Walking challenge|Quiz: eating well), Ada$/);
  expect(places()[0]).toHaveTextContent(/^Walking/);

  await pressText('Filter and sort');
  await pressRole('radio', 'Oldest first');
  await pressText('Apply');
  await waitFor(() => expect(places()[0]).toHaveTextContent(/^Quiz/));

  // The chosen order stays in place while a kind is added. Removing the chip brings back all six
  // activities.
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

test('a long history is there to its end', async () => {
  await openRewards('ada', '/rewardsHistory');
  const member = memberOf('ada');
  if (!member) throw new Error('Ada is gone');
  const book = rewardsOf({ member, memory: memoryOf(member) });
  const [walk] = book.earned;
  // The 54 copies join the six activities already there and make 60. Their 7 points tell them
  // apart on the screen.
  if (walk) book.earned = [...book.earned, ...Array.from({ length: 54 }, () => ({ ...walk, points: 7 }))];
  await pressRole('tab', 'Earned');
  await shown('Activities that earned something: 60');
  expect(screen.queryByLabelText('Page 6 of 6')).toBeOnTheScreen();
  await press(screen.getByLabelText('Page 6 of 6'));
  // Pages hold ten rows. The first answer brings 51, so page 6 has a single row.
  expect(screen.getAllByText('7')).toHaveLength(1);
  await pressText('View more');
  // The longer range brings all 60 rows, which fills page 6. The member stays on that page because
  // the table's key has not changed, and the button goes as nothing is left to load.
  await waitFor(() => expect(screen.getAllByText('7')).toHaveLength(10));
  expect(screen.queryByText('View more')).toBeNull();
});

test('sums that nobody can name leave the rest of the page alone', async () => {
  // Ordered before the page opens, so that the summary itself is built from the spoilt answer.
  orderMisbehaviour({ operation: 'postNewRewards', spoilt: 'hollow' });
  await openRewards('ada', '/rewardsHistory');
  await shown('See activities');
});

test('what didn’t come is not called empty, and the other tabs stay', async () => {
  await openRewards('ada', '/rewardsHistory');
  await pressRole('tab', 'Redeemed');
  expect(await screen.findAllByText('Gift card')).toHaveLength(2);
  // The rewards are loaded by now, so the fault hits the request of the next tab and leaves the
  // others as they are.
  orderMisbehaviour({ operation: 'postNewRewards', status: 500 });
  await pressRole('tab', 'Earned');
  await shown('Try again');
  expect(screen.queryByText('What you earn will appear here.')).toBeNull();
  // The fault must end before the retry, or the second request would fail too.
  behaveWell();
  await pressText('Try again');
  await shown('Activities that earned something: 6');
});

test('the latest gift card comes first, however the plan writes its days', async () => {
  const { refuse } = await signIn('ada');
  // Compared as plain text, '12/05/2026' would come out as the later date. The expected order
  // needs real dates.
  const redeemedRewards = ['12/05/2026', '03/05/2027'].map(date => ({ date, activityDate: date }));
  // With status 200, this sets a fixed answer, and it must be in place before the page is opened.
  refuse('POST /rewardsvc/rewards', 200, {
    data: { rewardsTotal: { earnedPoints: '1' }, rewardsActivity: [], redeemedRewards },
  });
  await act(() => NavigationService.navigate('rewardsCenter', { screen: '/rewardsHistory' }));
  await pressRole('tab', 'Redeemed');
  await shown('Mar 5, 2027');
  expect(screen.getAllByText(/^(Mar|Dec) 5, /)[0]).toHaveTextContent('Mar 5, 2027');
});

test('older plans sort activities in a filter', async () => {
  const { asked } = await openRewards('emil', '/myHealthyActivities');
  await pressText('Sort by');
  await pressRole('radio', 'Most points');
  // Emptied right before the press, so that the expected request can't be one from opening the
  // page.
  asked.length = 0;
  await pressText('Apply');
  await waitFor(() => expect(asked).toContain('POST /careplan/tasks for emil'));
});
