import { storeRefreshToken } from '@/native/signIn/lockedToken';
import type { SignedIn } from '@/native/signIn/redeem';
import type { FlowTools } from '@/slices/flowMiddleware';
import { login } from './login';
import { settings } from './settings';
import { storeAccessTokenForAPI } from './tokens';

/** Whether the device stores a sign-in for a face or finger. */
export function keepsSignIn(root: object) {
  const { touchEnabled, credentialStored } = settings.read(root);
  return touchEnabled && credentialStored;
}

/**
 * Stores the tokens of a sign-in or a refresh. If the device keeps the sign-in for a face or finger, the
 * refresh token lives in its secure store and not in the app's state.
 */
export async function storeAccessAndRefreshToken(
  tokens: SignedIn,
  dispatch: FlowTools['dispatch'],
  state: object,
) {
  const isKept = keepsSignIn(state);
  const { refreshToken = '' } = tokens;
  // All before the first `await`: if the member signs out during it, nothing is written afterwards.
  storeAccessTokenForAPI(tokens);
  dispatch(login.actions.storeAccessToken(tokens.accessToken));
  dispatch(login.actions.storeRefreshToken(isKept ? '' : refreshToken));
  if (isKept) await storeRefreshToken(refreshToken);
}
