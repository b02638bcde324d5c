import { Platform } from 'react-native';
import { type LastForm, onPageLeft } from '@/native/page/pageLeft';
import { loadIdentityProvider } from '@/native/signIn/loadIdentityProvider';
import { sessionOperations } from '@/services/member/session';
import { wasPlanReached } from '@/services/reach';
import { urlConfig } from '@/services/urlConfig';
import type { FlowTools } from '@/slices/flowMiddleware';
import { keepsSignIn } from './tokenPair';
import { getIdToken, getRefreshTokenForAPI } from './tokens';

/** The token that the device stores for biometric sign-in has to stay valid. */
const tokenToRevoke = (root: object) => (keepsSignIn(root) ? undefined : getRefreshTokenForAPI());

const revocationOf = (token: string): LastForm => ({
  address: new URL('/auth/oauth2/revoke', urlConfig.baseUrl).href,
  fields: { token, token_type_hint: 'refresh_token', client_id: urlConfig.config.clientId },
});

/**
 * A closed tab loses its tokens, so they are revoked as it closes. That also ends the sign-in on the plan's
 * website, which the next person must not find open.
 */
export const revokeWithPage = (getState: () => object) =>
  onPageLeft(() => {
    const token = tokenToRevoke(getState());
    return token ? revocationOf(token) : undefined;
  });

function revokeOnPhone({ getState, send }: FlowTools) {
  const refreshToken = tokenToRevoke(getState());
  const { clientId } = urlConfig.config;
  if (refreshToken) void send(sessionOperations.revokeToken, { refreshToken, clientId });
}

/** Ends the provider's session too, which would let the next person into other apps of the plan. */
export async function tellProvider(tools: FlowTools) {
  const idToken = getIdToken();
  const token = tokenToRevoke(tools.getState());
  if (Platform.OS !== 'web') revokeOnPhone(tools);
  else if (token) {
    const { address, fields } = revocationOf(token);
    // Browsers send it also when the page has gone.
    void fetch(address, { method: 'POST', body: new URLSearchParams(fields), keepalive: true }).catch(
      () => {},
    );
  }
  // Without a connection, a browser would show an error in place of the app.
  if (!wasPlanReached()) return;
  const { endProviderSession } = await loadIdentityProvider();
  await endProviderSession(urlConfig.config, idToken).catch(() => {});
}
