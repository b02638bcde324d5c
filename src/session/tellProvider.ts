import { Platform } from 'react-native';
import { onPageLeft } from '@/native/page/pageLeft';
import { pause } from '@/native/pause';
import { loadIdentityProvider } from '@/native/signIn/loadIdentityProvider';
import { sessionOperations } from '@/services/member/session';
import { wasPlanReached } from '@/services/reach';
import { urlConfig } from '@/services/urlConfig';
import type { FlowTools } from '@/slices/flowMiddleware';
import { keepsSignIn } from './tokenPair';
import { getRefreshTokenForAPI } from './tokens';

/** In milliseconds, for what a browser has to finish before it leaves the page. */
const PATIENCE = 5000;

/** The token that the device stores for biometric sign-in has to stay valid. */
const tokenToRevoke = (root: object) => (keepsSignIn(root) ? undefined : getRefreshTokenForAPI());

/**
 * A closed tab loses its tokens, so they are revoked as it closes. That also ends the sign-in on the plan's
 * website, which the next person must not find open.
 */
export const revokeWithPage = (getState: () => object) =>
  onPageLeft(() => {
    const token = tokenToRevoke(getState());
    return token
      ? {
          address: new URL('/auth/oauth2/revoke', urlConfig.baseUrl).href,
          fields: { token, token_type_hint: 'refresh_token', client_id: urlConfig.config.clientId },
        }
      : undefined;
  });

export function revokeToken({ getState, send }: FlowTools) {
  const refreshToken = tokenToRevoke(getState());
  const { clientId } = urlConfig.config;
  if (refreshToken) void send(sessionOperations.revokeToken, { refreshToken, clientId });
}

/**
 * Ends the provider's session too, which would let the next person into other apps of the plan. Browsers leave the page
 * for that, once `rest` has ended.
 */
export async function tellProvider(idToken: string | undefined, rest: Promise<unknown>) {
  const isReady = Platform.OS === 'web' ? Promise.race([rest, pause(PATIENCE)]) : Promise.resolve();
  const { endProviderSession } = await loadIdentityProvider();
  // Without a connection, a browser would show an error in place of the app.
  await endProviderSession(urlConfig.config, idToken, isReady.then(wasPlanReached));
}
