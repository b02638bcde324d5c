/*
 * Drives the film pages through real navigation as a signed-in member, with the web view and the
 * video frame replaced by bare elements whose events the tests raise by hand. Small helpers open a
 * page, find the player, speak for it and move the clock. The last two tests need no screen and
 * check the names in events directly.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { press, signIn } from '@/app/signedInForTest';
import { elementWhere } from '@/components/drawForTest';
import { NavigationService, navigationRef } from '@/navigation/NavigationService';
import { behaveWell, orderMisbehaviour } from '../../../sandbox/misbehaviour';
import { filmEvent } from './filmEvents';
import { countedName, filmNamed } from './films';

// Requires native code.
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));

// A string serves as an element type, which can be searched for and keeps the props it was given.
jest.mock('@/components/video/VideoFrame', () => ({ VideoFrame: 'VideoFrame', FRAME_RATIO: 1 }));
/**
 * Waits, because the frame appears only after a lookup, a failure or a navigation.
 */
const ownFilm = () => waitFor(() => elementWhere(({ type }) => type === 'VideoFrame'));
/**
 * The name 'event' makes fireEvent call onEvent, so the page's own handler deals with the failure.
 */
const breakFilm = async () => fireEvent(await ownFilm(), 'event', { kind: 'failed', message: '' });

beforeEach(behaveWell);
// Needed after the test that uses fake timers, or the clock would stay fake for those that follow.
afterEach(() => jest.useRealTimers());

const open = (screenName: string) =>
  act(async () =>
    NavigationService.navigate('dedicatedVideoPage', {
      screen: screenName,
      cta_location: 'Claims',
      showWebView: true,
    }),
  );
/**
 * The label is the title of the claims film, so tests that use this must open that one.
 */
const player = () => screen.findByLabelText('What happens to a claim');
const MISSING = 'This video can’t be shown now';

/** Simulates a message from the web page. */
async function say(data: string, from?: string) {
  // By default the message bears the address that the player shows. Another sender can be named to
  // check that it is ignored.
  const view = await player();
  await fireEvent(view, 'message', { nativeEvent: { data, url: from ?? view.props.source.uri } });
}
const wait = (seconds: number) => act(async () => jest.advanceTimersByTime(seconds * 1000));

test('a film plays once its player speaks; else the app plays it, and without one there are words and another try', async () => {
  await signIn('ada');
  // Faked before the page opens, so that the player's timer is under control. The clock also moves
  // on with real time, which keeps the find functions from waiting forever.
  jest.useFakeTimers({ advanceTimers: true });
  await open('claims');
  expect((await player()).props.source.uri).toMatch(/\/player\?.*videoId=7ClaimsEnglish/);
  expect(screen.getByText(/^A claim is not a bill/)).toBeOnTheScreen();
  // Messages from a page that has replaced the player must be ignored.
  await say('autoplay 90', 'https://elsewhere.example.org/');
  // As long as the player's patience. The message from elsewhere hasn't stopped the timer, so the
  // page counts as failed and the app's own frame takes over.
  await wait(15);
  // Now page and file have both failed, and no address is left.
  await breakFilm();
  expect(await screen.findByText(MISSING)).toBeOnTheScreen();
  expect(screen.getByText(/^A claim is not a bill/)).toBeOnTheScreen();

  // Empties the list of failures, so the player's page is loaded again.
  await press(screen.getByText('Try again'));
  await say('autoplay 90');
  // Four times the player's patience. One message from the right address has stopped the timer for
  // good.
  await wait(60);
  expect(screen.queryByText(MISSING)).toBeNull();
});

test('who can’t have a film is offered another one, which takes its place', async () => {
  await signIn('ada');
  await open('maternity');
  await screen.findByText(MISSING);
  // The first film in the answer's list of others, offered under its header.
  await press(screen.getByLabelText('How to spend less on care'));
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({ screen: 'coverage1' });
  // The button has the name that the editors gave to the other film about costs.
  await press(await screen.findByText('My Benefits Video'));
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({ screen: 'coverage2' });
  // Both switches replaced the page instead of adding one, so a single step back leads home.
  await act(() => NavigationService.goBack());
  expect(NavigationService.getRouteName()).toBe('home');
});

test('a film that isn’t named, and one that can’t be looked up, say so', async () => {
  await signIn('ada');
  // No film matches, so the message appears without a lookup.
  await open('');
  expect(await screen.findByText(MISSING)).toBeOnTheScreen();

  // Claims has a session, so it is the GraphQL service that must fail. It does so once, which lets
  // the second try succeed.
  orderMisbehaviour({ operation: 'getSundaySkyGraphqlInfo', status: 500, once: true });
  await open('claims');
  await press(await screen.findByText('Try again'));
  expect(await player()).toBeOnTheScreen();
});

test('a film for everybody fills the screen, and one that breaks says so', async () => {
  await signIn('ada');
  const film = { address: 'https://example.com/film.mp4', title: 'Medicare in brief', cta_location: '' };
  await act(() => NavigationService.navigate('videoPlayer', film));
  await ownFilm();
  expect(screen.queryByRole('tab', { name: 'Home' })).toBeNull();
  await breakFilm();
  // The failure raised an alert and left the page open, so both must be closed.
  await press(await screen.findByText('OK'));
  await press(screen.getByLabelText('Close'));
  expect(await screen.findByRole('tab', { name: 'Home' })).toBeOnTheScreen();
});

// After the film and the place come the two names for the landing, then the two for the end.
test.each([
  ['claims', 'deeplink', 'CLAIMS_VIDEO', 'DEEPLINK_PAGEVIEW', 'CLAIMS_VIDEO', 'CLAIMS_COMPLETE'],
  ['claims', 'Claims', 'CLAIMS_VIDEO', 'CLAIMS_PAGEVIEW', 'CLAIMS_VIDEO', 'CLAIMS_COMPLETE'],
  ['coverage3', '', undefined, 'PAGEVIEW', 'PHARMACY_VIDEO', 'COVERAGE_BREAKDOWN_COMPLETE'],
  ['coverage1', '', 'VIDEO2ACOSTSAVINGS', 'PAGEVIEW', 'VIDEO2ACOSTSAVINGS', 'COMPLETE'],
  ['unheard of', '', undefined, 'PAGEVIEW', undefined, 'COMPLETE'],
])('the film "%s" from "%s" is counted for Medicare members', (screenName, from, ...counted) => {
  const film = filmNamed(screenName);
  // The stage 'end' is that of the player's page, so claims ends as CLAIMS_COMPLETE even from a
  // deeplink.
  const told = (['landing', 'end'] as const).map(stage => filmEvent(stage, film, from, true));
  expect(told.flatMap(event => [event.subCapability, event.subSubCapability])).toEqual(counted);
});

test('the statistics know films by names of their own', () => {
  // The unknown film takes the name of coverage3. Spaces and brackets differ from film to film and
  // must stay as they are in FILMS.
  const names = ['coverage2', 'siteOfService', 'unheard of'].map(name => countedName(filmNamed(name), 'es'));
  expect(names).toEqual(['2BBenefitsCost(Spanish)', '3SiteOfService (Spanish)', '6PharmacySpanish']);
});
