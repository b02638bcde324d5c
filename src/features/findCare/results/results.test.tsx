/*
 * Drives the signed-in app through the search for care as a member would, by pressing and typing,
 * and reads the outcome from the screen and sometimes from the store. The back end is a sandbox
 * whose faults are ordered per operation before the step that should meet them. Most tests start
 * with `openList`, which ends when results are visible; those about failing searches navigate by
 * themselves, since no results would come.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { press, shown, signIn } from '@/app/signedInForTest';
import { myCareTeam } from '@/care/state';
import { NavigationService } from '@/navigation/NavigationService';
import { people } from '../../../../sandbox/care/people';
import { isAway } from '../../../../sandbox/care/provider';
import { behaveWell, type Misbehaviour, orderMisbehaviour } from '../../../../sandbox/misbehaviour';
import { notedRequests } from '../../../../sandbox/requests';

// Without a position from the device the search starts from the home address, which is what
// `openList` waits for.
jest.mock('@/native/device/position', () => ({ readPosition: jest.fn(async () => 'denied') }));

// Faults ordered without `once` last until this is called, so they would otherwise reach the next
// test.
beforeEach(behaveWell);
// Done here rather than inside the tests, so that real timers return even when a test fails
// halfway.
afterEach(() => jest.useRealTimers());

/** At the offices, it's eleven o'clock at night on December 24. */
const CHRISTMAS_NIGHT = new Date('2026-12-25T04:00:00Z');

async function openList(kind = 'Primary care') {
  const app = await signIn('ada');
  await act(() => NavigationService.navigate('findCare'));
  await shown('Near your home');
  await press(await shown(kind));
  // The first digit can't be 0, so a list with nobody found doesn't count as open.
  await shown(/^[1-9]\d* found/);
  return app;
}

test('filters narrow the list once the member is done, stay while they look at a doctor, and come off one by one', async () => {
  const { store } = await openList();
  // The whole line is kept, not just the number, to recognise the unfiltered list again at the
  // end.
  const all = String((await shown(/found ·/)).props.children);
  await press(screen.getByText('Filter and sort'));
  await press(await screen.findByLabelText(/^Speaks, /));
  await press(screen.getByText('Spanish'));
  await press(screen.getByText('More filters'));
  await fireEvent.changeText(screen.getByLabelText('Works at this hospital'), 'linden');
  await press(screen.getByText('Apply'));
  await screen.findByText('Speaks: Spanish');
  const narrowed = String((await shown(/found ·/)).props.children);
  // `parseInt` stops at the first character that isn't a digit, so it reads the count at the start
  // of the line.
  expect(parseInt(narrowed, 10)).toBeLessThan(parseInt(all, 10));
  expect(store.getState()).toMatchObject({
    myCareTeam: { actionEpsFindCareRequest: { providerLanguage: 'SPA', hospitalAffiliation: 'linden' } },
  });

  const [doctor] = screen.getAllByText(/^1\. /);
  if (doctor) await press(doctor);
  await press(screen.getByLabelText('Back'));
  // Coming back from the doctor must show the narrowed count, which proves that the filters
  // outlived the visit.
  expect(await shown(narrowed)).toBeOnTheScreen();
  await press(screen.getByLabelText('Remove Speaks: Spanish'));
  await press(await screen.findByLabelText('Remove linden'));
  await shown(all);
});

test('three can be compared, and a fourth is told so', async () => {
  const { store } = await openList();
  // The buttons are looked up anew on each round. A pressed one changes its label to "Comparing",
  // so the first remaining match is another provider.
  for (let count = 0; count < 3; count++) {
    const [compare] = screen.getAllByLabelText(/^Compare, /);
    if (compare) await press(compare);
  }
  expect(screen.getAllByLabelText(/^Comparing/)).toHaveLength(3);
  const [fourth] = screen.getAllByLabelText(/^Compare, /);
  if (fourth) await press(fourth);
  expect(await shown(/only compare up to three/)).toBeOnTheScreen();
  expect(store.getState()).toMatchObject({ myCareTeam: { compareProvider: { length: 3 } } });
});

test('while nobody knows the member’s networks, the list says so, and asks for them once', async () => {
  orderMisbehaviour({ operation: 'getNetworkCodes', status: 500 });
  const asked = () => notedRequests().filter(({ operation }) => operation === 'getNetworkCodes').length;
  // Requests noted before this point are subtracted, so that only those caused by opening the list
  // count.
  const before = asked();
  await openList();
  await shown(/^We could not find out who is in your network/);
  // A few attempts are allowed, at most three, but the request must not repeat without end.
  expect(asked() - before).toBeLessThan(4);
  behaveWell();
  await press(screen.getByText('Try again'));
  await shown(/^[1-9]\d* found/);
  expect(screen.queryByText(/^We could not find out who is in your network/)).toBeNull();
});

test('a doctor is on the care team when the plan says so, whatever became of its answer', async () => {
  await openList();
  // Orders a fault for a single request, presses the first doctor who can still be added, and
  // waits for the message.
  const save = async (fault: Partial<Misbehaviour>, told: RegExp) => {
    orderMisbehaviour({ operation: 'getFavoriteProviderUpdate', once: true, ...fault });
    await press(screen.getAllByLabelText(/^Add to care team, /)[0] ?? screen.root);
    await shown(told);
  };
  await save({ status: 400 }, /^Your care team could not be changed/);
  await save({ status: 451 }, /^You can see this care team, but not change it/);
  // After two refusals no card may claim that a doctor is on the team.
  expect(screen.queryByLabelText(/^On your team, /)).toBeNull();
  // The answer is an error here as well, yet the member must be told that the doctor was added.
  await save({ status: 504, done: true }, /is on your care team now/);
});

test('beside the list a map leads from place to place, with the card of who is there', async () => {
  await openList();
  // Counts the texts that start with this number and a full stop, so 1 doesn't match 11. A listed
  // provider counts once, and a second time while the map shows their card.
  const cardsOf = (number: number) => screen.getAllByText(new RegExp(`^${number}\\. `)).length;
  expect(cardsOf(1)).toBe(1);
  await press(await shown('Next'));
  expect(cardsOf(1)).toBe(2);
  await press(screen.getByText('Next'));
  // The second press moves on to another place, so the card of number 1 is gone and just its row
  // in the list remains.
  expect(cardsOf(1)).toBe(1);
});

test('near another place the list begins anew; filters begin near home, and the place named before them is one press away', async () => {
  await openList();
  await press(screen.getByLabelText('Next page'));
  // With ten providers to a page, the second page starts at 11. Seeing number 1 again after the
  // change of place shows that the page was reset.
  await shown(/^11\. /);
  await press(screen.getByText('Change place'));
  await fireEvent.changeText(screen.getByLabelText(/a ZIP code/), 'Heron Bay');
  await press(screen.getByText('Search here'));
  await shown('Near Heron Bay');
  await shown(/^1\. /);
  await press(screen.getByText('Filter and sort'));
  expect(screen.queryByText('Near Heron Bay')).toBeNull();
  await press(screen.getByLabelText('Close'));
  await press(await shown('Search near Heron Bay again'));
  expect(await shown('Near Heron Bay')).toBeOnTheScreen();
  await press(screen.getByText('Filter and sort'));
  // The list behind the filters has the same button.
  await press(screen.getAllByText('Search near Heron Bay again').at(-1) ?? screen.root);
  await press(screen.getByText('Apply'));
  expect(await shown('Near Heron Bay')).toBeOnTheScreen();
});

test('outside of the state partners are listed, and each price comes into its row', async () => {
  await openList();
  // Switched on after the list has opened, so that opening runs in real time and just the wait for
  // prices is simulated.
  jest.useFakeTimers();
  await press(screen.getByText('Change place'));
  await fireEvent.changeText(screen.getByLabelText(/a ZIP code/), '80410');
  await press(screen.getByText('Search here'));
  await shown(/partners in other states/);
  expect(screen.getAllByText('Working out your cost').length).toBeGreaterThan(0);
  // The asynchronous variant lets promises settle between timers, which the prices need to arrive
  // within the simulated 20 seconds.
  await act(() => jest.advanceTimersByTimeAsync(20_000));
  expect(screen.queryByText('Working out your cost')).toBeNull();
  expect(screen.getAllByText('You pay about').length).toBeGreaterThan(0);
});

test('a name finds nobody else beyond the state line, and filters that nobody knows there say nothing', async () => {
  // Somebody from the sandbox who practises away, so that the search by name must find exactly
  // this one person there.
  const [stranger] = people.filter(isAway);
  await openList();
  await press(screen.getByText('Filter and sort'));
  await press(await screen.findByLabelText(/^Speaks, /));
  await press(screen.getByText('Spanish'));
  await press(screen.getByText('More filters'));
  await fireEvent.changeText(
    screen.getByLabelText('Name of a doctor or a place'),
    stranger?.person?.last ?? '',
  );
  await press(screen.getByText('Apply'));
  await shown('Speaks: Spanish');
  await press(screen.getByText('Change place'));
  await fireEvent.changeText(screen.getByLabelText(/a ZIP code/), '80410');
  await press(screen.getByText('Search here'));
  await shown(/^1 found/);
  await shown(`1. ${stranger?.name}`);
  // The chip was visible before the change of place, so its absence shows that the filter is no
  // longer presented as applied.
  expect(screen.queryByText('Speaks: Spanish')).toBeNull();
});

test('why there is no list stays the same while the list is asked for again', async () => {
  orderMisbehaviour({ operation: 'getEpsFindCareProvidersList', status: 503 });
  const { store } = await signIn('ada');
  await act(() => NavigationService.navigate('findCare'));
  await press(await shown('Primary care'));
  // The element itself is kept, not its wording. If the message were removed and drawn again
  // during the second search, the last check would fail.
  const reason = await shown('The search is not working right now');
  orderMisbehaviour({ operation: 'getEpsFindCareProvidersList', silent: true });
  // Repeating the question from the store asks for the same list, without any press that could
  // change the screen.
  const question = myCareTeam.read(store.getState()).actionEpsFindCareRequest;
  await act(() => void store.dispatch(myCareTeam.actions.actionEpsFindCareRequest(question ?? {})));
  expect(reason).toBeOnTheScreen();
});

// The count line recorded before filtering must return, which it would not if clearing also
// dropped the kind of care.
test('whoever clears the filters keeps their search', async () => {
  await openList('Urgent care centers');
  const all = String((await shown(/found ·/)).props.children);
  await press(screen.getByText('Filter and sort'));
  await press(screen.getByText('More filters'));
  await fireEvent.changeText(screen.getByLabelText('Name of a doctor or a place'), 'heron');
  await press(screen.getByText('Apply'));
  await press(await screen.findByText('Filter and sort'));
  await press(screen.getByText('Clear all'));
  await shown(all);
});

test.each([
  [{ status: 500 }, 'The search is not working right now'],
  [{ broken: true }, 'The list can’t be shown right now'],
  [{ spoilt: 'nulls' as const }, 'The list can’t be shown right now'],
  [{ status: 504 }, 'This takes longer than it should'],
])('a search that ends with %o says why, and can be tried again', async (fault, title) => {
  // `once` limits the fault to the first search, so "Try again" can succeed.
  orderMisbehaviour({ operation: 'getEpsFindCareProvidersList', once: true, ...fault });
  await signIn('ada');
  await act(() => NavigationService.navigate('findCare'));
  await press(await shown('Primary care'));
  await shown(title);
  await press(screen.getByText('Try again'));
  expect(await shown(/^[1-9]\d* found/)).toBeOnTheScreen();
});

test('whom to call in an emergency waits for no answer, and at night the cards say who is open', async () => {
  // The clock is fake, but the listed functions stay real so that pending asynchronous work can
  // still finish.
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'], now: CHRISTMAS_NIGHT });
  await signIn('ada');
  orderMisbehaviour({ operation: 'getEpsFindCareProvidersList', status: 503 });
  await act(() => NavigationService.navigate('urgentCare'));
  await shown('Urgent care centers');
  // The search has been ordered to fail, so the emergency number can't depend on a list of
  // providers.
  expect(screen.getByText('Call 911')).toBeOnTheScreen();
  await press(await shown('Try again'));
  expect(screen.getByText('Ask a nurse, day and night')).toBeOnTheScreen();
  behaveWell();
  await press(await shown('Try again'));
  // It's Thursday there. Friday is a holiday, so the offices are closed.
  expect((await screen.findAllByText(/^Closed, opens Saturday at 9:00\sAM/)).length).toBeGreaterThan(0);
  // The nurse appeared with the failed search and must stay once providers are listed.
  expect(screen.getByText('Ask a nurse, day and night')).toBeOnTheScreen();
});
