import { Platform } from 'react-native';
import { noteReach } from '@/services/reach';
import { tokenFor } from '../../sandbox/identity/tokens';
import { tellProvider } from './tellProvider';
import { clearTokens, storeAccessTokenForAPI } from './tokens';

const mockEndSession = jest.fn(async () => {});
jest.mock('@/native/signIn/loadIdentityProvider', () => ({
  loadIdentityProvider: async () => ({ endProviderSession: mockEndSession }),
}));

const outOfOrder = async () => new Response(null, { status: 503 });
const silent = () => new Promise<never>(() => {});
const lost = () => Promise.reject(new TypeError('Failed to fetch'));

test.each([
  ['was out of order', 'nobody', outOfOrder, '', 2],
  ['was out of order', 'carl', outOfOrder, tokenFor('carl'), 1],
  ['was silent', 'nobody', silent, '', 2],
  ["couldn't be reached", 'nobody', lost, '', 2],
])(
  'a provider that %s hears of a sign-out later, and %s, who has signed in since, stays',
  async (_how, _next, answer, accessToken, ends) => {
    jest.useFakeTimers();
    jest.replaceProperty(Platform, 'OS', 'web');
    mockEndSession.mockClear();
    const revocations: unknown[] = [];
    jest.spyOn(globalThis, 'fetch').mockImplementation((_address, { method, body } = {}) => {
      // Other questions only find out whether the plan can be reached again.
      if (method !== 'POST') return Promise.resolve(new Response());
      revocations.push(String(body));
      return answer();
    });
    storeAccessTokenForAPI({ accessToken: tokenFor('ada'), refreshToken: 'adas' });
    const send = jest.fn();
    const told = tellProvider({ send, getState: () => ({}) } as never);
    clearTokens();
    storeAccessTokenForAPI({ accessToken });
    await jest.advanceTimersByTimeAsync(60_000);
    await told;
    // A token that waited for a retry, or in the app's own client, could be read by the next person.
    expect(revocations).toEqual([expect.stringContaining('token=adas&')]);
    expect(send).not.toHaveBeenCalled();
    expect(mockEndSession).toHaveBeenCalledTimes(ends);
    clearTokens();
  },
);

test.each([
  ['opens its browser', 'after an answer', null, 1],
  ['leaves it closed', 'without a connection', 'NETWORK_ERROR', 0],
])('at a sign-out, a phone %s %s', async (_what, _when, problem, times) => {
  jest.useFakeTimers();
  jest.replaceProperty(Platform, 'OS', 'android');
  mockEndSession.mockClear();
  noteReach(problem);
  await jest.advanceTimersByTimeAsync(120_000);
  await tellProvider({ send: jest.fn(), getState: () => ({}) } as never);
  await jest.advanceTimersByTimeAsync(0);
  expect(mockEndSession).toHaveBeenCalledTimes(times);
});
