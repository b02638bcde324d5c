import type { SignedIn } from '@/native/identityProvider';
import { storeRefreshToken } from '@/native/lockedToken';
import type { FlowTools } from '@/slices/flowMiddleware';
import { login } from './login';
import { settings } from './settings';
import { storeAccessTokenForAPI } from './tokens';

/**
 * Keeps the tokens of a sign-in or a refresh. While biometric sign-in is on, the refresh token lives in the device's
 * secure store and not in the app's state.
 */
export async function storeAccessAndRefreshToken(
  tokens: SignedIn,
  dispatch: FlowTools['dispatch'],
  state: object,
) {
  const { touchEnabled } = settings.read(state);
  const { refreshToken = '' } = tokens;
  // All at once: should the member sign out while the device stores, nothing is written after that.
  storeAccessTokenForAPI(tokens);
  dispatch(login.actions.storeAccessToken(tokens.accessToken));
  dispatch(login.actions.storeRefreshToken(touchEnabled ? '' : refreshToken));
  if (touchEnabled) await storeRefreshToken(refreshToken);
}
