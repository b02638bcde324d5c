import webStreams from 'node:stream/web';
import { openSeal, seal } from './seal';
import { openSeal as openInBrowser, seal as sealInBrowser } from './seal.web';

jest.mock('./secureStore', () => jest.requireActual('./secureStoreForTest'));
jest.mock('expo-crypto/build/aes/ExpoCryptoAES', () =>
  jest.requireActual('expo-crypto/build/aes/ExpoCryptoAES.web'),
);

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

test('in a browser, no length tells whether something is planned', async () => {
  Object.assign(globalThis, webStreams);
  const key = crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, ['encrypt', 'decrypt']);
  const texts = ['', '[]', '[{"call":"2027-01-04T09:00","phone":"555 0100"}]', 'Zoë\u0080\0'];
  const sealed = await Promise.all(texts.map(text => sealInBrowser(text, key)));
  expect(new Set(sealed.map(text => text.length)).size).toBe(1);
  expect(await Promise.all(sealed.map(text => openInBrowser(text, key)))).toEqual(texts);
});
