/*
 * Runs the whole app inside its root container against the sandbox, and checks what belongs to no
 * single page: the end of a session, other tabs, the language, the phone's back button and the
 * marks for recordings. `setUp` opens the app and signs ada in; the tests then move a fake clock,
 * send events or dispatch actions, and look at the screen, the store and the list of requests.
 * Some state outlives a test: the sandbox's memory is emptied before each one, an open notice is
 * closed in `setUp`, and tests that store a language clear it themselves.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { AppState, type AppStateStatus, Dimensions, Platform } from 'react-native';
import { showAlert } from '@/components/feedback/showAlert';
import { onOtherTab, tellOtherTabs } from '@/native/page/otherTabs';
import { NavigationService } from '@/navigation/NavigationService';
import { login } from '@/session/login';
import { settings } from '@/session/settings';
import { signOut } from '@/session/signOut';
import { storeAccessAndRefreshToken } from '@/session/tokenPair';
import { forgetAll } from '../../sandbox/memory';
import { openApp } from './appForTest';
import { tokensOf } from './backEndForTest';
import { pressPhoneBack } from './phoneBackForTest';
import { RootContainer } from './RootContainer';

// `onOtherTab` has to return a function, since subscribers expect one for unsubscribing. Its
// recorded calls hold the listeners, which tests call to play the part of another tab.
jest.mock('@/native/page/otherTabs', () => ({
  tellOtherTabs: jest.fn(),
  onOtherTab: jest.fn(() => () => {}),
}));

beforeEach(forgetAll);

async function setUp() {
  // Answers are streams, which need these timers.
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
  const app = await openApp(<RootContainer />);
  const { store } = app;
  // The last test may have left a notice open.
  if (notice()) await fireEvent.press(screen.getByText('OK'));
  // The async variant lets promises go on between timers, so requests and the effects that follow
  // them can finish. `wait` doesn't do that, which is why tests call this after it when they need
  // answers.
  const settle = () => act(() => jest.advanceTimersByTimeAsync(100));
  // Stands in for the provider's page by storing tokens directly. The page may be in Spanish if a
  // language was kept, so both titles count.
  const signIn = async () => {
    await screen.findByText(/^(Sign in|Iniciar sesión)$/);
    await act(() => storeAccessAndRefreshToken(tokensOf('ada'), store.dispatch, store.getState()));
    await act(() => store.dispatch(login.actions.requestUserInterstitial()));
    await settle();
  };
  // Choosing the contract and starting the session loads the plan, whose language then replaces
  // the one stored on the device.
  const openPlan = async () => {
    await act(() => store.dispatch(login.actions.changeSelectedContract(0)));
    await act(() => store.dispatch(settings.actions.initSession()));
  };
  await signIn();
  return { ...app, signIn, openPlan, settle };
}

const notice = () => screen.queryByText('Session Expired');
const wait = (minutes: number) => act(() => jest.advanceTimersByTime(minutes * 60_000));
/**
 * Any element on the page would do: `fireEvent` climbs from it to the nearest ancestor with a
 * handler, here the activity handlers on the root.
 */
const inside = () => screen.getByText('Sign in');
/**
 * Plays the operating system by calling the listeners recorded by the mock of `AppState`.
 */
const go = (state: AppStateStatus) =>
  act(() => {
    for (const [event, listener] of jest.mocked(AppState.addEventListener).mock.calls)
      if (event === 'change') listener(state);
  });

// Without use, 14 + 14 = 28 minutes pass, well over 15. With use after the first 14, only 14 have
// passed since. The touch handler must answer false, because true would claim the touch and keep
// it from the button beneath.
test.each<[string, () => unknown, boolean]>([
  ['nobody touches the app', () => {}, true],
  [
    'somebody touches it',
    async () =>
      expect(await fireEvent(inside(), 'startShouldSetResponderCapture', { nativeEvent: {} })).toBe(false),
    false,
  ],
  ['somebody types', () => fireEvent(inside(), 'changeCapture'), false],
  ['somebody presses with a screen reader or a switch', () => fireEvent(inside(), 'clickCapture'), false],
])('a session rests for 15 minutes when %s', async (_name, use, ends) => {
  await setUp();
  await wait(14);
  await use();
  await wait(14);
  expect(notice() !== null).toBe(ends);
});

test('a minute before the session ends, the member is asked, and goes on with one press or any other use', async () => {
  await setUp();
  const question = () => screen.queryByText('Are you still there?');
  // An alert that was already open must come back once the question is answered.
  await act(() => void showAlert({ title: 'Your payment arrived' }));
  await wait(13.9);
  expect(question()).toBeNull();
  // Now 14.1 minutes have passed since the sign-in, and less than one is left.
  await wait(0.2);
  expect(question()).toBeOnTheScreen();
  await fireEvent.press(screen.getByText('I’m still here'));
  expect(question()).toBeNull();
  expect(screen.getByText('Your payment arrived')).toBeOnTheScreen();

  // Counted from the press, 14.1 minutes pass here, so the question is due a second time.
  await wait(0.1);
  await wait(14);
  expect(question()).toBeOnTheScreen();
  await fireEvent(inside(), 'clickCapture');
  await wait(0.1);
  expect(question()).toBeNull();

  // This makes 15.1 minutes since the last use, so the notice has taken the place of the question.
  await wait(15);
  expect(question()).toBeNull();
  expect(notice()).toBeOnTheScreen();
});

test('a session that a device has slept through ends as it wakes, before anybody touches it', async () => {
  await setUp();
  // Moves the clock without firing any timer, as sleep does. The minute after it lets the timers
  // run and find 16 minutes gone.
  jest.setSystemTime(Date.now() + 15 * 60_000);
  await wait(1);
  expect(notice()).toBeOnTheScreen();
});

test('a phone that sets its own clock right ends no session', async () => {
  await setUp();
  // The clock now stands before the last use, so the time since then may be negative for a while.
  // That mustn't count as expired.
  jest.setSystemTime(Date.now() - 10_000);
  await wait(1);
  expect(notice()).toBeNull();
});

test('a browser’s page that only comes into view is nobody’s use of it', async () => {
  await setUp();
  const { restore } = jest.replaceProperty(Platform, 'OS', 'web' as 'ios');
  await wait(10);
  await go('background');
  await go('active');
  restore();
  // 10 + 6 = 16 minutes without use. Had coming into view counted as use, only 6 would have
  // passed.
  await wait(6);
  expect(notice()).toBeOnTheScreen();
});

// Leaving counts as use, and the rest is measured from the first of the two states. For 14.9, the
// time since the sign-in is 10 + 13.9 + 1 = 24.9 minutes, yet the session lives. For 15.1, it ends
// although only one minute has passed since the second state.
test.each([
  [14.9, false],
  [15.1, true],
])('whoever comes back to the app after %p minutes finds the session over: %s', async (minutes, isOver) => {
  await setUp();
  await wait(10);
  // An iPhone reports two states on its way to the background.
  await go('inactive');
  await wait(minutes - 1);
  await go('background');
  await wait(1);
  // The member needn't return for that, because a browser's tab stays alive behind others.
  expect(notice() !== null).toBe(isOver);
  await go('active');
  expect(notice() !== null).toBe(isOver);
  expect(screen.queryByText('Are you still there?')).toBeNull();
  // Coming back to a phone app is use as well: these 14 minutes would otherwise exceed the limit.
  if (!isOver) await wait(14);
  expect(notice() !== null).toBe(isOver);
});

test('pages that the phone draws anew are those that the member had, and rest no longer than the old ones', async () => {
  const { draw, settle } = await setUp();
  const drawAnew = async (removeOld: 'first' | 'last') => {
    // Has to be read before drawing, because `screen` then refers to the new tree. With 'last',
    // both trees exist for a while, and the clean-up of the old one mustn't disturb the new.
    const old = screen.unmount;
    if (removeOld === 'first') await old();
    await draw();
    await settle();
    if (removeOld === 'last') await act(old);
    await settle();
  };
  await act(() => NavigationService.replace('home'));
  await act(() => NavigationService.navigate('pushNotifications'));
  await settle();
  for (const removeOld of ['first', 'last'] as const) {
    await drawAnew(removeOld);
    expect(NavigationService.getRouteName()).toBe('pushNotifications');
  }
  await act(() => NavigationService.goBack());
  expect(NavigationService.getRouteName()).toBe('home');

  // Time goes on while nothing is drawn, so the new tree has to find the session over at once.
  await act(screen.unmount);
  await wait(15);
  await drawAnew('first');
  expect(notice()).toBeOnTheScreen();
  expect(NavigationService.getRouteName()).toBe('login');
});

test('however many reasons end a session, one notice leads to the sign-in, and the next session is free of it', async () => {
  const { store, refuse, asked, signIn, settle } = await setUp();
  refuse('POST /auth/oauth2/access_token', 400, { error: 'invalid_grant' });
  await act(() => store.dispatch(login.actions.checkRefreshToken('accessTokenExpiry')));
  // The data is deleted before anybody closes the notice.
  expect(notice()).toBeOnTheScreen();
  expect(login.read(store.getState())).toMatchObject({ accessToken: null, userInterstitialSuccess: null });
  // Entries end in “for ada” if a request carries her valid token. This one is compared as a
  // whole, so the sign-out was sent without it.
  expect(asked).toContain('GET /logout');
  // Two more reasons follow while the notice is open. A single press on OK must still be enough.
  await act(() => store.dispatch(settings.actions.changeForceLogout(true)));
  await wait(15);
  await fireEvent.press(screen.getByText('OK'));
  await settle();
  expect(notice()).toBeNull();

  await signIn();
  await wait(14);
  expect(notice()).toBeNull();
  await act(() => store.dispatch(settings.actions.changeForceLogout(true)));
  expect(screen.getByText(/your session rights have changed/)).toBeOnTheScreen();
});

test('what a member does in one tab keeps their session in the others', async () => {
  await setUp();
  // Takes the newest listener for 'used', which belongs to the app this test has drawn.
  const use = (member: string) =>
    act(() =>
      jest
        .mocked(onOtherTab)
        .mock.calls.findLast(([news]) => news === 'used')?.[1](member),
    );
  await wait(14);
  await use('ada');
  await wait(14);
  expect(notice()).toBeNull();
  // Use by another member doesn't count, so 14 + 2 = 16 minutes have passed since ada's.
  await use('ben');
  await wait(2);
  expect(notice()).toBeOnTheScreen();
});

test('whoever signs out is out in all tabs of the browser, and nobody else is', async () => {
  jest.mocked(tellOtherTabs).mockClear();
  const { store, signIn } = await setUp();
  // Takes whichever listener was registered last, so it relies on the one for sign-outs coming
  // after the one for use.
  const leaveElsewhere = (member: string) => act(() => jest.mocked(onOtherTab).mock.lastCall?.[1](member));
  await leaveElsewhere('ben');
  expect(notice()).toBeNull();
  await leaveElsewhere('ada');
  expect(screen.getByText('You signed out')).toBeTruthy();
  // News from another tab isn't passed on, or tabs would keep telling each other.
  expect(tellOtherTabs).not.toHaveBeenCalled();

  // Also while the plan is still loading here.
  await fireEvent.press(screen.getByText('OK'));
  await act(() => storeAccessAndRefreshToken(tokensOf('ada'), store.dispatch, store.getState()));
  // The capital letter is deliberate: names are compared regardless of case.
  await leaveElsewhere('Ada');
  expect(screen.getByText('You signed out')).toBeTruthy();

  await fireEvent.press(screen.getByText('OK'));
  await signIn();
  await act(() => void showAlert({ title: 'Your payment arrived' }));
  expect(screen.getByText('Your payment arrived')).toBeOnTheScreen();
  await act(() => signOut(store.dispatch));
  expect(tellOtherTabs).toHaveBeenCalledWith('signedOut', 'ada');
  // The notice is nobody else's business.
  expect(screen.queryByText('Your payment arrived')).toBeNull();
});

test('the device remembers the chosen language, also after a sign-out', async () => {
  await AsyncStorage.setItem('toggleLanguageSelection', 'ES');
  const { store, openPlan, settle } = await setUp();
  const language = () => settings.read(store.getState()).languagePreference;
  expect(language()).toBe('es');
  // Somebody else may have chosen it.
  await openPlan();
  expect(language()).toBe('en');
  await act(() => signOut(store.dispatch));
  await settle();
  expect(language()).toBe('es');
  // It was stored as 'ES', so the app has written it again, in its own spelling.
  expect(await AsyncStorage.getItem('toggleLanguageSelection')).toBe('es');
  await AsyncStorage.clear();
});

test.each([
  ['before they signed in, changes', 'es', ['leave', 'choose']],
  ['by the member before them, doesn’t change', 'en', ['choose', 'leave']],
] as const)(
  'a language chosen %s the one that a member’s plan has on record',
  async (_when, language, steps) => {
    // `setUp` has already signed ada in, so 'leave' ends that first session. A choice before it
    // belongs to the earlier member, and a choice after it to whoever signs in next.
    const { store, asked, signIn, openPlan, settle } = await setUp();
    const take = {
      choose: () => act(() => store.dispatch(settings.actions.changeStoredLanguage('es'))),
      leave: () => act(() => signOut(store.dispatch)),
    };
    for (const step of steps) {
      await take[step]();
      await settle();
    }
    await signIn();
    await openPlan();
    expect(settings.read(store.getState()).languagePreference).toBe(language);
    // Only a choice that wins is sent to the plan's record.
    expect(asked.includes('PUT /accountmanagement/language for ada')).toBe(language === 'es');
    await AsyncStorage.clear();
  },
);

test('the sign-in still speaks the language of a member whose session ended by itself, and nobody else’s', async () => {
  const { store, settle } = await setUp();
  const language = () => settings.read(store.getState()).contentSuccess?.language;
  const readSpanish = async () => {
    await act(() => store.dispatch(settings.actions.contentManagementRequest({ language: 'es' })));
    await act(() => store.dispatch(settings.actions.languagePreferenceSuccess('es')));
    await settle();
  };
  await readSpanish();
  // The session ends by itself here, which keeps the Spanish texts. The sign-out further down is
  // the member's own act and brings back English.
  await wait(15);
  await settle();
  expect(language()).toBe('es');
  await fireEvent.press(screen.getByText('Aceptar'));
  await settle();
  expect(language()).toBe('es');

  await act(() => storeAccessAndRefreshToken(tokensOf('ada'), store.dispatch, store.getState()));
  await act(() => store.dispatch(login.actions.requestUserInterstitial()));
  await settle();
  await act(() => signOut(store.dispatch));
  await settle();
  expect(language()).toBe('en');
});

test('everybody learns how the app is held', async () => {
  const { store } = await setUp();
  const turn = (width: number, height: number) =>
    act(() => Dimensions.set({ window: { width, height, scale: 1, fontScale: 1 } }));
  await turn(1024, 768);
  expect(settings.read(store.getState()).isPortrait).toBe(false);
  await turn(768, 1024);
  expect(settings.read(store.getState()).isPortrait).toBe(true);
});

test('the back button at home asks before it signs out', async () => {
  const { settle, asked } = await setUp();
  await act(() => NavigationService.replace('home'));
  await settle();
  await pressPhoneBack();
  await fireEvent.press(screen.getByText('Cancel'));
  await settle();
  expect(NavigationService.getRouteName()).toBe('home');
  await pressPhoneBack();
  await fireEvent.press(screen.getByText('YES'));
  await settle();
  expect(NavigationService.getRouteName()).toBe('login');
  expect(asked).toContain('GET /logout');
});

test('a recording of the session shows what everybody reads, and nothing of the member', async () => {
  const { settle } = await setUp();
  // Climbs to the nearest marked ancestor, as the innermost mark decides. The root is masked, so a
  // page has to unmask what everybody may read.
  const markOf = (text: RegExp | string) => {
    let view: ReturnType<typeof screen.getByText> | null = screen.getByText(text);
    while (view && !String(view.props.nativeID).startsWith('fs-')) view = view.parent;
    return view?.props.nativeID;
  };
  await act(() => NavigationService.replace('home'));
  await settle();
  expect(markOf(/KX1001/)).toBe('fs-mask');
  await act(() => NavigationService.navigate('pushNotifications'));
  await settle();
  expect(markOf('Notifications')).toBe('fs-unmask');
});
