import { act, screen, waitFor, within } from '@testing-library/react-native';
import { holdClock } from '@/app/clockForTest';
import { isGone, press, pressText, shown, signIn } from '@/app/signedInForTest';
import { NavigationService, navigationRef } from '@/navigation/NavigationService';
import { behaveWell, orderMisbehaviour } from '../../../sandbox/misbehaviour';
import { openRewards as open } from './rewardsForTest';

beforeEach(behaveWell);

test.each([
  ['ada', [/worth \$25\.00/, 'Put it on your gift card', 'Earn 3,500 more points', 'On gift card']],
  ['dina', [/worth \$100\.00/, 'Redeem for a gift card', 'You’ve earned 10,000 points!']],
  ['ivo', ['Get something back for staying healthy', 'Join rewards']],
  ['emil', [/worth \$4\.00/, 'You can redeem them once you have $5.00.']],
  ['carl', ['Healthy Vaska Rewards', 'Join now']],
  ['fay', ['Healthy Vaska Rewards', /^You can look at these rewards\./]],
  ['gus', ['Ada’s points', /worth \$20\.00/]],
  ['hope', [/^\$30\.00 van en camino a su tarjeta/, 'Ver su tarjeta de regalo']],
])('%s sees their own rewards', async (member, texts) => {
  holdClock('12-20');
  await open(member);
  for (const text of texts) await shown(text);
});

test('a dental plan has no rewards, but benefits', async () => {
  await open('dina', undefined, 'Sample Dental');
  await shown('This plan has no rewards');
  await pressText('See your benefits');
  expect(navigationRef.getCurrentRoute()?.name).toBe('benefits');
});

test('who goes to see a doctor earns nothing yet: the activity stays, here and on the home', async () => {
  await open('ada');
  await press(await screen.findByRole('button', { name: /^Have a check-up/ }));
  await pressText('Find a doctor');
  expect(navigationRef.getCurrentRoute()?.name).toBe('findCare');
  await act(() => navigationRef.goBack());
  await screen.findByRole('button', { name: /^Have a check-up/ });
  await act(() => navigationRef.goBack());
  await shown('Time for your yearly check-up');
});

test('a member joins once, even when the answer is lost, and reads or skips the tips', async () => {
  const { asked } = await open('ivo');
  await pressText('Join rewards');
  await pressText('Start earning');
  await shown('To join, please accept the terms of the rewards program.');
  await pressText('OK');
  expect(asked).not.toContain('PUT /rewardsvc/activation for ivo');

  orderMisbehaviour({ operation: 'putRewardsActivation', status: 500, done: true });
  await press(screen.getByRole('checkbox'));
  await pressText('Start earning');
  await shown('You’re in!');
  expect(asked.filter(call => call.includes('activation'))).toHaveLength(1);
  await pressText('Next tip');
  await pressText('Previous tip');
  await pressText('Skip the tips');
  await shown('Earn 3,000 more points');
});

test('who has joined is in, also while the plan still shows them as somebody who hasn’t', async () => {
  const { refuse } = await open('ivo');
  refuse('PUT /rewardsvc/activation', 200, { data: { message: 'activated' } });
  await pressText('Join rewards');
  await press(await screen.findByRole('checkbox'));
  await pressText('Start earning');
  await pressText('Skip the tips');
  await shown('Your points');
});

test('who couldn’t join is told so, and may try again', async () => {
  await open('ivo');
  await pressText('Join rewards');
  orderMisbehaviour({ operation: 'putRewardsActivation', status: 500, once: true });
  await press(screen.getByRole('checkbox'));
  await pressText('Start earning');
  await pressText('OK');
  await pressText('Start earning');
  await shown('You’re in!');
});

test('a milestone is celebrated once', async () => {
  await open('dina');
  await pressText('See what’s next');
  await shown('What you can do now');
  // Only for members whom the editors have chosen.
  await screen.findByRole('button', { name: /^Look at your benefits/ });
  await press(screen.getByLabelText('Back'));
  await shown('Your points');
  await isGone('You’ve earned 10,000 points!');
  await act(() => navigationRef.goBack());
  await act(() => NavigationService.navigate('rewardsCenter'));
  await shown('Your points');
  await isGone('You’ve earned 10,000 points!');
});

test('a milestone’s way to a partner names the partner', async () => {
  const { refuse } = await signIn('ada');
  const url = '/thirdPartyDisclaimer?link=https://vaska365.example/offers';
  refuse('GET /rewardsvc/celebrations', 200, {
    data: { celebrations: [{ name: 'group-10000-rewards', url }] },
  });
  await act(() => NavigationService.navigate('rewardsCenter'));
  await pressText('See what’s next');
  await shown(/Vaska365/);
});

test.each(['/somethingElse', '/thirdPartyDisclaimer?link='])(
  'a milestone whose link "%s" leads nowhere leads to the activities',
  async url => {
    const { refuse } = await signIn('ada');
    refuse('GET /rewardsvc/celebrations', 200, {
      data: { celebrations: [{ name: 'group-10000-rewards', url }] },
    });
    await act(() => NavigationService.navigate('rewardsCenter'));
    await pressText('See what’s next');
    await shown('What you can do now');
  },
);

const namesIn = () =>
  screen.getAllByRole('button', { name: /pts$|points$/ }).map(({ props }) => within(props.children));

test('activities come in the order that the member chooses, one open at a time', async () => {
  holdClock('12-20');
  const { asked } = await open('ada', '/myHealthyActivities');
  await shown('You earned 6,500 of 10,000 points this year.');
  await press(await screen.findByRole('button', { name: /^Get a flu shot/ }));
  await shown('It takes five minutes at a pharmacy near you.');
  await press(screen.getByRole('button', { name: /^Have a check-up/ }));
  await isGone('It takes five minutes at a pharmacy near you.');

  asked.length = 0;
  await press(screen.getByRole('combobox'));
  await press(screen.getByRole('radio', { name: 'Fewest points' }));
  await waitFor(() => expect(asked).toContain('POST /careplan/tasks for ada'));
  await screen.findByRole('button', { name: /^Check your blood pressure/ });
  expect(namesIn().length).toBeGreaterThan(3);
});

test.each(['getCareLaunchTasks', 'getRewardTaskInit', 'getNewRewardsInit'])(
  'without an answer to %s nobody is told that there is nothing to do',
  async operation => {
    orderMisbehaviour({ operation, status: 500 });
    await open('ada', '/myHealthyActivities');
    await shown('Try again');
    expect(screen.queryByText('You’re all caught up')).toBeNull();
    behaveWell();
    await pressText('Try again');
    await screen.findByRole('button', { name: /^Have a check-up/ });
  },
);

test.each([
  ['ada', 'Explore offers', /vaska365.offers$/],
  ['carl', 'Join now', /healthy-rewards$/],
])('%s is told before a partner’s page opens', async (member, button, address) => {
  await open(member);
  await pressText(button);
  await pressText('Yes, open the page');
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'WebViewPage',
    params: { responseURL: expect.stringMatching(address) },
  });
});
