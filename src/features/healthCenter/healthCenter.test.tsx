/*
 * Walks through the health center as a signed-in member would, by pressing what is visible and
 * checking the text or route that follows. The back end is a sandbox that can be told to fail,
 * which is how the retry buttons are tried out. Most tests start with `open`, which signs in first
 * and then navigates; each sandbox member stands for another kind of plan or role.
 */
import { act, screen } from '@testing-library/react-native';
import { isGone, press, pressText, shown, signIn } from '@/app/signedInForTest';
import { NavigationService, navigationRef } from '@/navigation/NavigationService';
import { behaveWell, orderMisbehaviour } from '../../../sandbox/misbehaviour';

// An ordered failure may outlast its test, so each test starts from a well-behaved back end.
beforeEach(behaveWell);

/**
 * Without `page` the module opens on its first page.
 */
async function open(member: string, page?: string) {
  const backEnd = await signIn(member);
  await act(() => NavigationService.navigate('careLaunchpad', { screen: page }));
  return backEnd;
}

// Each row holds a member, the texts that must appear and those that must not.
test.each([
  ['ada', ['Hello, Ada', 'Have a check-up', 'Metformin, 500 mg', '112 mg/dL', 'Less stress'], []],
  [
    'carl',
    ['Answer your yearly health questions', 'Schedule a nurse call', 'Earns $5', 'Help at home'],
    // Medicare's programme has no points.
    ['Your medicines', /points/],
  ],
  [
    'fay',
    ['Hello, Fay', /for Bea’s health/, 'You can’t see this'],
    ['Your medicines', 'See all', 'Your latest readings', 'A nurse will call Bea'],
  ],
])('%s sees what comes next for them', async (member, texts, others) => {
  await open(member);
  // Waiting for a card further down means the content has arrived, so a text missing below is
  // really absent and not just late.
  await shown('Video visits');
  // A text may stand on the page more than once, where `findByText` would throw.
  for (const text of texts) expect((await screen.findAllByText(text)).length).toBeGreaterThan(0);
  for (const text of others) await isGone(text);
});

test('what is taken off the checklist has left the first page, too', async () => {
  await open('ada');
  await pressText('Call a pharmacist about your pills');
  await pressText('See all');
  await pressText('Check your blood pressure at home');
  await pressText('Take off my list');
  await shown('3 things to do');
  await press(screen.getByLabelText('Back'));
  await shown('Hello, Ada');
  await shown('Have a check-up');
  // `queryByText` gives null instead of throwing, and the two waits before it make sure that the
  // first page is back.
  expect(screen.queryByText('Check your blood pressure at home')).toBeNull();
});

test('the first page shows the tasks of whom the member chooses', async () => {
  await open('ada');
  await shown('Call a pharmacist about your pills');
  await pressText('Ada');
  await pressText('Ben');
  await isGone('Call a pharmacist about your pills');
  await shown('Get a flu shot');
});

test('a partner is announced in words of its own, the plan’s own page just opens', async () => {
  await open('ada');
  await pressText('Get started');
  await shown(/^meQuilibrium helps members to worry less/);
  await pressText('Stay here');
  await pressText('View my programs');
  expect(navigationRef.getCurrentRoute()?.name).toBe('webView');
});

test.each([
  ['ada', 'When worries keep you awake'],
  ['fay', undefined],
])('%s reads what doctors suggest, unless they only look after somebody: %s', async (member, condition) => {
  await open(member, '/conditionWellness');
  await shown('What your plan does for you');
  // For a member without a condition the test ends here. The heading awaited above shows that the
  // page was drawn.
  if (!condition) return expect(screen.queryByText('What doctors suggest')).toBeNull();
  await shown(condition);
  await pressText('Yearly check-up');
  await shown('2,500 points');
  await pressText('Schedule Now');
  expect(navigationRef.getCurrentRoute()?.name).toBe('findCare');
});

test('one press asks again for all that didn’t come', async () => {
  await signIn('ada');
  // Ordered after signing in, because `*` would make the sign-in's own requests fail as well. That
  // is why `open` isn't used here.
  orderMisbehaviour({ operation: '*', status: 503 });
  await act(() => NavigationService.navigate('careLaunchpad', {}));
  // The older content appears below a notice that also has a "Try again" button.
  const again = (await screen.findAllByText('Try again')).at(-1);
  // The back end must recover before the press, or the second attempt would fail like the first.
  behaveWell();
  await press(again);
  for (const text of ['Have a check-up', 'Schedule a nurse call', 'See rewards', 'Metformin, 500 mg'])
    await shown(text);
});

test('medicines that didn’t come are asked for again', async () => {
  // With `once` the first request fails and the retry succeeds, with no need to call `behaveWell`.
  orderMisbehaviour({ operation: 'getActivePrescriptions', status: 500, once: true });
  await open('ada');
  await pressText('Try again');
  await shown('Metformin, 500 mg');
});

test('check-ups are for the one whom the member chooses, and help is a press away', async () => {
  await open('ada', '/healthAndWellness');
  await shown('Cervical cancer screening, every three to five years');
  await pressText('Ada');
  await pressText('Ben');
  await isGone('Cervical cancer screening, every three to five years');
  await pressText('Look after your mental health');
  await pressText('See types of care');
  expect(navigationRef.getCurrentRoute()?.name).toBe('findCare');
});
