import { openSeal, seal } from './seal';

jest.mock('./secureStore', () => jest.requireActual('./secureStoreForTest'));
jest.mock('expo-crypto/build/aes/ExpoCryptoAES', () => jest.requireActual('./androidCipherForTest'));

test('what is sealed at the same time, before there is a key, opens again', async () => {
  const sealed = await Promise.all(['"one"', '"other"'].map(seal));
  expect(await Promise.all(sealed.map(openSeal))).toEqual(['"one"', '"other"']);
});

test('a plan’s benefits come back as they were, and the app goes on while they are sealed', async () => {
  const benefits = { words: 'Zoë’s knee, 20 % – 李 '.repeat(40_000) };
  let turns = 0;
  const timer = setInterval(() => {
    turns += 1;
  });
  const sealed = await seal(JSON.stringify(benefits));
  clearInterval(timer);
  expect(turns).toBeGreaterThan(5);
  expect(JSON.parse(await openSeal(sealed))).toEqual(benefits);
});
