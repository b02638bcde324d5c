import { Platform } from 'react-native';
import { noteReach } from '@/services/reach';
import { tellProvider } from './tellProvider';

const mockEndSession = jest.fn();
jest.mock('@/native/signIn/loadIdentityProvider', () => ({
  loadIdentityProvider: async () => ({
    endProviderSession: async (_client: object, _token: undefined, mayLeave: Promise<boolean>) =>
      mockEndSession(await mayLeave),
  }),
}));

const never = new Promise(() => {});

test.each<[string, 'web' | 'android', Promise<unknown>, string | null, waits: boolean, leaves: boolean]>([
  ['a browser leaves once everything has been sent', 'web', Promise.resolve(), null, false, true],
  ['a browser leaves after some seconds whatever is being sent', 'web', never, null, true, true],
  ['a phone opens its browser at once', 'android', never, null, false, true],
  ['a browser stays without a connection', 'web', Promise.resolve(), 'NETWORK_ERROR', false, false],
  ['a phone without a connection leaves its browser closed', 'android', never, 'NETWORK_ERROR', false, false],
])('at a sign-out, %s', async (_what, system, rest, problem, waits, leaves) => {
  jest.useFakeTimers();
  jest.replaceProperty(Platform, 'OS', system as 'android');
  noteReach(problem);
  mockEndSession.mockClear();
  void tellProvider(undefined, rest);
  await jest.advanceTimersByTimeAsync(4000);
  expect(mockEndSession.mock.calls).toEqual(waits ? [] : [[leaves]]);
  await jest.advanceTimersByTimeAsync(1000);
  expect(mockEndSession.mock.calls).toEqual([[leaves]]);
});
