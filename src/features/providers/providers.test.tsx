/*
 * Checks the provider page and the review form in the running app, with the sandbox answering its
 * requests. Most steps follow one pattern: sign in, order a fault if needed, navigate, then wait
 * for a text before checking that another is absent. That order matters, because a missing text
 * proves little while the page is still loading. Some tests also read the store or the list of
 * recorded requests, to see what was asked and how often.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { enter, pageIs } from '@/app/appForTest';
import { press, pressText, shown, signIn } from '@/app/signedInForTest';
import { getRelationships } from '@/care/selectors';
import { myCareTeam } from '@/care/state';
import { NavigationService } from '@/navigation/NavigationService';
import { signOut } from '@/session/signOut';
import { providerNamed, providers } from '../../../sandbox/care/providers';
import { entryOf } from '../../../sandbox/care/records';
import { behaveWell, orderMisbehaviour } from '../../../sandbox/misbehaviour';
import { WAYS_TO_SPOIL } from '../../../sandbox/spoil';

// With the position denied, distances and results can't vary with the machine that runs the tests.
jest.mock('@/native/device/position', () => ({ readPosition: jest.fn(async () => 'denied') }));

/** The requests for a provider's page. */
const SPOILT = [
  'getEpsProviderDetails',
  'getProviderRatingByKey',
  'getProviderCostDetails',
  'getProviderProcCategoriesRequest',
];

// Faults without once stay in force until behaveWell is called, so each test starts with a clean
// sandbox.
beforeEach(behaveWell);

/** A doctor with a price, reviews and a second office. */
const doctor = providers.find(
  ({ person, offices, priceLevel, reviews, networks }) =>
    person && offices.length > 1 && priceLevel !== undefined && reviews > 5 && networks.length > 0,
);
/**
 * The first hospital of the doctor above, so that the first test can go from one page to the other
 * by pressing his name.
 */
const hospital = providers.find(({ name }) => name === doctor?.hospitals[0]);
const A_DAY = 24 * 60 * 60 * 1000;
/**
 * Recognizes the requests for a provider's details among the recorded calls. The slash at the end
 * leaves out calls that stop at “search”.
 */
const isDetails = (call: string) => /POST \/pss\/providers\/search\//.test(call);

/**
 * The default applies when key is undefined, so calling it without a key opens the doctor above.
 */
const openDetails = (key = doctor?.key) =>
  act(() => NavigationService.navigate('findCare', { screen: 'providerDetails', providerKey: key }));

/**
 * Waits for the office hours, which show that the details have arrived, and returns the app so
 * that tests can use its store and its calls.
 */
async function open(key = doctor?.key) {
  const app = await signIn('ada');
  await openDetails(key);
  await shown('Office hours');
  return app;
}

test('from a hospital to its doctor, to his other office and back, each page is itself again', async () => {
  const { asked } = await open(hospital?.key);
  await pressText(doctor?.name ?? '');
  await shown('Office hours');
  // The hospital's address is shown, because he was opened as one of its doctors.
  expect(screen.getByText(hospital?.offices[0].place.addressLine1 ?? '')).toBeOnTheScreen();
  await pressText('Locations');
  const [other] = await screen.findAllByText('See this location');
  if (other) await press(other);
  // One request each for the hospital, the doctor and his other office makes three.
  await waitFor(() => expect(asked.filter(isDetails)).toHaveLength(3));
  await shown('Office hours');
  await press(screen.getByLabelText('Back'));
  expect(screen.getByText('Other locations')).toBeOnTheScreen();
  await press(screen.getByLabelText('Back'));
  expect(screen.getAllByText(hospital?.name ?? '').length).toBeGreaterThan(0);
  // Still three after going back twice, so the earlier pages kept their contents and didn't ask
  // again.
  expect(asked.filter(isDetails)).toHaveLength(3);
});

test('a doctor who joins the network later is not called part of it, nor chosen from an earlier day', async () => {
  // A provider with a joinsIn of 0 or none at all is passed over, because only a day still to come
  // fits this test.
  const { key, joinsIn = 0 } = providers.find(({ joinsIn }) => joinsIn) ?? {};
  await open(key);
  expect(screen.getByText(/^Not in your network until/)).toBeOnTheScreen();
  expect(screen.queryByText('In your network')).toBeNull();
  // The price within the network is shown with its first day, together with the price until then.
  await shown(/^From .*, you pay about$/);
  // Both amounts have to be on the page, so that the lower price isn't taken for one that already
  // applies.
  await shown(/for an office visit\. Until then about \$180/);
  await pressText('Cost');
  expect(screen.getByText(/^In your network from/)).toBeOnTheScreen();
  await pressText('Choose as my doctor');
  await press(await screen.findByLabelText(/^Start date/));
  const [first] = await screen.findAllByText(/^\w+ 1, \d{4}$/);
  // The offered day begins at midnight, while Date.now() includes the time of day, hence the
  // allowance of one day. With a joinsIn of 40 and a run at 15:00, midnight of the joining day is
  // 39 days and 9 hours away, just above the limit of 39 days.
  expect(+new Date(String(first?.props.children))).toBeGreaterThan(Date.now() + (joinsIn - 1) * A_DAY);
});

test('after a search for a relative, the member’s own doctor still has the member’s price', async () => {
  const { store } = await signIn('ada');
  await act(() => NavigationService.navigate('findCare'));
  await shown('Dr. Nadia Brandt');
  const ben = getRelationships(store.getState()).find(({ firstName }) => firstName === 'Ben');
  // Puts Ben into the shared state as the selected person. The page opened next must not use him
  // for the price.
  await act(() => store.dispatch(myCareTeam.actions.actionChangeMemberNameValue(ben ?? null)));
  await pressText('Dr. Nadia Brandt');
  await pressText('Cost');
  await shown('Office visit');
  // Looks at the request itself, since the amount on the page wouldn't tell for whom it was asked.
  expect(myCareTeam.read(store.getState()).providerCostDetailsRequest).toMatchObject({ partyId: 'P1001-01' });
});

test('with a Medicare supplement, no doctor is part of a network', async () => {
  await signIn('carl');
  await openDetails();
  await shown('Takes Medicare');
  await pressText('Cost');
  // Waits for the estimate first, because the sentence about the network could only stand next to
  // a price that has come.
  await shown('This is an estimate, not a bill.');
  expect(screen.queryByText(/network\. This is/)).toBeNull();
});

test('while nobody knows what may be changed, a doctor’s page says so instead of hiding its buttons', async () => {
  // Ordered before signing in, so that no good answer about the features can arrive first.
  orderMisbehaviour({ operation: 'getFeatureInit', status: 500 });
  await signIn('ada');
  const providerKey = providers.find(({ name }) => name === 'Dr. Ruth Okafor')?.key;
  await act(() => NavigationService.navigate('findCare', { screen: 'providerDetails', providerKey }));
  await shown(/^We could not find out what you may change here/);
  expect(screen.queryByText('Remove from care team')).toBeNull();
  // The fault has no once, so it must be lifted before trying again.
  behaveWell();
  await pressText('Try again');
  await shown('Remove from care team');
});

test('a doctor whose page didn’t come is asked for again with what patients think of them', async () => {
  const provider = providerNamed('Dr. Ruth Okafor');
  // Gives the ids that an entry for this office carries. They go along as parameters, so the page
  // knows them although its own request fails.
  const known = entryOf({ provider, office: provider.offices[0] }, 'en');
  await signIn('ada');
  // The asterisk stands for all operations. It is ordered after signing in, which would fail as
  // well otherwise.
  orderMisbehaviour({ operation: '*', status: 503 });
  const params = {
    screen: 'providerDetails',
    providerKey: provider.key,
    providerId: known.providerPartyId,
    locationId: known.ostrelaProviderLocationMasterIdentifier,
  };
  await act(() => NavigationService.navigate('findCare', params));
  const again = await screen.findAllByText('Try again');
  behaveWell();
  // Several parts may offer another try, and the last one is pressed. The rating must come back
  // with it.
  await press(again.at(-1) ?? screen.root);
  await shown(/^of 5, in \d+ reviews$/);
});

test.each([
  ['No price yet', { operation: 'getProviderCostDetails', status: 500 }],
  ['No price yet', { operation: 'getProviderCostDetails', spoilt: 'empty' }],
  ['No price yet', { operation: 'getProviderCostDetails', spoilt: 'nulls' }],
  [/can.t load this/, { operation: 'getEpsProviderDetails', status: 500 }],
] as const)('a price that does not come is never shown as nothing to pay: %s (%j)', async (told, fault) => {
  await signIn('ada');
  orderMisbehaviour(fault);
  const { key: providerKey, name: displayName } = doctor ?? {};
  await act(() =>
    NavigationService.open<string>('findCare', {
      screen: 'providerDetails',
      data: { providerKey, displayName },
    }),
  );
  await shown(told);
  // A failed, empty or null price could turn into 0 on its way to the screen, which members would
  // read as a free visit.
  expect(screen.queryByText(/\$0/)).toBeNull();
});

test('the price of a doctor beyond the state line comes while their page is open', async () => {
  const { store } = await signIn('ada');
  const data = { providerKey: doctor?.key, displayName: doctor?.name };
  // Stores the result of a search with the given share of the cost. Both calls use the same
  // provider and hash, so the price is all that changes between them.
  const find = async (estimatedCostShare: number | null) => {
    const provider = { providerList: [{ ...data, estimatedCostShare }] };
    const found = { provider, hashValue: 'this search' };
    await act(() => void store.dispatch(myCareTeam.actions.actionOOSFindCareSuccess(found)));
  };
  await find(null);
  await act(() =>
    NavigationService.open<string>('findCare', { screen: 'providerDetails', data, isOOS: true }),
  );
  expect(await screen.findAllByText('No price yet')).toHaveLength(2);
  // Nothing is navigated or pressed here. The open page has to notice the new price in the store
  // by itself.
  await find(252);
  await shown('What to do next');
  expect(screen.queryByText('No price yet')).toBeNull();
  // The request for the costs must name the search that the price came from.
  expect(myCareTeam.read(store.getState()).postCostDetailsRequest).toMatchObject({ hash: 'this search' });
});

test('another procedure without a price leaves the cost on show, one with a price can be left again', async () => {
  await open();
  await pressText('Cost');
  await pressText(/Browse other procedures/);
  // Opens the list whose label starts with the question, and takes its first entry.
  const choose = async (question: RegExp) => {
    await press(await screen.findByLabelText(question));
    const [first] = await screen.findAllByRole('radio');
    if (first) await press(first);
  };
  await choose(/^Kind of care/);
  // Asked second, since the exact kind depends on the kind of care chosen before.
  await choose(/^More exactly/);
  const [procedure] = await screen.findAllByRole('radio');
  if (procedure) await press(procedure);

  // Fails once, so “See the cost” shows the message and “Try again” gets the price.
  orderMisbehaviour({ operation: 'postCostDetails', status: 500, once: true });
  await pressText('See the cost');
  await shown(/could not find out what this costs/);
  expect(screen.queryByText(/A visit costs/)).toBeNull();
  await pressText('Try again');
  await shown(/A visit costs you about/);
  await pressText('See out-of-network costs');
  await shown(/^Outside your network/);
  expect(screen.queryByText(/A visit costs/)).toBeNull();
  await pressText('Back to the previous cost');
  // After going back, the sentence about the procedure must be gone, as the earlier cost is on
  // show again.
  expect(screen.queryByText(/A visit costs/)).toBeNull();
});

test('a review is judged once, and what is refused can be judged again', async () => {
  await open();
  await pressText('Reviews');
  await pressText('Read the reviews');
  await screen.findAllByText('Report');
  // Presses “Report” twice: first the button at the given place among the reviews, then the last
  // one on the screen, which confirms it.
  const report = async (place: number) => {
    for (const button of [place, -1]) {
      const found = screen.getAllByText('Report').at(button);
      if (found) await press(found);
    }
  };
  // A 400 is a clear refusal, so nothing was saved and the member may judge again.
  orderMisbehaviour({ operation: 'putStarRatingReviewsUpdate', status: 400, once: true });
  await report(0);
  await shown(/could not save this/);
  await pressText('OK');
  // With done, the sandbox carries out the change although its answer is a 504. The app can't tell
  // this from a change that was lost.
  orderMisbehaviour({ operation: 'putStarRatingReviewsUpdate', status: 504, done: true, once: true });
  const [helpful] = screen.getAllByText(/^Helpful/);
  if (helpful) await press(helpful);
  await report(1);
  await shown(/Somebody will read it again/);
  // The rating may have arrived, so it can't be sent again.
  expect(screen.getAllByRole('button', { name: /^Not helpful/ })[0]).toBeDisabled();
});

test('a rating misses no answer, survives a lost connection and the end of the session, and is sent once', async () => {
  const { asked, store } = await open();
  await pressText('Reviews');
  await pressText('Rate this provider');
  await pressText('Next');
  // Pressing “Next” on an unanswered page must stay there and mark what is missing.
  expect(screen.getAllByText('Please answer this question.')).toHaveLength(4);

  // The sandbox refuses this name as taken, which shows only after “Next”, when the other answers
  // are complete.
  await fireEvent.changeText(screen.getByLabelText('Screen name *'), 'Kim');
  for (const stars of screen.getAllByLabelText('4 of 5 stars')) await press(stars);
  await pressText('Yes');
  const scale = screen.getByLabelText(/How likely/);
  // Moves the slider by the action that screen readers use, so no gesture has to be imitated.
  await fireEvent(scale, 'accessibilityAction', { nativeEvent: { actionName: 'increment' } });
  await pressText('Next');
  await shown(/This name is taken/);
  await fireEvent.changeText(screen.getByLabelText('Screen name *'), 'HarborSeal');
  // Three steps lead from the common questions to the text. One more, further down, asks for
  // confirmation.
  for (let page = 0; page < 3; page++) await pressText('Next');
  await fireEvent.changeText(await screen.findByLabelText('Headline'), 'Took her time');

  // Going back asks before discarding anything.
  await act(() => NavigationService.goBack());
  await pressText('Keep writing');
  expect(screen.getByLabelText('Headline').props.value).toBe('Took her time');

  // The review is stored but its answer is lost. Without once, the fault lasts until behaveWell,
  // so the second attempt to send meets it too.
  orderMisbehaviour({ operation: 'getSubmitStarRating', status: 504, done: true });
  await pressText('Next');
  await pressText('Send');
  await shown(/^We don’t know yet whether your review/);
  // The session ends while the outcome is unknown. After signing in on the same store, the form
  // must still know about the open question.
  await act(async () => signOut(store.dispatch, 'loginExpired', { endsByItself: true }));
  await enter(store, 'ada');
  await pageIs('home');
  await openDetails();
  await pressText('Reviews');
  await pressText('Rate this provider');
  await shown(/^We don’t know yet whether your review/);
  // Four steps this time: the three up to the text, and the one that opens the confirmation.
  for (let page = 0; page < 4; page++) await pressText('Next');
  await pressText('Send');
  await shown('Check again');
  behaveWell();
  await pressText('Check again');
  await shown('Your review has been sent.');
  await pressText('Back');
  await pressText('Read the reviews');
  await pressText('Patient reviews');
  // The second attempt must not have added a second copy of the review.
  expect(await screen.findAllByText('Took her time')).toHaveLength(1);
  // The comparison is by the start of the call, so longer paths below this one count as well.
  expect(asked.filter(call => call.startsWith('POST /patientreview/reviews'))).toHaveLength(3);
});

test.each(WAYS_TO_SPOIL)(
  'answers without contents (%s) leave every tab with something to read',
  async spoilt => {
    await signIn('ada');
    for (const operation of SPOILT) orderMisbehaviour({ operation, spoilt });
    // Keeps errors logged over the spoilt answers out of the output. The test judges what is on
    // the screen.
    jest.spyOn(console, 'error').mockImplementation(() => {});
    const data = {
      providerKey: doctor?.key,
      displayName: doctor?.name,
      providerFivePartKeys: { providerNumber: '1' },
    };
    await act(() => NavigationService.open<string>('findCare', { screen: 'providerDetails', data }));
    await shown(doctor?.name ?? '');
    for (const tab of ['Cost', 'Locations', 'Reviews', 'Plans accepted']) {
      // A tab that the page leaves out for lack of contents is skipped, not treated as a failure.
      const [shownTab] = screen.queryAllByRole('tab', { name: tab });
      if (shownTab) await press(shownTab);
      // No particular text can be awaited here, as it differs by fault and tab, so a short real
      // pause lets the answers arrive.
      await act(() => new Promise(resolve => setTimeout(resolve, 60)));
      // A text can consist of nested pieces, such as an amount between two words. They are
      // flattened and joined, so that a stray value inside a sentence is found.
      const texts = screen.getAllByText(/\S/).map(({ props }) => [props.children].flat(9).join(''));
      // The word boundaries keep longer words that contain “null” from counting.
      expect(texts.filter(text => /undefined|\bnull\b|NaN|\[object/.test(text))).toEqual([]);
      expect(screen.getByText(doctor?.name ?? '')).toBeOnTheScreen();
    }
  },
);
