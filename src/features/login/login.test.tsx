import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { openAuthSessionAsync, type WebBrowserAuthSessionResult } from 'expo-web-browser';
import { AppState, Linking, Platform } from 'react-native';
import { openApp, pageIs } from '@/app/appForTest';
import { startBackEnd, tokensOf } from '@/app/backEndForTest';
import { pressPhoneBack } from '@/app/phoneBackForTest';
import { RootContainer } from '@/app/RootContainer';
import { pause } from '@/native/pause';
import { enableTouchID } from '@/native/signIn/biometricAuthentication';
import type { UnlockAnswer } from '@/native/signIn/lockedToken';
import type { SensorState } from '@/native/signIn/sensor';
import { secrets } from '@/native/storage/secureStoreForTest';
import { NavigationService, navigationRef } from '@/navigation/NavigationService';
import { login } from '@/session/login';
import { signOut } from '@/session/signOut';
import { userIdIn } from '@/session/tokens';
import app from '../../../app.json';
import { behaveWell, orderMisbehaviour } from '../../../sandbox/misbehaviour';

const RETURNS_TO = `${app.expo.scheme}://signed-in`;

const mockSensor = { state: 'READY' as SensorState, answer: 'AUTHENTICATED' as UnlockAnswer, question: '' };

jest.mock('expo-web-browser');
jest.mock('@/native/signIn/sensor', () => ({
  readSensor: async () => mockSensor.state,
  hasFaceId: async () => true,
  authenticateUser: async (question: string) => {
    mockSensor.question = question;
    return mockSensor.answer;
  },
}));
// The phone's own lock has a separate test.
jest.mock('@/native/signIn/lockedToken', () => jest.requireActual('@/native/signIn/lockedToken.web'));
jest.mock('@/native/storage/secureStore', () => jest.requireActual('@/native/storage/secureStoreForTest'));

const providerPage = jest.mocked(openAuthSessionAsync);
const tokenEndpoint = jest.fn<Promise<Response>, [string, { signal: AbortSignal }]>();
globalThis.fetch = tokenEndpoint as typeof fetch;

/** Makes the provider's page sign this member in. */
function letIn(member: string) {
  providerPage.mockImplementation(async address => {
    const url = `${RETURNS_TO}?code=1&state=${new URL(address).searchParams.get('state')}`;
    return { type: 'success', url } as WebBrowserAuthSessionResult;
  });
  const { accessToken, refreshToken } = tokensOf(member);
  tokenEndpoint.mockImplementation(async () =>
    Response.json({ access_token: accessToken, refresh_token: refreshToken }),
  );
}

beforeEach(async () => {
  await AsyncStorage.clear();
  Object.assign(mockSensor, { state: 'READY', answer: 'AUTHENTICATED', question: '' });
  secrets.clear();
  providerPage.mockClear();
  letIn('ada');
});

/** A back end with this answer to the check for updates. */
function withUpdate(update: object) {
  const backEnd = startBackEnd();
  const send: typeof backEnd.send = async (operation, request) =>
    operation.path.startsWith('/mobile/forceUpdate')
      ? { ok: true, status: 200, problem: null, data: { data: update } as never }
      : backEnd.send(operation, request);
  return { ...backEnd, send };
}

async function press(text: string) {
  const button = await screen.findByText(text);
  // Doesn't wait for what the press starts.
  await fireEvent.press(button);
}

test('whoever agrees enters by face from then on, and no password is kept', async () => {
  const { store } = await openApp();
  await press('Remember my user ID');
  await press('Use Face ID next time');
  await press('Sign in');
  await press('Agree');
  await pageIs('home');
  expect(Object.fromEntries(secrets)).toEqual({
    refreshToken: 'refresh-ada',
    credentials: 'ada',
    userId: 'ada',
  });

  await act(() => signOut(store.dispatch));
  await screen.findByText('ad*');
  expect(login.read(store.getState()).accessToken).toBeNull();
  await press('Use Face ID');
  await pageIs('home');

  await act(() => signOut(store.dispatch));
  await pageIs('login');
  await act(() => NavigationService.replace('login'));
  await pageIs('home');
  expect(providerPage).toHaveBeenCalledTimes(1);
});

test('the back button asks the page on display, and none below it', async () => {
  await openApp();
  await press('Forgot user ID or password?');
  await press('My password');
  await pageIs('resetPassword');
  await pressPhoneBack();
  await pageIs('login');
  expect(screen.getByText('What did you forget?')).toBeOnTheScreen();
});

test('whoever disagrees enters too, and the device keeps nothing', async () => {
  await openApp();
  await press('Remember my user ID');
  await press('Use Face ID next time');
  await press('Sign in');
  await press('Disagree');
  await pageIs('home');
  for (const kept of ['refreshToken', 'credentials', 'userId']) expect(secrets.has(kept)).toBe(false);
});

test('a face never opens the plan of somebody else who signed in on the device', async () => {
  const { store, refuse } = await openApp();
  await press('Use Face ID next time');
  await press('Sign in');
  await press('Agree');
  await pageIs('home');
  await act(() => signOut(store.dispatch));

  refuse('POST /auth/oauth2/access_token', 400, { error: 'invalid_grant' });
  await press('Use Face ID');
  await screen.findByText('Please use your password');
  await press('OK');
  letIn('bea');
  await press('Sign in');
  await screen.findByText('Agree');
  expect(secrets.get('credentials')).toBeUndefined();
});

test('after a new face or finger was added to the phone, one password brings the old comfort back', async () => {
  const { store, asked } = await openApp();
  await press('Use Face ID next time');
  await press('Sign in');
  await press('Agree');
  await pageIs('home');
  await act(() => signOut(store.dispatch));
  mockSensor.answer = 'FORGOTTEN';
  await press('Use Face ID');
  await screen.findByText(/face or fingerprint was added/);
  await press('OK');
  mockSensor.answer = 'AUTHENTICATED';
  await press('Sign in');
  await pageIs('home');
  await act(() => signOut(store.dispatch));
  await press('Use Face ID');
  await pageIs('home');
  expect(providerPage).toHaveBeenCalledTimes(2);
  // The stored token must remain valid.
  expect(asked).not.toContain('POST /auth/oauth2/revoke');
});

test('the provider learns whose user ID is saved', async () => {
  const { store } = await openApp();
  await press('Remember my user ID');
  await press('Sign in');
  await press('Agree');
  await pageIs('home');
  await act(() => signOut(store.dispatch));
  await screen.findByText('ad*');
  await press('Sign in');
  await pageIs('home');
  expect(providerPage.mock.lastCall?.[0]).toContain('login_hint=ada');
});

const failures: [string, () => unknown, notice: string | null, button?: string][] = [
  ['the page is closed', () => providerPage.mockResolvedValue({ type: 'cancel' } as never), null],
  [
    'the page has a button that cancels',
    () =>
      providerPage.mockImplementation(async address => {
        const state = new URL(address).searchParams.get('state');
        return { type: 'success', url: `${RETURNS_TO}?error=access_denied&state=${state}` };
      }),
    null,
  ],
  // Phones and browsers report this differently.
  ['there is no connection', () => tokenEndpoint.mockRejectedValue(new Error()), 'No connection', 'Cancel'],
  [
    'the provider refuses',
    () => tokenEndpoint.mockResolvedValue(Response.json({ message: 'No' }, { status: 500 })),
    'That didn’t work',
  ],
  ['the answer breaks off', () => tokenEndpoint.mockResolvedValue(new Response('{"acc')), 'No connection'],
  [
    'no answer comes',
    () =>
      tokenEndpoint.mockImplementation(
        (_address, { signal }) => new Promise((_, lose) => signal.addEventListener('abort', lose)),
      ),
    'No connection',
    'Cancel',
  ],
];
test.each(failures)(
  'when %s, the member learns why and can sign in again',
  async (_name, fail, notice, button = 'OK') => {
    jest.useFakeTimers();
    await openApp();
    await screen.findByText('Sign in');
    fail();
    await press('Sign in');
    await act(() => jest.advanceTimersByTimeAsync(30_000));
    if (notice) {
      screen.getByText(notice);
      await press(button);
    } else expect(screen.queryByText('That didn’t work')).toBeNull();
    letIn('ada');
    await press('Sign in');
    await pageIs('home');
    jest.useRealTimers();
  },
);

/** Resolves to a function that restores the connection. */
async function signInOnCutLine() {
  jest.useFakeTimers();
  await openApp();
  await screen.findByText('Sign in');
  const answer = tokenEndpoint.getMockImplementation();
  tokenEndpoint.mockRejectedValue(new Error());
  await press('Sign in');
  await screen.findByText('No connection');
  return () => tokenEndpoint.mockImplementation(answer);
}

test('a sign-in that the line has cut goes on by itself, without another password', async () => {
  const mendLine = await signInOnCutLine();
  mendLine();
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  await pageIs('home');
  expect(providerPage).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});

test('a sign-in that the line has cut for longer than its code is valid tells the member to try again', async () => {
  await signInOnCutLine();
  tokenEndpoint.mockResolvedValue(Response.json({ error: 'invalid_grant' }, { status: 400 }));
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  await screen.findByText('This takes too long');
  await pageIs('login');
  jest.useRealTimers();
});

/** Code that arrives late: once the returned function is called. */
function holdCode(path: string, name: string) {
  const code = jest.requireActual(path);
  const load = code[name];
  let arrive = () => {};
  const arrival = new Promise<void>(resolve => {
    arrive = resolve;
  });
  const spy = jest.spyOn(code, name).mockImplementation(() => arrival.then(load));
  return () => {
    spy.mockRestore();
    arrive();
  };
}

const cancelLongWait = async () => fireEvent.press(await screen.findByText('Cancel'));

test('whoever cancels before the provider’s page could open doesn’t see it later', async () => {
  const arrive = holdCode('@/native/signIn/loadIdentityProvider', 'loadIdentityProvider');
  await openApp();
  await press('Sign in');
  await cancelLongWait();
  await act(async () => arrive());
  await screen.findByText('Sign in');
  expect(providerPage).not.toHaveBeenCalled();
});

test('whoever cancels before a phone knows whether members can sign in isn’t asked for their face', async () => {
  const { send, ...backEnd } = startBackEnd();
  let answer = () => {};
  const pause = new Promise<void>(resolve => {
    answer = resolve;
  });
  const sendLate: typeof send = async (operation, ...rest) => {
    if (operation.path.startsWith('/mobile/forceUpdate')) await pause;
    return send(operation, ...rest);
  };
  await openApp(undefined, { ...backEnd, send: sendLate });
  await press('Use Face ID next time');
  secrets.set('credentials', 'ada').set('refreshToken', 'refresh-ada');
  await act(() => NavigationService.replace('login'));
  await cancelLongWait();
  await screen.findByText('Forgot user ID or password?');
  await act(async () => answer());
  await act(() => new Promise(resolve => setTimeout(resolve, 200)));
  expect(backEnd.asked).not.toContain('POST /auth/oauth2/access_token');
  await pageIs('login');
});

test('whoever leaves the sign-in page is not let in later, over the next member', async () => {
  const { store } = await openApp();
  let answer = () => {};
  tokenEndpoint.mockImplementationOnce(
    () =>
      new Promise(resolve => {
        answer = () => resolve(Response.json({ access_token: tokensOf('ada').accessToken }));
      }),
  );
  await press('Sign in');
  await press('Forgot user ID or password?');
  await act(() => NavigationService.replace('login', { routeReset: true }));
  letIn('carl');
  await press('Sign in');
  await screen.findByText('Hello, Carl');
  await act(async () => answer());
  await act(() => new Promise(resolve => setTimeout(resolve, 100)));
  expect(userIdIn(login.read(store.getState()).accessToken)).toBe('carl');
  expect(screen.getByText('Hello, Carl')).toBeOnTheScreen();
});

/** A sign-in that waits for the answer to this request. */
async function signInUpTo(request: string) {
  const { hold, ...running } = await openApp();
  const answer = hold(request);
  await press('Sign in');
  await waitFor(() => expect(running.asked).toContain(`${request} for ada`));
  return { ...running, answer: () => act(async () => answer()) };
}

test('whoever leaves while their plans are on their way opens none of them', async () => {
  const { store, answer } = await signInUpTo('POST /interstitial/v1/usercontract');
  await act(() => NavigationService.navigate('resources'));
  await answer();
  await act(() => new Promise(resolve => setTimeout(resolve, 100)));
  expect(login.read(store.getState())).toMatchObject({ accessToken: null, userInterstitialSuccess: null });
  await pageIs('resources');
});

test.each(['POST /interstitial/v1/usercontract', 'GET /dashboard/config'])(
  'whoever waits long for %s can stop that, and is not let in later',
  async request => {
    const { store, answer } = await signInUpTo(request);
    await cancelLongWait();
    await screen.findByText('Sign in');
    await answer();
    await act(() => new Promise(resolve => setTimeout(resolve, 100)));
    expect(login.read(store.getState())).toMatchObject({ accessToken: null, userInterstitialSuccess: null });
    await pageIs('login');
  },
);

test('a phone that draws its pages anew behind the provider’s page lets the member in', async () => {
  const { draw } = await openApp();
  const answer = providerPage.getMockImplementation();
  let goOn = () => {};
  providerPage.mockImplementation(
    address =>
      new Promise(resolve => {
        goOn = () => resolve(answer?.(address) as never);
      }),
  );
  await press('Sign in');
  await waitFor(() => expect(providerPage).toHaveBeenCalled());
  await screen.unmount();
  await draw();
  await pageIs('login');
  await act(async () => goOn());
  await pageIs('home');
});

test('without their plans nobody is signed in, and the link that they opened waits', async () => {
  const { store, refuse } = await openApp();
  await act(() => void store.dispatch(login.actions.loginDeepLinkPage({ destination: 'claims' })));
  const mend = refuse('POST /interstitial/v1/usercontract');
  await press('Sign in');
  await screen.findByText('That didn’t work');
  expect(login.read(store.getState()).accessToken).toBeNull();
  mend();
  await press('OK');
  await press('Sign in');
  await pageIs('claims');
});

test('a second press opens no second window', async () => {
  await openApp();
  let close = () => {};
  providerPage.mockReturnValue(
    new Promise(resolve => {
      close = () => resolve({ type: 'cancel' } as WebBrowserAuthSessionResult);
    }),
  );
  await press('Sign in');
  await press('Signing you in');
  expect(providerPage).toHaveBeenCalledTimes(1);
  await act(async () => close());
  await screen.findByText('Sign in');
});

test.each<[UnlockAnswer, RegExp | null]>([
  ['AUTH FAILED', /couldn’t read your Biometrics/],
  ['DISABLED', null],
  ['USER CANCEL', null],
  ['SYSTEM CANCEL', null],
  ['NO PASSCODE', /Using Face ID is easy/],
  ['NOT ENROLLED', /Using Face ID is easy/],
  ['LOCKED', /your Face ID isn’t working/],
])('the phone answers "%s": nobody enters, and the member reads %s', async (answer, notice) => {
  const { asked } = await openApp();
  await press('Use Face ID next time');
  secrets.set('credentials', 'ada').set('refreshToken', 'refresh-ada');
  mockSensor.answer = answer;
  await act(() => NavigationService.replace('login'));
  await screen.findByText('Use Face ID');
  if (notice) {
    await screen.findByText(notice);
    await press('OK');
  } else expect(screen.queryByText('Oops!')).toBeNull();
  expect(asked).not.toContain('POST /auth/oauth2/access_token');
});

test.each<[SensorState, RegExp, boolean]>([
  ['NOT ENROLLED', /Using Face ID is easy/, false],
  ['NO PASSCODE', /Using Face ID is easy/, false],
  ['LOCKED', /your Face ID isn’t working/, true],
])('with a sensor that is "%s" the member reads %s', async (state, notice, staysTicked) => {
  mockSensor.state = state;
  await openApp();
  await press('Use Face ID next time');
  await screen.findByText(notice);
  await press('OK');
  const box = screen.getByRole('checkbox', { name: 'Use Face ID next time' });
  if (staysTicked) expect(box).toBeChecked();
  else expect(box).not.toBeChecked();
});

test.each<SensorState>(['UNAVAILABLE', 'NOT ENROLLED'])(
  'a sensor that is "%s" once costs nobody the sign-in that their phone has stored',
  async state => {
    await openApp();
    await press('Use Face ID next time');
    secrets.set('credentials', 'ada').set('refreshToken', 'refresh-ada');
    mockSensor.state = state;
    await act(() => NavigationService.replace('login'));
    await screen.findByText('Sign in');
    mockSensor.state = 'READY';
    await act(() => NavigationService.replace('login'));
    await pageIs('home');
  },
);

test('an update and a downtime are told once, and nobody is asked for their face meanwhile', async () => {
  secrets.set('credentials', 'ada').set('refreshToken', 'refresh-ada');
  const { asked } = await openApp(
    undefined,
    withUpdate({ forceUpdate: true, downtime: true, appStoreURL: '' }),
  );
  await screen.findByText('Time for an update');
  for (const [event, listener] of jest.mocked(AppState.addEventListener).mock.calls)
    if (event === 'change') await act(() => listener('active'));
  await press('OK');
  await screen.findByText('We’ll be back soon');
  await press('OK');
  expect(screen.queryByText('Time for an update')).toBeNull();
  expect(asked).not.toContain('POST /auth/oauth2/access_token');
});

describe('on a device where somebody chose Spanish', () => {
  const { getItem } = AsyncStorage;
  beforeEach(async () => {
    await AsyncStorage.setItem('toggleLanguageSelection', 'ES');
    // The device answers later than the plan, and has no texts from an earlier visit.
    AsyncStorage.getItem = key => pause(300).then(() => (key.startsWith('primary') ? null : getItem(key)));
  });
  afterEach(() => {
    AsyncStorage.getItem = getItem;
  });

  test('they read in Spanish that the app must be updated', async () => {
    await openApp(<RootContainer />, withUpdate({ forceUpdate: true, downtime: false, appStoreURL: '' }));
    await screen.findByText('Es hora de actualizar');
    await press('Aceptar');
  });

  test('the plan’s texts are loaded once, in Spanish', async () => {
    const { asked } = await openApp(<RootContainer />);
    await screen.findByText('Iniciar sesión');
    expect(asked.filter(call => call.includes('/content.json'))).toEqual([expect.stringMatching('/es/')]);
  });

  describe('and keeps a sign-in for a face', () => {
    const openBeforeWords = async () => {
      secrets.set('credentials', 'ada').set('refreshToken', 'refresh-ada');
      await enableTouchID();
      const backEnd = startBackEnd();
      const bringTexts = backEnd.hold('GET /es/content.json');
      await openApp(<RootContainer />, backEnd);
      await screen.findByText('Use Face ID');
      return () => act(bringTexts);
    };

    test('only the phone’s question waits for the Spanish words', async () => {
      const bringTexts = await openBeforeWords();
      await bringTexts();
      await pageIs('home');
      expect(mockSensor.question).toBe('Inicie sesión en su plan');
    });

    test.each([
      ['opened another page', ['Create an account'], 'registration'],
      ['given the stored sign-in up', ['Sign in', 'Yes'], 'login'],
    ])('the phone doesn’t ask who has %s by then', async (_done, presses, page) => {
      providerPage.mockResolvedValue({ type: 'cancel' } as WebBrowserAuthSessionResult);
      const bringTexts = await openBeforeWords();
      for (const text of presses) await press(text);
      await pageIs(page);
      await act(() => pause(500));
      await bringTexts();
      await act(() => pause(500));
      expect(mockSensor.question).toBe('');
    });
  });
});

test('whoever turns back from the terms is signed out', async () => {
  const { store } = await openApp();
  await press('Remember my user ID');
  await press('Sign in');
  await screen.findByText('Agree');
  await pressPhoneBack();
  await screen.findByText('Sign in');
  expect(login.read(store.getState())).toMatchObject({ accessToken: null, userInterstitialSuccess: null });
});

test.each([
  ['registration', ['Create an account']],
  ['forgotUserID', ['Forgot user ID or password?', 'My user ID']],
  ['resetPassword', ['Forgot user ID or password?', 'My password']],
  ['WebViewPageWithOutTabBar', ['Help and resources', 'Privacy statement']],
])('the way to "%s" starts at the sign-in', async (page, presses) => {
  await openApp();
  for (const text of presses) await press(text);
  expect(navigationRef.getCurrentRoute()?.name).toBe(page);
});

test('a phone that speaks Spanish gets Spanish from the app and from the plan, unless the member says otherwise', async () => {
  const { locale, ...options } = Intl.DateTimeFormat().resolvedOptions();
  const speak = jest
    .spyOn(Intl.DateTimeFormat.prototype, 'resolvedOptions')
    .mockReturnValue({ ...options, locale: 'es-US' });
  const { store } = await openApp();
  await press('Iniciar sesión');
  await screen.findByText('Hola, Ada');
  await screen.findByText('Mi plan');
  await act(() => signOut(store.dispatch));
  await press('English');
  await press('Sign in');
  await screen.findByText('Hello, Ada');
  await screen.findByText('My plan');
  await act(() => signOut(store.dispatch));
  await screen.findByText('Sign in');
  speak.mockRestore();
});

test('whoever looks for their code in another app is still let in by the page that they left', async () => {
  const system = jest.replaceProperty(Platform, 'OS', 'android');
  const listen = jest.mocked(Linking.addEventListener).mockClear();
  await openApp();
  let address = '';
  providerPage.mockImplementation(async opened => {
    address = opened;
    return { type: 'dismiss' } as WebBrowserAuthSessionResult;
  });
  await press('Sign in');
  await screen.findByText('Sign in');
  const comeBack = (url: string) =>
    act(async () => {
      for (const [, hear] of listen.mock.calls) hear({ url } as never);
    });
  // The return from an earlier sign-out neither signs anybody in nor counts as a refusal.
  await comeBack(RETURNS_TO);
  expect(screen.getByText('Sign in')).toBeOnTheScreen();
  await comeBack(`${RETURNS_TO}?code=1&state=${new URL(address).searchParams.get('state')}`);
  await pageIs('home');
  expect(providerPage).toHaveBeenCalledTimes(1);
  system.restore();
});

test('whoever comes back from the provider’s page to an app that was ended meanwhile is let in', async () => {
  const system = jest.replaceProperty(Platform, 'OS', 'android');
  let address = '';
  let end = (_result: WebBrowserAuthSessionResult) => {};
  providerPage.mockImplementation(opened => {
    address = opened;
    return new Promise(resolve => {
      end = resolve;
    });
  });
  await openApp();
  await press('Sign in');
  await waitFor(() => expect(address).not.toBe(''));
  await screen.unmount();

  const state = new URL(address).searchParams.get('state');
  jest.mocked(Linking.getInitialURL).mockResolvedValue(`${RETURNS_TO}?code=1&state=${state}`);
  const { store } = await openApp();
  await pageIs('home');
  expect(providerPage).toHaveBeenCalledTimes(1);
  // The address stays the same, but can't be used to sign in again.
  await act(() => signOut(store.dispatch));
  await screen.findByText('Sign in');
  expect(NavigationService.getRouteName()).toBe('login');
  await act(async () => end({ type: 'cancel' } as WebBrowserAuthSessionResult));
  jest.mocked(Linking.getInitialURL).mockReset();
  system.restore();
});

test('who asks for Spanish and doesn’t get it reads why, and can ask again', async () => {
  // The device hasn't stored the Spanish texts from an earlier visit either.
  const { getItem } = AsyncStorage;
  AsyncStorage.getItem = async () => null;
  await openApp();
  await screen.findByText('Good', { exact: false });
  orderMisbehaviour({ operation: 'getContentManagement', html: true });
  const turn = () => fireEvent.press(screen.getByText('Español'));
  await turn();
  await screen.findByText(/^No pudimos cargar la aplicación en español/);
  behaveWell();
  await turn();
  await screen.findByText('Iniciar sesión');
  expect(screen.queryByText(/^No pudimos cargar/)).toBeNull();
  AsyncStorage.getItem = getItem;
});
