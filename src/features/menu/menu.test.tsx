import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { press as pressElement, signIn } from '@/app/signedInForTest';
import { notifications, pushDevice } from '@/features/notifications/state';
import { dashboard } from '@/member/dashboard';
import { readRefreshToken } from '@/native/signIn/lockedToken';
import { NavigationService, navigationRef } from '@/navigation/NavigationService';
import { login } from '@/session/login';
import { settings } from '@/session/settings';

// Uses the real sliding menu, as on a phone.
jest.unmock('react-native-drawer-layout');
jest.unmock('react-native-reanimated');
jest.mock('@/native/signIn/sensor', () => ({
  readSensor: async () => 'READY',
  hasFaceId: async () => true,
  authenticateUser: async () => 'AUTHENTICATED',
}));

// The phone's own lock has a separate test.
jest.mock('@/native/signIn/lockedToken', () => jest.requireActual('@/native/signIn/lockedToken.web'));
jest.mock('@/native/storage/secureStore', () => jest.requireActual('@/native/storage/secureStoreForTest'));

const SIDE_MENU = 'POST /dashboard/sideMenu';

type Element = ReturnType<typeof screen.getByText>;

/** In tests, the menu never finishes opening, so its content counts as hidden. */
const inMenu = { includeHiddenElements: true };
/** Elements on top of others come last. */
const topmost = (found: Element[]) => found[found.length - 1] as Element;
const find = async (text: string | RegExp) => topmost(await screen.findAllByText(text, inMenu));
const press = async (text: string) => pressElement(await find(text));
const openMenu = () => pressElement(screen.getByLabelText('Menu'));

const page = () => navigationRef.getCurrentRoute();
const isMenuOpen = () => JSON.stringify(navigationRef.getRootState()).includes('"status":"open"');

test('the menu asks for its entries once, leads to a page and closes', async () => {
  const { asked, store } = await signIn('ada');
  expect(asked).not.toContain(`${SIDE_MENU} for ada`);
  await openMenu();
  await find('Ada Sample');
  await press('Claims');
  expect([page()?.name, Object(page()?.params).feature]).toContain('claims');
  expect(isMenuOpen()).toBe(false);
  await act(() => NavigationService.navigate('home'));
  await openMenu();
  expect(asked.filter(call => call.startsWith(SIDE_MENU))).toHaveLength(1);

  asked.length = 0;
  await press('Notifications');
  const [news] = notifications.read(store.getState()).notification ?? [];
  await press(news?.title ?? '');
  expect(isMenuOpen()).toBe(false);
  expect(asked.filter(call => call.includes('/notify/'))).toHaveLength(2);
});

test('a push message that the second brand’s members press opens the menu at what it tells of', async () => {
  const { store } = await signIn('ada');
  await act(() => NavigationService.openPages({ name: 'home', params: { layout: 'digital' } }));
  await screen.findByText('Help');
  store.dispatch(pushDevice.actions.onOpenedFromTray(true));
  await act(async () => void store.dispatch(pushDevice.actions.receivePush('digital')));
  await waitFor(() => expect(isMenuOpen()).toBe(true));
  await waitFor(() => expect(pushDevice.read(store.getState()).openedFromTray).toBe(false));
  await find(notifications.read(store.getState()).notification?.[0]?.title ?? '');
});

test('without its entries the menu still has help and settings, lets the member try again, and out', async () => {
  const { refuse } = await signIn('ada');
  const answerAgain = refuse(SIDE_MENU);
  await openMenu();
  await press('Settings');
  await find('Español');
  await press('Try again');
  answerAgain();
  await press('Try again');
  await find('Claims');
  await press('Sign out');
  await waitFor(() => expect(page()?.name).toBe('login'));
});

test('another language turns the whole app, and is known the next time', async () => {
  const { store, asked, refuse } = await signIn('ada');
  await openMenu();
  await press('Settings');
  const answerAgain = refuse('GET /es/content.json');
  await press('Español');
  await press('OK');
  expect(settings.read(store.getState()).languagePreference).toBe('en');

  answerAgain();
  await press('Español');
  expect(await screen.findByRole('tab', { name: 'Inicio' })).toBeTruthy();
  expect(asked).toContain('PUT /accountmanagement/language for ada');
  await waitFor(() =>
    expect(dashboard.read(store.getState()).config?.data.navigation?.[0]?.title).toBe('Mi plan'),
  );
  expect(isMenuOpen()).toBe(false);
  await waitFor(() => expect(JSON.stringify(settings.read(store.getState()).sideMenu)).toContain('/es/'));
});

test('the entry for apps of other companies leads to them, whatever support looks like', async () => {
  await signIn('ada');
  await openMenu();
  await press('Support');
  await press('Apps of other companies');
  expect(await screen.findByText('See these apps')).toBeOnTheScreen();
});

test('a link that leaves the app opens once its terms are accepted, and the back end learns of that', async () => {
  const { asked } = await signIn('ada');
  await openMenu();
  await press('Support');
  await press('Insurance words explained');
  await press('Disagree');
  expect(page()?.name).toBe('home');
  await press('Insurance words explained');
  const terms = topmost(await screen.findAllByLabelText('Terms of use', inMenu));
  await fireEvent(terms, 'layout', { nativeEvent: { layout: { height: 300 } } });
  await fireEvent(terms, 'contentSizeChange', 300, 200);
  await press('Agree');
  expect(asked).toContain('POST /accountmanagement/activity for ada');
  expect(page()).toMatchObject({
    name: 'webView',
    params: { responseURL: expect.stringMatching(/glossary$/) },
  });
});

test('face or finger is asked for before the device keeps the next sign-in, and forgotten when the member agrees', async () => {
  const { store } = await signIn('ada');
  await act(() => void store.dispatch(settings.actions.updateFaceIdStatus(true)));
  await openMenu();
  await press('Settings');
  await press('Sign in with Face ID');
  await press('OK');
  expect(await readRefreshToken()).toBe('refresh-ada');
  expect(login.read(store.getState()).refreshToken).toBe('');

  await press('Sign in with Face ID');
  await press('Cancel');
  expect(settings.read(store.getState()).touchEnabled).toBe(true);
  await press('Sign in with Face ID');
  await press('Yes');
  await waitFor(async () => expect(await readRefreshToken()).toBe(''));
  expect(settings.read(store.getState()).touchEnabled).toBe(false);
});

test('a phone that lies open for a while keeps the next sign-in for a face, and not this one', async () => {
  const { store } = await signIn('ada');
  const now = Date.now();
  const clock = jest.spyOn(Date, 'now').mockImplementation(() => now + 6 * 60_000);
  await act(() => void store.dispatch(settings.actions.updateFaceIdStatus(true)));
  await openMenu();
  await press('Settings');
  await press('Sign in with Face ID');
  await find(/^Your next sign-in still takes your password/);
  clock.mockRestore();
  expect(await readRefreshToken()).toBe('');
  expect(settings.read(store.getState()).touchEnabled).toBe(true);
});

test('only who has a choice is offered another plan', async () => {
  await signIn('ada');
  await openMenu();
  await find('Ada Sample');
  expect(screen.queryByText('Change plan or person', inMenu)).toBeNull();
});

test('for members who want less movement the menu is there at once', async () => {
  await signIn('ada');
  const { calls } = jest.mocked(AccessibilityInfo.addEventListener).mock;
  const changed = calls.find(([event]) => String(event) === 'reduceMotionChanged')?.[1];
  await act(() => changed?.(true as never));
  await openMenu();
  let menu: Element | null = await find('Ada Sample');
  while (menu && !menu.props.jestAnimatedStyle) menu = menu.parent;
  expect(menu?.props.jestAnimatedStyle.value).toMatchObject({ width: 360, transform: [{ translateX: 390 }] });
  await act(() => changed?.(false as never));
});
