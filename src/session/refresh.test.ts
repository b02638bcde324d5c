/*
 * Drives token renewal through a test store whose callback plays the provider, then looks at the
 * requests sent and at what the mocked device storage received. The tokens are held outside the
 * store, so a fresh store doesn't reset them: clearTokens ends a session that the next test would
 * otherwise inherit.
 */
import { storeForTest } from '@/app/storeForTest';
import { storeCredentials } from '@/native/signIn/loginAuthentication';
import { secrets as mockSecrets } from '@/native/storage/secureStoreForTest';
import type { ServiceResponse } from '@/services/response';
import { tokenFor } from '../../sandbox/identity/tokens';
import { login } from './login';
import { settings } from './settings';
import { storeAccessAndRefreshToken } from './tokenPair';
import { awaitPlan, clearTokens, endOfRenewal, isPlanAwaited, storeAccessTokenForAPI } from './tokens';

jest.mock('@/native/storage/secureStore', () => jest.requireActual('@/native/storage/secureStoreForTest'));
// Jest lifts this call above the imports and lets the factory use outer variables only if their
// names begin with "mock", hence the alias for secrets. The keys tell two ways of storing apart:
// "locked" for a token stored directly, "late" for one handed to the function that
// awaitRefreshToken returned.
jest.mock('@/native/signIn/lockedToken', () => ({
  readRefreshToken: async () => 'what ada’s finger opens',
  lockRefreshToken: () => {},
  storeRefreshToken: async (token: string) => void mockSecrets.set('locked', token),
  awaitRefreshToken: () => async (token: string) => void mockSecrets.set('late', token),
}));

test.each([
  ['ada', 'what ada’s finger opens'],
  ['bea', ''],
])(
  'the token that the device keeps for ada renews her own session alone: %s',
  async (member, refreshToken) => {
    // With no refresh token held, the stored user ID is compared with the one in the access token.
    // For bea they differ, so the device's token isn't read.
    await storeCredentials('ada');
    // The provider hasn't sent a new refresh token.
    storeAccessTokenForAPI({ accessToken: tokenFor(member) });
    // "invalid_grant" counts as a refusal, so the renewal ends after one request instead of
    // pausing 1000 and 3000 ms for retries.
    const { ask, sent } = storeForTest(() => ({ ok: false, status: 400, data: { error: 'invalid_grant' } }));
    await ask(login.actions.checkRefreshToken('accessTokenExpiry'));
    expect(sent[0]?.request).toMatchObject({ refreshToken });
    clearTokens();
  },
);

test('a provider that sends no new refresh token is asked with the old one again', async () => {
  const { ask, sent } = storeForTest(() => ({
    ok: true,
    status: 200,
    data: { access_token: tokenFor('ada') },
  }));
  storeAccessTokenForAPI({ accessToken: tokenFor('ada'), refreshToken: 'old' });
  await ask(login.actions.checkRefreshToken('accessTokenExpiry'));
  // The first renewal is over, so this one sends its own request rather than sharing that outcome.
  await ask(login.actions.checkRefreshToken('accessTokenExpiry'));
  expect(sent).toMatchObject([{ request: { refreshToken: 'old' } }, { request: { refreshToken: 'old' } }]);
  clearTokens();
});

test('a renewal that is under way at the sign-out still brings the token that the next face or finger needs', async () => {
  let answer = (_response: ServiceResponse) => {};
  const { ask, store } = storeForTest(
    () =>
      new Promise(resolve => {
        answer = resolve;
      }),
  );
  store.dispatch(settings.actions.changeTouchEnabled(true));
  store.dispatch(settings.actions.changeCredentialStored(true));
  storeAccessTokenForAPI({ accessToken: tokenFor('ada'), refreshToken: 'old' });
  const renewal = ask(login.actions.checkRefreshToken('accessTokenExpiry'));
  // Lets the renewal get as far as its request. Before that, answer is still the empty function,
  // and a sign-out would end the renewal without asking the provider.
  await new Promise(resolve => setTimeout(resolve));
  // Ends the session while the provider is being asked, so the renewal ends as void and its access
  // token is dropped.
  clearTokens();
  answer({ ok: true, status: 200, data: { access_token: tokenFor('ada'), refresh_token: 'new' } });
  expect(await renewal).toEqual({ ended: 'void' });
  expect(mockSecrets.get('late')).toBe('new');
  expect(storeAccessTokenForAPI()).toBeUndefined();
});

test('the token that waits for a face or finger is kept by the device alone, and a sign-out leaves it good', async () => {
  const { ask, sent, store } = storeForTest(() => ({ ok: true, status: 200 }));
  store.dispatch(settings.actions.changeTouchEnabled(true));
  store.dispatch(settings.actions.changeCredentialStored(true));
  const tokens = { accessToken: tokenFor('ada'), refreshToken: 'for her finger' };
  await storeAccessAndRefreshToken(tokens, store.dispatch, store.getState());
  expect(mockSecrets.get('locked')).toBe('for her finger');
  expect(JSON.stringify(store.getState())).not.toContain('for her finger');
  await ask(login.actions.logoutRequest());
  // Without this check, the next one would also pass if the sign-out had sent nothing.
  expect(sent).not.toEqual([]);
  expect(JSON.stringify(sent)).not.toContain('for her finger');
});

test('a plan that is opened while the back end hears of the last one has still to be named', async () => {
  storeAccessTokenForAPI({ accessToken: tokenFor('ada') });
  let answer = (_isNamed: boolean) => {};
  awaitPlan(
    () =>
      new Promise(resolve => {
        answer = resolve;
      }),
  );
  const told = endOfRenewal();
  // Replaces the first naming while that is still running. The answer below belongs to the first
  // plan and mustn't count for this one.
  awaitPlan(async () => false);
  answer(true);
  await told;
  expect(isPlanAwaited()).toBe(true);
  clearTokens();
});
