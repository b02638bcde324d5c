import AsyncStorage from '@react-native-async-storage/async-storage';
import { idCard } from '@/features/idCard/state';
import { secrets } from '@/native/storage/secureStoreForTest';
import { login } from '@/session/login';
import { isPlanOpen, settings } from '@/session/settings';
import { signOut } from '@/session/signOut';
import { storeAccessAndRefreshToken } from '@/session/tokenPair';
import { forgetAll } from '../../sandbox/memory';
import { startBackEnd, tokensOf } from './backEndForTest';
import { createStore } from './store';
import { storeForTest } from './storeForTest';

jest.mock('@/native/storage/secureStore', () => jest.requireActual('@/native/storage/secureStoreForTest'));
// The real implementation: Node and browsers encrypt alike.
jest.mock('expo-crypto/build/aes/ExpoCryptoAES', () =>
  jest.requireActual('expo-crypto/build/aes/ExpoCryptoAES.web'),
);

const realTimeout = setTimeout;
beforeEach(async () => {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate', 'performance'] });
  forgetAll();
  secrets.clear();
  await AsyncStorage.clear();
});

/** Starts the app as if it had been closed. */
async function start() {
  const backEnd = startBackEnd();
  const store = createStore(backEnd.send);
  const open = async (member: string, plan = 0) => {
    await storeAccessAndRefreshToken(tokensOf(member), store.dispatch, store.getState());
    await store.dispatch(login.actions.requestUserInterstitial());
    store.dispatch(login.actions.changeSelectedContract(plan));
    await store.dispatch(settings.actions.initSession());
    await store.dispatch(idCard.actions.idCardRequest({}));
  };
  return { ...backEnd, store, open };
}
/** Makes time pass a hundred times faster. */
async function soon<Result>(work: Promise<Result>) {
  let isDone = false;
  void work.finally(() => {
    isDone = true;
  });
  while (!isDone) {
    await new Promise(resolve => realTimeout(resolve, 1));
    jest.advanceTimersByTime(100);
  }
  return work;
}
const rest = () => soon(new Promise(resolve => setTimeout(resolve, 5000)));

const answersKept = async () =>
  (await AsyncStorage.getAllKeys()).filter(key => /^primary[.[]/.test(key)).length;

async function leaveAfterVisit(member: string) {
  const { open } = await start();
  await soon(open(member));
  // Encrypting takes real time, more on a busy computer. Every visit leaves at least four answers.
  do await rest();
  while ((await answersKept()) < 4);
}

const cardIn = (root: object) => idCard.read(root).idCards?.[0]?.memberNumber;

const SIGN_IN = 'POST /interstitial/v1/usercontract';
const CONTEXT = 'POST /interstitial/v1/usercontext';
const OLDER_CONTEXT = 'POST /older/member/context';
const CONFIG = 'GET /dashboard/config';
const OLDER_MEMBER = 'GET /older/member';
const TEXTS = 'GET /en/content.json';
const CARDS = 'POST /documents/idCards';

test.each([
  ['ada', [SIGN_IN, CONTEXT, CONFIG, TEXTS, CARDS]],
  ['emil', [SIGN_IN, OLDER_CONTEXT, CONFIG, OLDER_MEMBER, TEXTS, CARDS]],
  ['dina', [SIGN_IN, CONTEXT, CONFIG, TEXTS, CARDS]],
])('no single back end keeps %s from the plan and the card that the device knows', async (member, calls) => {
  await leaveAfterVisit(member);
  for (const call of calls)
    for (const outage of ['refuses', 'is silent'] as const) {
      const { store, open, refuse, hold } = await start();
      if (outage === 'refuses') refuse(call, 503);
      else hold(call);
      await soon(open(member));
      const root = store.getState();
      expect([call, outage, isPlanOpen(root), cardIn(root)]).toEqual([
        call,
        outage,
        true,
        expect.any(String),
      ]);
    }
});

test.each([
  ['signed out', 'ada'],
  ['given the device to somebody else', 'kay'],
])('whoever has %s leaves no card', async (_how, next) => {
  await leaveAfterVisit('ada');
  const { store, open, refuse } = await start();
  if (next === 'ada') {
    await soon(open('ada'));
    signOut(store.dispatch);
    await rest();
  }
  for (const call of [CONTEXT, CONFIG, CARDS]) refuse(call, 503);
  await soon(open(next));
  expect(isPlanOpen(store.getState())).toBe(false);
  expect(cardIn(store.getState())).toBeUndefined();
  expect((await AsyncStorage.getAllKeys()).filter(key => key.startsWith('primary.'))).toEqual([]);
});

test('whoever has a token that names nobody never gets the plans of who was here before', async () => {
  const signIn = async (accessToken: string, status: number) => {
    const data = { user: { loggedInPartyId: accessToken }, response: { responseCode: '000' } };
    const { ask, store } = storeForTest(() => ({ ok: status === 200, status, data }));
    await storeAccessAndRefreshToken({ accessToken }, store.dispatch, store.getState());
    const outcome = await soon(ask(login.actions.requestUserInterstitial()));
    await rest();
    return outcome.ended;
  };
  expect([await signIn('ada', 200), await signIn('kay', 503)]).toEqual(['succeeded', 'failed']);
});

test('whoever may no longer see a card loses what the device had of it', async () => {
  await leaveAfterVisit('ada');
  const { store, open, refuse } = await start();
  refuse(CARDS, 451);
  await soon(open('ada'));
  await rest();
  expect(isPlanOpen(store.getState())).toBe(true);
  expect(cardIn(store.getState())).toBeUndefined();

  const later = await start();
  later.refuse(CARDS, 503);
  await soon(later.open('ada'));
  expect(cardIn(later.store.getState())).toBeUndefined();
});

test('what the device holds already is not written again', async () => {
  await leaveAfterVisit('ada');
  const write = jest.mocked(AsyncStorage.setItem);
  write.mockClear();
  await leaveAfterVisit('ada');
  const written = write.mock.calls.map(([name]) => name);
  expect(written.filter(name => /^primary[.[]/.test(name))).toEqual([]);
});
