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

/** In milliseconds, before each retry while the provider is out of order. */
const PAUSES = [10_000, 60_000, 5 * 60_000];

/** The tokens of sign-outs that the provider hasn't confirmed yet. */
const unheard = new Set<string>();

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
    const token = tokenToRevoke(getState());
    return [...unheard, ...(token ? [token] : [])].map(left => ({
      address,
      fields: { token: left, token_type_hint: 'refresh_token', client_id: clientId },
    }));
  });

/** Resolves to whether the provider confirmed it at the first try. */
async function revoke(refreshToken: string, send: FlowTools['send']) {
  unheard.add(refreshToken);
  for (let tries = 0; ; tries++) {
    const { ok, status } = await send(sessionOperations.revokeToken, {
      refreshToken,
      clientId: urlConfig.config.clientId,
    });
    if (ok || isCertainRefusal(status)) {
      unheard.delete(refreshToken);
      return tries === 0;
    }
    if (wasPlanReached()) await pause(PAUSES[Math.min(tries, PAUSES.length - 1)]);
    else await new Promise<void>(whenReached);
  }
}

/** Retries until confirmed: an open provider session would let the next person into other apps. */
export async function tellProvider({ getState, send }: FlowTools) {
  const idToken = getIdToken();
  const endSession = () =>
    loadIdentityProvider()
      .then(({ endProviderSession }) => endProviderSession(urlConfig.config, idToken))
      .catch((error: Error) => console.log('logout error', wordsForLog(error, error.message)));
  void endSession();

  const refreshToken = tokenToRevoke(getState());
  const isHeard = !refreshToken || (await revoke(refreshToken, send));
  // Whoever has signed in since has replaced the session with their own.
  const isReplaced = getTokenOwner() !== '';
  // Only in browsers: Android would open its browser over whatever is on the screen by then.
  if (!isHeard && !isReplaced && Platform.OS === 'web') void endSession();
}
