/*
 * Opens pages by route as a signed-in member, then checks what is on the screen and which calls
 * were made. The native web and PDF views are replaced by plain names, so nothing loads by itself:
 * the tests fire the load and error events. The call for the website's session is counted in the
 * list of asked calls, because pages of the plan depend on its answer.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { press, signIn } from '@/app/signedInForTest';
import { NavigationService } from '@/navigation/NavigationService';
import { settings } from '@/session/settings';
import { turnToPlan } from '@/session/tokens';
import { brand } from '@/themes/brand';
import { webAddress } from './webAddress';

// Both require native code.
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));
jest.mock('react-native-pdf', () => 'Pdf');

// The tests share this object. The browser test turns FORGETS_COOKIES off, and has to turn it on
// again for the tests after it.
jest.mock('@/native/storage/webCookies', () => ({ FORGETS_COOKIES: true, clearWebCookies() {} }));

/**
 * The name must begin with "mock": jest moves jest.mock calls to the top, and its factories may
 * not use other outside variables.
 */
const mockRenewals: (() => void)[] = [];
jest.mock('@/native/pause', () => ({
  pause: (time = 0) =>
    new Promise<void>(resolve => {
      // Pauses of exactly 240,000 ms last until a test resolves them. All others go to setTimeout
      // with their own time.
      if (time === 4 * 60_000) mockRenewals.push(resolve);
      else setTimeout(resolve, time);
    }),
}));

const open = (name: string, params?: object) => act(async () => NavigationService.open(name, params));
const COOKIE = 'GET /mobile/session for ada';

test('a web page opens in the app and in the browser, and the plan’s website learns once who comes', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue();
  const { asked } = await signIn('ada');
  expect(asked).not.toContain(COOKIE);
  await open('WebViewPage', { responseURL: 'https://www.example.com/one' });
  const page = await screen.findByLabelText('example.com');
  expect(page.props.source).toEqual({ uri: 'https://www.example.com/one' });
  await press(screen.getByLabelText('Open in your browser'));
  expect(openURL).toHaveBeenCalledWith('https://www.example.com/one');

  await open('webView', { responseURL: '/pages/two' });
  // Two pages have been opened by now, but the session was asked for only once, and not during
  // sign-in.
  expect(asked.filter(call => call === COOKIE)).toHaveLength(1);
  const own = await screen.findByLabelText(brand.name);
  await fireEvent(own, 'load', { nativeEvent: { url: own.props.source.uri, title: 'Your rights' } });
  expect(screen.getByText('Your rights')).toBeOnTheScreen();
  // The element found by the brand name is still the same one. Its key is the address, so a new
  // title changes the label without loading the page again.
  expect(own.props.accessibilityLabel).toBe('Your rights');
  // A link there may lead to another site, which could otherwise pose as the plan.
  await fireEvent(own, 'load', {
    nativeEvent: { url: 'https://www.elsewhere.example/', title: 'Your plan' },
  });
  expect(screen.getByText('elsewhere.example')).toBeOnTheScreen();
});

test('a phone keeps the back ends’ cookies with another plan, and never shows the website of the last one', async () => {
  const clear = jest.spyOn(jest.requireMock('@/native/storage/webCookies'), 'clearWebCookies');
  const { store, hold, asked } = await signIn('ada');
  // If the app was closed without signing out, the site must not recognise the previous member.
  expect(clear).toHaveBeenCalledTimes(1);
  // The same happens when the member chooses a plan.
  turnToPlan();
  await open('webView', { responseURL: '/pages/two' });
  await screen.findByLabelText(brand.name);
  await act(() => store.dispatch(settings.actions.initSession()));
  // Keeps the session call open until answer() runs, so that the test can look at the page in
  // between. The call is named here without the member, unlike in the asked list.
  const answer = hold(COOKIE.replace(' for ada', ''));
  await open('webView', { responseURL: '/pages/three', title: 'Three' });
  expect(screen.queryByLabelText('Three')).toBeNull();
  await act(async () => answer());
  await screen.findByLabelText('Three');
  // One call belongs to the page before initSession and one to the page after it.
  expect(asked.filter(call => call === COOKIE)).toHaveLength(2);
  // Still the one from sign-in: neither turnToPlan nor initSession has cleared the cookies again.
  expect(clear).toHaveBeenCalledTimes(1);

  const renewal = hold('GET /mobile/session/poll');
  // Ends the newest of the held pauses. The poll is held too, so its answer comes only after the
  // session has changed and page four is shown.
  mockRenewals.at(-1)?.();
  await act(() => store.dispatch(settings.actions.initSession()));
  turnToPlan();
  await open('webView', { responseURL: '/pages/four' });
  await screen.findByLabelText(brand.name);
  await act(async () => renewal());
  // The count was two before the renewal, so two more calls must have followed by the end.
  await waitFor(() => expect(asked.filter(call => call === COOKIE)).toHaveLength(4));
});

test('a browser shows the plan’s website only once it knows who comes: it may remember somebody else', async () => {
  const cookies = jest.requireMock('@/native/storage/webCookies');
  cookies.FORGETS_COOKIES = false;
  const { refuse, asked } = await signIn('ada');
  const mend = refuse(COOKIE.replace(' for ada', ''));
  await open('webView', { responseURL: '/pages/two' });
  // While the call is refused, the web page isn't even mounted: the error with its retry stands in
  // its place.
  expect(screen.queryByLabelText(brand.name)).toBeNull();
  mend();
  await press(await screen.findByText('Try again'));
  await screen.findByLabelText(brand.name);
  await open('WebViewPage', { responseURL: '/pages/three' });
  expect(asked.filter(call => call === COOKIE)).toHaveLength(3);
  cookies.FORGETS_COOKIES = true;
});

test('a page that does not load can be tried again, or has another one in its place', async () => {
  await signIn('ada');
  await open('WebViewPage', { responseURL: 'https://example.com/one' });
  await fireEvent(await screen.findByLabelText('example.com'), 'error', { nativeEvent: {} });
  await press(await screen.findByText('Try again'));
  // The retry mounts the same address again, so the page is found by the same label.
  await screen.findByLabelText('example.com');

  // With an errorUrl, the failure shows no error: the other address replaces the first without a
  // press.
  await open('WelcomeView', { responseURL: 'https://example.com', errorUrl: 'https://example.org' });
  await fireEvent(await screen.findByLabelText('example.com'), 'error', { nativeEvent: {} });
  await screen.findByLabelText('example.org');
});

test.each([null, '', 'javascript:alert(1)', 'file:///etc/hosts', 'data:text/html,hello', 'http://['])(
  'the link %j is no web page',
  link => {
    expect(webAddress(link)).toBeUndefined();
  },
);

test('an error page leads back to where it was opened, or out', async () => {
  await signIn('ada');
  await open('defaultErrorMessage');
  await press(await screen.findByText('Try again'));
  // The route was opened without resetNav, so trying again goes back one page, which is home here.
  expect(NavigationService.getRouteName()).toBe('home');
  await open('defaultErrorMessage');
  await press(await screen.findByText('Sign out'));
  expect(NavigationService.getRouteName()).toBe('login');
});
