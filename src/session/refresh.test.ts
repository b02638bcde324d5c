import { storeForTest } from '@/app/storeForTest';
import { storeCredentials } from '@/native/loginAuthentication';
import { tokenFor } from '../../sandbox/identity/tokens';
import { login } from './login';
import { clearTokens, storeAccessTokenForAPI } from './tokens';

const mockSecrets = new Map<string, string>();
jest.mock('@/native/secureStore', () => ({
  readSecret: async (key: string) => mockSecrets.get(key) ?? '',
  storeSecret: async (key: string, value: string) => void mockSecrets.set(key, value),
}));
jest.mock('@/native/lockedToken', () => ({
  readRefreshToken: async () => 'what ada’s finger opens',
  lockRefreshToken: () => {},
}));

test.each([
  ['ada', 'what ada’s finger opens'],
  ['bea', ''],
])(
  'the token that the device keeps for ada renews her own session alone: %s',
  async (member, refreshToken) => {
    await storeCredentials('ada');
    // This provider has given no other one.
    storeAccessTokenForAPI({ accessToken: tokenFor(member) });
    const { ask, sent } = storeForTest(() => ({ ok: false, status: 400, data: { error: 'invalid_grant' } }));
    await ask(login.actions.checkRefreshToken('accessTokenExpiry'));
    expect(sent[0]?.request).toMatchObject({ refreshToken });
    clearTokens();
  },
);
