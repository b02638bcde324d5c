import { existsSync, readdirSync } from 'node:fs';
import { join } from 'node:path';
import AsyncStorage from '@react-native-async-storage/async-storage';
import { waitFor } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { benefits } from '@/features/benefits/state';
import { unboxYourPlan } from '@/features/onboarding/state';
import { forgetFiles } from '@/native/files/files';
import { hideName } from '@/native/storage/memberSeal';
import { openSeal, seal } from '@/native/storage/seal';
import { secrets } from '@/native/storage/secureStoreForTest';
import { login } from '@/session/login';
import { savedFor } from '@/session/savedFor';
import { settings } from '@/session/settings';
import { signOut } from '@/session/signOut';
import { storeAccessAndRefreshToken } from '@/session/tokenPair';
import { resetMember } from '@/slices/actions';
import { makeSlice } from '@/slices/makeSlice';
import { registeredSlices } from '@/slices/registry';
import { forgetAll } from '../../sandbox/memory';
import { startBackEnd, tokensOf } from './backEndForTest';
import { forgetState, readOwner } from './deviceState';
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
  await forgetState();
  await AsyncStorage.clear();
  jest.mocked(AppState.addEventListener).mockClear();
});

const placeOf = async (answer = 'benefits.initSuccess') => `primary.${await hideName(answer)}`;
const readDevice = async (answer?: string) => AsyncStorage.getItem(await placeOf(answer));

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
  // Steps on the device run in order, so the store has read its state by then.
  await readOwner();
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
    await waitFor(async () => expect(await readDevice()).toBeTruthy());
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
  await app.rest();
  return benefits.read(app.store.getState()).initSuccess;
}

test('a member who comes back to the same plan finds what the app knew, and it is asked for anew', async () => {
  const known = await leaveDinasPlan();
  expect(known).toBeTruthy();
  const { store, open } = await start();
  expect(savedFor.read(store.getState()).partyId).toBe('P1004');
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
  ['another member', 'ada', 0],
  ['the same member with another plan', 'dina', 1],
])('%s finds nothing, and it is gone', async (_who, member, plan) => {
  await leaveDinasPlan();
  const { store, open } = await start();
  await open(member, plan);
  expect(benefits.read(store.getState()).initSuccess).toBeNull();
  await waitFor(async () => expect(await readDevice()).toBeNull());
});

test('a sign-out leaves nothing, also when no plan was opened', async () => {
  await leaveDinasPlan();
  const { store, signIn } = await start();
  await signIn('dina');
  expect(await readDevice()).toBeTruthy();
  jest.mocked(forgetFiles).mockClear();
  signOut(store.dispatch);
  await waitFor(async () => expect(await readDevice()).toBeNull());
  expect(forgetFiles).toHaveBeenCalled();
});

test('nobody can read what is kept, and it holds no token and nothing that a slice does not name', async () => {
  await leaveDinasPlan();
  const { accessToken, refreshToken } = tokensOf('dina');
  const keys = (await AsyncStorage.getAllKeys()).filter(key => key.startsWith('primary'));
  const names: string[] = [];
  for (const key of keys) {
    const sealed = (await AsyncStorage.getItem(key)) ?? '';
    expect(key + atob(sealed)).not.toMatch(/P1004|benefits/);
    const text = await openSeal(sealed);
    for (const secret of [accessToken, refreshToken, 'Bearer', 'Fetching'])
      expect(text).not.toContain(secret);
    names.push(text.split('\n')[1] ?? '');
  }
  const ofSlice = (slice: string) => names.filter(name => name.startsWith(`${slice}.`));
  expect(ofSlice('unboxYourPlan').sort()).toEqual([
    'unboxYourPlan.healthSurveyFlag',
    'unboxYourPlan.ubypInitSuccess',
  ]);
  expect(ofSlice('login')).toEqual([]);
});

test('what is kept of a feature waits until its code has loaded, however often the app starts before', async () => {
  await leaveDinasPlan();
  const [label] = (await openSeal((await readDevice()) ?? '')).split('\n');
  for (const [key, value] of Object.entries({ note: 'Zoë’s knee', page: 3 })) {
    const text = [label, `diary.${key}`, JSON.stringify({ value })].join('\n');
    await AsyncStorage.setItem(await placeOf(`diary.${key}`), await seal(text));
  }

  const once = await start();
  await once.open('dina');
  once.store.dispatch(unboxYourPlan.actions.selectPCPCompleted(true));
  await once.rest();
  const { store, open } = await start();
  await open('dina');
  makeSlice('diary', { state: { note: '', page: 1 }, calls: {}, saves: ['note'] }, {});
  await waitFor(() => expect(store.getState().diary).toEqual({ note: 'Zoë’s knee', page: 1 }));
});

const leaveUnsealed = async () => {
  await AsyncStorage.removeItem('primaryOwner');
  await AsyncStorage.setItem(await placeOf(), '{"savedFor":"{}"}');
};

test.each<[string, (sealed: string) => unknown]>([
  ['of the version before, unsealed', leaveUnsealed],
  ['cut off', async sealed => AsyncStorage.setItem(await placeOf(), sealed.slice(0, 400))],
  ['of another device', () => secrets.clear()],
  ['of another layout', () => AsyncStorage.setItem('reducerVersion', '0.9')],
])('a state %s counts as none and is removed', async (_kind, damage) => {
  await leaveDinasPlan();
  await damage((await readDevice()) ?? '');
  const { store, open } = await start();
  expect(await AsyncStorage.getItem('reducerVersion')).toBe('1.2');
  await open('dina');
  await waitFor(async () => expect(await readDevice()).toBeNull());
  expect(benefits.read(store.getState()).initSuccess).toBeNull();
});

test('a full device costs nothing but what could not be saved', async () => {
  const { store, open, rest } = await start();
  await open('dina');
  jest.mocked(AsyncStorage.multiSet).mockRejectedValueOnce(new Error('full'));
  leave();
  await store.dispatch(benefits.actions.benefitsInitRequest(QUESTION));
  await rest();
  expect(await openSeal((await readDevice()) ?? '')).toContain(
    JSON.stringify(benefits.read(store.getState()).initSuccess),
  );
});

test('what has not changed is not written again', async () => {
  const { store, open, rest } = await start();
  await open('dina');
  await store.dispatch(benefits.actions.benefitsInitRequest(QUESTION));
  await rest();
  const before = await readDevice();
  store.dispatch(unboxYourPlan.actions.healthSurveyCompleted(true));
  leave();
  await waitFor(async () => expect(await readDevice('unboxYourPlan.healthSurveyFlag')).toBeTruthy());
  expect(await readDevice()).toBe(before);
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
