import AsyncStorage from '@react-native-async-storage/async-storage';

let mockSecrets = new Map<string, string>();
jest.mock('@/native/storage/secureStore', () => ({
  readSecret: async (key: string) => mockSecrets.get(key) ?? '',
  storeSecret: async (key: string, value: string) => void mockSecrets.set(key, value),
}));
jest.mock('expo-crypto/build/aes/ExpoCryptoAES', () =>
  jest.requireActual('expo-crypto/build/aes/ExpoCryptoAES.web'),
);

type KeptForms = typeof import('./keptForms');

/** Starts the app anew: of its memory, only what is on the device is left. */
function start(): KeptForms {
  let module: KeptForms | undefined;
  jest.isolateModules(() => {
    module = require('./keptForms');
  });
  return module as KeptForms;
}

const ada = { savedFor: { partyId: 'P1001' }, login: { userInterstitialSuccess: {} } };
const bea = { ...ada, savedFor: { partyId: 'P1002' } };
const nobody = { savedFor: { partyId: 'P1001' }, login: {} };
const letter = { text: 'My knee' };
const HOUR = 60 * 60 * 1000;

beforeEach(async () => {
  mockSecrets = new Map();
  await AsyncStorage.clear();
});
afterEach(() => jest.useRealTimers());

const passes = (time: number) =>
  jest.useFakeTimers({ now: Date.now() + time, doNotFake: ['setTimeout', 'setImmediate', 'nextTick'] });
/** Forms are stored and deleted one after the other, so whoever reads one has waited for all before. */
async function dropExpired() {
  const app = start();
  app.dropExpiredForms();
  await app.readForm('another', ada);
}
async function isStored() {
  while (!(await AsyncStorage.getAllKeys()).length) await new Promise(setImmediate);
}

test('what nobody comes back for is gone after a day, and can’t be read before', async () => {
  await start().keepForm('letter', letter, ada);
  const [place = ''] = await AsyncStorage.getAllKeys();
  expect(atob(((await AsyncStorage.getItem(place)) ?? '').split(' ')[1] ?? '')).not.toContain('knee');
  passes(23.9 * HOUR);
  await dropExpired();
  expect(await AsyncStorage.getAllKeys()).toEqual([place]);
  passes(0.2 * HOUR);
  await dropExpired();
  expect(await AsyncStorage.getAllKeys()).toEqual([]);
});

test('members find their own words alone, until these are sent', async () => {
  await start().keepForm('letter', letter, ada);
  const app = start();
  expect(await app.readForm('letter', bea)).toBeNull();
  await app.keepForm('letter', { text: 'Her own' }, bea);
  await app.forgetForms(bea);
  expect(await app.readForm('letter', bea)).toBeNull();
  expect(await start().holdForms(nobody).read('letter')).toBeNull();
  expect(await start().readForm('letter', ada)).toEqual(letter);
  await start().keepForm('letter', null, ada);
  expect(await start().readForm('letter', ada)).toBeNull();
  expect(await AsyncStorage.getAllKeys()).toEqual([]);
});

test.each([
  ['for some minutes', () => passes(HOUR / 3)],
  ['until the registration is closed', (app: KeptForms) => app.holdForms(nobody).forgetAll()],
  ['until somebody who has signed in leaves', (app: KeptForms) => app.lockForms()],
])('what somebody writes before they have an account is there %s', async (_long, end) => {
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick'] });
  const app = start();
  app.holdForms(nobody).hold('account', { name: 'Nia' });
  expect(app.holdForms(nobody).recall('account')).toEqual({ name: 'Nia' });
  jest.advanceTimersByTime(500);
  await isStored();
  expect(await start().holdForms(nobody).read('account')).toEqual({ name: 'Nia' });
  await end(app);
  expect(app.holdForms(nobody).recall('account')).toBeFalsy();
  expect(await start().holdForms(nobody).read('account')).toBeNull();
});
