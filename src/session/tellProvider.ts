import { Platform } from 'react-native';
import { wordsForLog } from '@/native/page/errorWords';
import { onPageLeft } from '@/native/page/pageLeft';
import { pause } from '@/native/pause';
import { loadIdentityProvider } from '@/native/signIn/loadIdentityProvider';
import { sessionOperations } from '@/services/member/session';
import { wasPlanReached, whenReached } from '@/services/reach';
import { isCertainRefusal } from '@/services/response';
import { urlConfig } from '@/services/urlConfig';
import type { FlowTools } from '@/slices/flowMiddleware';
import { keepsSignIn } from './tokenPair';
import { getIdToken, getRefreshTokenForAPI, getTokenOwner } from './tokens';

/** In milliseconds, before a provider that is out of order is asked again. */
const LATER = 60_000;

/** The token of a sign-out whose request is still under way. */
let leaving: string | undefined;

/** The token that the device stores for biometric sign-in has to stay valid. */
const tokenToRevoke = (root: object) => (keepsSignIn(root) ? undefined : getRefreshTokenForAPI());

/**
 * A closed tab loses its tokens, so they are revoked as it closes. That also ends the sign-in on the plan's
 * website, which the next person must not find open.
 */
export const revokeWithPage = (getState: () => object) =>
  onPageLeft(() => {
    const { clientId } = urlConfig.config;
    const address = new URL('/auth/oauth2/revoke', urlConfig.baseUrl).href;
    return [leaving, tokenToRevoke(getState())].flatMap(token =>
      token ? { address, fields: { token, token_type_hint: 'refresh_token', client_id: clientId } } : [],
    );
  });

/**
 * Tries only once, and keeps the token no longer than that: the next person could read it in the page's memory.
 * Resolves to whether the provider has answered.
 */
async function revoke({ getState, send }: FlowTools) {
  const refreshToken = tokenToRevoke(getState());
  if (!refreshToken) return true;
  leaving = refreshToken;
  const { clientId } = urlConfig.config;
  const { ok, status } = await send(sessionOperations.revokeToken, { refreshToken, clientId });
  if (leaving === refreshToken) leaving = undefined;
  return ok || isCertainRefusal(status);
}

/** Ends the provider's session too, which would let the next person into other apps of the plan. */
export async function tellProvider(tools: FlowTools) {
  const idToken = getIdToken();
  const endSession = () =>
    loadIdentityProvider()
      .then(({ endProviderSession }) => endProviderSession(urlConfig.config, idToken))
      .catch((error: Error) => console.log('logout error', wordsForLog(error, error.message)));
  void endSession();

  const isHeard = await revoke(tools);
  // Only in browsers: Android would open its browser over whatever is on the screen by then.
  if (isHeard || Platform.OS !== 'web') return;
  if (wasPlanReached()) await pause(LATER);
  else await new Promise<void>(whenReached);
  // Whoever has signed in since has replaced the session with their own.
  if (getTokenOwner() === '') void endSession();
}
