import { Platform } from 'react-native';
import { operationsOf } from '@/services/operation';
import { tokenFor } from '../../sandbox/identity/tokens';
import { isAnyUnderWay, makeMemberSend } from './send';
import { clearTokens, storeAccessTokenForAPI } from './tokens';

const { get, post } = operationsOf('member');

/** Accepts requests, and never answers. */
const hang = (input: RequestInfo | URL, options?: RequestInit) =>
  new Promise<never>((_resolve, reject) => {
    const { signal } = new Request(input, options);
    signal.addEventListener('abort', () => reject(signal.reason));
  });

test.each([
  ['ends soon in a browser, where the next person could read its token', 'web', false],
  ['goes on on a phone', 'ios', true],
] as const)('what hangs at a sign-out %s', async (_what, system, goesOn) => {
  jest.useFakeTimers();
  jest.replaceProperty(Platform, 'OS', system);
  const send = makeMemberSend({ fetch: hang });
  storeAccessTokenForAPI({ accessToken: tokenFor('ada') });
  void send(post('/letter'));
  await jest.advanceTimersByTimeAsync(1000);
  clearTokens();
  // The sign-in page asks too, but can ask again.
  void send(get('/texts'));
  expect(isAnyUnderWay()).toBe(true);
  await jest.advanceTimersByTimeAsync(5000);
  expect(isAnyUnderWay()).toBe(goesOn);
  // Until the client gives up.
  await jest.advanceTimersByTimeAsync(60_000);
  expect(isAnyUnderWay()).toBe(false);
});
