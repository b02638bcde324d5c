import { existsSync, readdirSync } from 'node:fs';
import { join } from 'node:path';
import AsyncStorage from '@react-native-async-storage/async-storage';
import { waitFor } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { benefits } from '@/features/benefits/state';
import { unboxYourPlan } from '@/features/onboarding/state';
import { forgetFiles } from '@/native/files/files';
import { hideName } from '@/native/storage/memberSeal';
import { openSeal } from '@/native/storage/seal';
import { secrets } from '@/native/storage/secureStoreForTest';
import { login } from '@/session/login';
import { settings } from '@/session/settings';
import { signOut } from '@/session/signOut';
import { storeAccessAndRefreshToken } from '@/session/tokenPair';
import { resetMember } from '@/slices/actions';
import { forgetLastAnswers, memoryAt } from '@/slices/deviceMemory';
import { makeSlice } from '@/slices/makeSlice';
import { registeredSlices } from '@/slices/registry';
import { forgetAll } from '../../sandbox/memory';
import { startBackEnd, tokensOf } from './backEndForTest';
import { createStore } from './store';

jest.mock('@/native/storage/secureStore', () => jest.requireActual('@/native/storage/secureStoreForTest'));
// The real implementation: Node and browsers encrypt alike.
jest.mock('expo-crypto/build/aes/ExpoCryptoAES', () =>
  jest.requireActual('expo-crypto/build/aes/ExpoCryptoAES.web'),
);

jest.mock('@/native/files/files', () => ({
  ...jest.requireActual('@/native/files/files'),
  forgetFiles: jest.fn(async () => {}),
}));

/** The session, and everything that is too private or too short-lived to save. */
const NEVER_SAVED = `
  login nav dashboard benefitData o65claims settings contentManagement glossary
  documentForms idCard reqDocumentByMail uploadPhoto myAccount myCareTeam findCare registration
  authorizations tou omniChannel healthStatements emailAndMobileVerification carePlan o65rewards onBoarding
  assessment interstitial appeals member myidcard myplan support provider
  claims Notification setting payment Prebill PaymentHistory InvoiceHistory PaymentsQuickPay
  DoctorMatch appointmentScheduling resetPassword forgotUserId
`.split(/\s+/);

const QUESTION = { language: 'en' } as const;

beforeEach(async () => {
  forgetAll();
  secrets.clear();
  await forgetLastAnswers();
  await AsyncStorage.clear();
  jest.mocked(AppState.addEventListener).mockClear();
});

/** Where the device keeps this answer, if it does. */
async function placeOf(answer: unknown) {
  const keys = (await AsyncStorage.getAllKeys()).filter(key => key.startsWith('primary.'));
  for (const [key, sealed] of await AsyncStorage.multiGet(keys))
    if ((await openSeal(sealed ?? '').catch(() => '')).includes(`"value":${JSON.stringify(answer)}`))
      return key;
}

/** The member switches to another app. */
function leave() {
  for (const [, listener] of jest.mocked(AppState.addEventListener).mock.calls) listener('background');
}

const started: ReturnType<typeof createStore>[] = [];
// A late answer must not be saved during the next test.
afterEach(() => {
  for (const store of started.splice(0)) store.dispatch(resetMember('signOut'));
});

/** Starts the app as if it had been closed. */
async function start() {
  const backEnd = startBackEnd();
  const store = createStore(backEnd.send);
  started.push(store);
  const signIn = async (member: string) => {
    await storeAccessAndRefreshToken(tokensOf(member), store.dispatch, store.getState());
    await store.dispatch(login.actions.requestUserInterstitial());
  };
  const open = async (member: string, plan = 0) => {
    await signIn(member);
    store.dispatch(login.actions.changeSelectedContract(plan));
    await store.dispatch(settings.actions.initSession());
  };
  const rest = async () => {
    leave();
    const { initSuccess } = benefits.read(store.getState());
    await waitFor(async () => expect(await placeOf(initSuccess)).toBeTruthy());
    return initSuccess;
  };
  return { store, signIn, open, rest };
}

/** Dina has seen her first plan's benefits, and then closed the app. */
async function leaveDinasPlan() {
  const app = await start();
  await app.open('dina');
  await app.store.dispatch(benefits.actions.benefitsInitRequest(QUESTION));
  await app.store.dispatch(unboxYourPlan.actions.ubypInitRequest());
  app.store.dispatch(unboxYourPlan.actions.healthSurveyCompleted(true));
  return app.rest();
}

test('a member who comes back to the same plan finds what the app knew, and it is asked for anew', async () => {
  const known = await leaveDinasPlan();
  expect(known).toBeTruthy();
  const { store, open } = await start();
  expect(benefits.read(store.getState()).initSuccess).toBeNull();

  await open('dina');
  await waitFor(() =>
    expect(benefits.read(store.getState())).toMatchObject({ initSuccess: known, initRequest: null }),
  );
  expect(unboxYourPlan.read(store.getState()).healthSurveyFlag).toBe(true);
});

test('plans that are read anew before one opens cost the member nothing of it', async () => {
  const known = await leaveDinasPlan();
  const { store, signIn, open } = await start();
  await signIn('dina');
  await open('dina');
  await waitFor(() => expect(benefits.read(store.getState()).initSuccess).toEqual(known));
});

test.each([
  ['another member', 'is gone', 'ada', 0],
  ['the same member with another plan', 'waits for its plan', 'dina', 1],
])('%s finds nothing, and it %s', async (_who, end, member, plan) => {
  const known = await leaveDinasPlan();
  const { store, open } = await start();
  await open(member, plan);
  expect(benefits.read(store.getState()).initSuccess).toBeNull();
  expect(Boolean(await placeOf(known))).toBe(end !== 'is gone');
});

test('a sign-out leaves nothing, also when no plan was opened', async () => {
  const known = await leaveDinasPlan();
  const { store, signIn } = await start();
  await signIn('dina');
  expect(await placeOf(known)).toBeTruthy();
  jest.mocked(forgetFiles).mockClear();
  signOut(store.dispatch);
  await waitFor(async () => expect(await placeOf(known)).toBeUndefined());
  expect(forgetFiles).toHaveBeenCalled();
});

test('nobody can read what is kept, and it holds no token', async () => {
  await leaveDinasPlan();
  const { accessToken, refreshToken } = tokensOf('dina');
  for (const key of (await AsyncStorage.getAllKeys()).filter(name => name.startsWith('primary.'))) {
    const sealed = (await AsyncStorage.getItem(key)) ?? '';
    expect(key + atob(sealed)).not.toMatch(/P1004|benefits/);
    const text = await openSeal(sealed);
    for (const secret of [accessToken, refreshToken, 'Bearer', 'Fetching'])
      expect(text).not.toContain(secret);
  }
});

test('what is kept of a feature waits until its code has loaded, and only what its slice names comes back', async () => {
  const { store, open } = await start();
  await open('dina');
  const owner = JSON.stringify(['P1004', login.read(store.getState()).saveInterstitialContextRequest]);
  for (const [key, value] of Object.entries({ note: 'Zoë’s knee', page: 3 }))
    await memoryAt(() => hideName(`${owner} diary.${key}`)).write({ value });
  makeSlice('diary', { state: { note: '', page: 1 }, calls: {}, saves: ['note'] }, {});
  await waitFor(() => expect(store.getState().diary).toEqual({ note: 'Zoë’s knee', page: 1 }));
});

test.each<[string, (place: string) => unknown]>([
  ['unsealed', place => AsyncStorage.setItem(place, '{"value":1}')],
  [
    'cut off',
    async place => AsyncStorage.setItem(place, ((await AsyncStorage.getItem(place)) ?? '').slice(0, 40)),
  ],
  ['of another device', () => secrets.clear()],
  ['of another version', () => AsyncStorage.setItem('reducerVersion', '0.9')],
])('an answer %s counts as none', async (_kind, damage) => {
  const known = await leaveDinasPlan();
  await damage((await placeOf(known)) ?? '');
  const { store, open } = await start();
  await open('dina');
  await new Promise(resolve => setTimeout(resolve, 100));
  expect(benefits.read(store.getState()).initSuccess).toBeNull();
});

test('a full device costs nothing but what could not be saved', async () => {
  const { store, open, rest } = await start();
  await open('dina');
  jest.mocked(AsyncStorage.setItem).mockRejectedValueOnce(new Error('full'));
  store.dispatch(unboxYourPlan.actions.healthSurveyCompleted(true));
  leave();
  await store.dispatch(benefits.actions.benefitsInitRequest(QUESTION));
  expect(await rest()).toBeTruthy();
});

test('what has not changed is not written again', async () => {
  const { store, open, rest } = await start();
  await open('dina');
  await store.dispatch(benefits.actions.benefitsInitRequest(QUESTION));
  const place = (await placeOf(await rest())) ?? '';
  const before = await AsyncStorage.getItem(place);
  store.dispatch(unboxYourPlan.actions.healthSurveyCompleted(true));
  leave();
  await waitFor(async () => expect(await placeOf(true)).toBeTruthy());
  expect(await AsyncStorage.getItem(place)).toBe(before);
});

test('every slice keeps only what it may', () => {
  const folder = join(__dirname, '../features');
  for (const feature of readdirSync(folder))
    if (existsSync(join(folder, feature, 'state.ts'))) require(`../features/${feature}/state`);
  for (const { name, calls, saves, initialState } of registeredSlices().values()) {
    if (saves.length) expect(NEVER_SAVED).not.toContain(name);
    const passing = Object.values(calls).flatMap(({ keys: [fetching, , failure] }) => [fetching, failure]);
    expect(saves.filter(key => passing.includes(key) || !(key in initialState))).toEqual([]);
  }
});
