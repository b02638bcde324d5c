import AsyncStorage from '@react-native-async-storage/async-storage';
import { randomUUID } from 'expo-crypto';
import { dropExpiredForms } from './storedForms';

let mockSecrets = new Map<string, string>();
jest.mock('@/native/storage/secureStore', () => ({
  readSecret: async (key: string) => mockSecrets.get(key) ?? '',
  storeSecret: async (key: string, value: string) => void mockSecrets.set(key, value),
}));
jest.mock('@/native/page/closedTabs', () => ({ ownTab: async () => mockSecrets.get('tab') }));
jest.mock('expo-crypto/build/aes/ExpoCryptoAES', () =>
  jest.requireActual('expo-crypto/build/aes/ExpoCryptoAES.web'),
);

const newTab = () => new Map([['tab', randomUUID()]]);

type KeptForms = typeof import('./keptForms');

/** Starts a new tab, or the app after it was closed: of the memory, only the tab's secrets are left. */
const start = (secrets: typeof mockSecrets): KeptForms => {
  mockSecrets = secrets;
  let module: KeptForms | undefined;
  jest.isolateModules(() => {
    module = require('./keptForms');
  });
  return module as KeptForms;
};

const ada = { savedFor: { partyId: 'P1001' }, login: { userInterstitialSuccess: {} } };
const bea = { ...ada, savedFor: { partyId: 'P1002' } };
const nobody = { savedFor: { partyId: 'P1001' }, login: {} };
const letter = { text: 'My knee' };

beforeEach(() => AsyncStorage.clear());

test('a tab neither opens nor takes away what another one keeps', async () => {
  const [one, other] = [newTab(), newTab()];
  await start(one).keepForm('letter', letter, ada);
  const tab = start(other);
  expect(await tab.readForm('letter', ada)).toBeNull();
  await tab.keepForm('letter', { text: 'Another' }, ada);
  await tab.forgetForms();
  expect(await start(one).readForm('letter', ada)).toEqual(letter);
  await start(one).forgetForms();
  expect(await AsyncStorage.getAllKeys()).toEqual([]);
});

test('what no tab opens any more goes once its time has passed', async () => {
  await start(newTab()).keepForm('letter', letter, ada);
  const [place = ''] = await AsyncStorage.getAllKeys();
  expect(atob(((await AsyncStorage.getItem(place)) ?? '').split(' ')[1] ?? '')).not.toContain('letter');
  const hours = 60 * 60 * 1000;
  jest.useFakeTimers({ now: Date.now() + 23 * hours, doNotFake: ['setImmediate', 'nextTick'] });
  const stop = dropExpiredForms();
  await jest.advanceTimersByTimeAsync(0.9 * hours);
  expect(await AsyncStorage.getAllKeys()).toEqual([place]);
  await jest.advanceTimersByTimeAsync(0.2 * hours);
  expect(await AsyncStorage.getAllKeys()).toEqual([]);
  stop();
  jest.useRealTimers();
});

test('a member finds their own words alone, and before a sign-in they last for minutes', async () => {
  const tab = start(newTab());
  await tab.readForm('letter', ada);
  tab.holdForms(nobody).hold('account', { name: 'Nia' });
  expect(tab.holdForms(nobody).recall('account')).toEqual({ name: 'Nia' });
  jest.useFakeTimers({ now: Date.now() + 16 * 60 * 1000 });
  expect(tab.holdForms(nobody).recall('account')).toBeNull();
  jest.useRealTimers();
  tab.holdForms(ada).hold('letter', letter);
  expect(tab.holdForms(nobody).recall('letter')).toBeNull();
  expect(tab.holdForms(ada).recall('letter')).toEqual(letter);
  expect(tab.holdForms(bea).recall('letter')).toBeNull();
  // The next person to open an account here must not read about the last one.
  tab.holdForms(nobody).hold('account', { name: 'Nia' });
  tab.holdForms(ada).recall('letter');
  expect(tab.holdForms(nobody).recall('account')).toBeNull();
  await tab.forgetForms();
});

test('what a member wrote waits for them while others sign in and out, and goes when they sign out themselves', async () => {
  const secrets = newTab();
  await start(secrets).keepForm('letter', letter, ada);
  const tab = start(secrets);
  await tab.keepForm('letter', { text: 'Her own' }, bea);
  await tab.forgetForms(bea);
  expect(await tab.readForm('letter', bea)).toBeNull();
  expect(await start(secrets).readForm('letter', bea)).toBeNull();
  expect(await start(secrets).readForm('letter', ada)).toEqual(letter);

  await start(secrets).forgetForms(ada);
  expect(await AsyncStorage.getAllKeys()).toEqual([]);
  expect(secrets.get('savedStateKey')).toBe('');
});

test('whoever opens the app after a registration was closed finds nothing of it', async () => {
  const secrets = newTab();
  const { holdForms } = start(secrets);
  await holdForms(nobody).read();
  holdForms(nobody).hold('account', { name: 'Nia' });
  await new Promise(resolve => setTimeout(resolve, 500));
  await holdForms(nobody).forgetAll();
  const next = start(secrets);
  await next.holdForms(nobody).read();
  expect(next.holdForms(nobody).recall('account')).toBeNull();
});
