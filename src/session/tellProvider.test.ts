import { Platform } from 'react-native';
import { tokenFor } from '../../sandbox/identity/tokens';
import { tellProvider } from './tellProvider';
import { clearTokens, storeAccessTokenForAPI } from './tokens';

const mockEndSession = jest.fn(async () => {});
jest.mock('@/native/signIn/loadIdentityProvider', () => ({
  loadIdentityProvider: async () => ({ endProviderSession: mockEndSession }),
}));

test.each([
  ['nobody', '', 2],
  ['carl', tokenFor('carl'), 1],
])(
  'a provider that was out of order hears of a sign-out later, and %s, who has signed in since, stays',
  async (_next, accessToken, ends) => {
    jest.useFakeTimers();
    jest.replaceProperty(Platform, 'OS', 'web');
    mockEndSession.mockClear();
    storeAccessTokenForAPI({ accessToken: tokenFor('ada'), refreshToken: 'adas' });
    const send = jest.fn().mockResolvedValue({ ok: false, status: 503 });
    const told = tellProvider({ send, getState: () => ({}) } as never);
    clearTokens();
    storeAccessTokenForAPI({ accessToken });
    await jest.advanceTimersByTimeAsync(60_000);
    await told;
    // A token that waited for a retry could be read by the next person.
    expect(send).toHaveBeenCalledTimes(1);
    expect(mockEndSession).toHaveBeenCalledTimes(ends);
    clearTokens();
  },
);
