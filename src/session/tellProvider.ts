import { Platform } from 'react-native';
import { wordsForLog } from '@/native/page/errorWords';
import { onPageLeft } from '@/native/page/pageLeft';
import { loadIdentityProvider } from '@/native/signIn/loadIdentityProvider';
import { sessionOperations } from '@/services/member/session';
import { wasPlanReached, whenReached } from '@/services/reach';
import { urlConfig } from '@/services/urlConfig';
import type { FlowTools } from '@/slices/flowMiddleware';
import { keepsSignIn } from './tokenPair';
import { getIdToken, getRefreshTokenForAPI } from './tokens';

/** The token of a sign-out that the provider has not heard of yet. */
let unheard: string | undefined;

/** The token that waits in the device for the member's face or finger has to stay good. */
const tokenToRevoke = (root: object) => (keepsSignIn(root) ? undefined : getRefreshTokenForAPI());

/**
 * A browser's tab takes its tokens along. With the session the sign-in on the plan's website ends: whoever comes next must
 * not find it open.
 */
export const revokeWithPage = (getState: () => object) =>
  onPageLeft(() => {
    const token = tokenToRevoke(getState()) ?? unheard;
    if (!token) return undefined;
    const { clientId } = urlConfig.config;
    return {
      address: new URL('/auth/oauth2/revoke', urlConfig.baseUrl).href,
      fields: { token, token_type_hint: 'refresh_token', client_id: clientId },
    };
  });

/** Without a line the provider hears of it later. It would let whoever comes next into other apps of the plan. */
export function tellProvider({ getState, send }: FlowTools) {
  const idToken = getIdToken();
  const endSession = () =>
    loadIdentityProvider()
      .then(({ endProviderSession }) => endProviderSession(urlConfig.config, idToken))
      .catch((error: Error) => console.log('logout error', wordsForLog(error, error.message)));
  void endSession();

  const refreshToken = tokenToRevoke(getState());
  if (!refreshToken) return;
  unheard = refreshToken;
  const revoke = async () => {
    await send(sessionOperations.revokeToken, { refreshToken, clientId: urlConfig.config.clientId });
    if (wasPlanReached() && unheard === refreshToken) unheard = undefined;
  };
  const tellAgain = () => {
    void revoke();
    // An Android would open its browser for it, over whatever is on the screen by then.
    if (Platform.OS === 'web') void endSession();
  };
  void revoke().then(() => wasPlanReached() || whenReached(tellAgain));
}
