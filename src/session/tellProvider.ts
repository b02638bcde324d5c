import { Platform } from 'react-native';
import { inTime } from '@/native/inTime';
import { wordsForLog } from '@/native/page/errorWords';
import { type LastForm, onPageLeft } from '@/native/page/pageLeft';
import { pause } from '@/native/pause';
import { loadIdentityProvider } from '@/native/signIn/loadIdentityProvider';
import { sessionOperations } from '@/services/member/session';
import { noteReach, wasPlanReached, whenReached } from '@/services/reach';
import { isCertainRefusal } from '@/services/response';
import { urlConfig } from '@/services/urlConfig';
import type { FlowTools } from '@/slices/flowMiddleware';
import { keepsSignIn } from './tokenPair';
import { getIdToken, getRefreshTokenForAPI, getTokenOwner } from './tokens';

/** In milliseconds, before a provider that is out of order is asked again. */
const LATER = 60_000;

/** In milliseconds, for the provider's answer. Browsers go on sending without the page, which is loaded afresh by then. */
const PATIENCE = 4000;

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

/**
 * Leaves the request to the browser, which also sends it if the page closes. The app's own client would keep the token
 * until the answer, and the next person could read it in the page's memory. Resolves to whether the provider answers.
 */
function revokeApart(getState: () => object) {
  const token = tokenToRevoke(getState());
  if (!token) return true;
  const { address, fields } = revocationOf(token);
  const sentAt = Date.now();
  const answer = fetch(address, { method: 'POST', body: new URLSearchParams(fields), keepalive: true });
  return inTime(answer, new Error('The provider is silent.'), PATIENCE).then(
    ({ ok, status }) => ok || isCertainRefusal(status),
    () => {
      noteReach('TIMEOUT_ERROR', sentAt);
      return false;
    },
  );
}

function revokeOnPhone({ getState, send }: FlowTools) {
  const refreshToken = tokenToRevoke(getState());
  const { clientId } = urlConfig.config;
  if (refreshToken) void send(sessionOperations.revokeToken, { refreshToken, clientId });
}

/**
 * Ends the provider's session too, which would let the next person into other apps of the plan. Resolves soon, even if
 * the provider has to be asked again.
 */
export async function tellProvider(tools: FlowTools) {
  const idToken = getIdToken();
  const endSession = () =>
    loadIdentityProvider()
      .then(({ endProviderSession }) => endProviderSession(urlConfig.config, idToken))
      .catch((error: Error) => console.log('logout error', wordsForLog(error, error.message)));
  const isPhone = Platform.OS !== 'web';
  // Without a connection, Android's browser would cover the app with an error.
  if (!isPhone || wasPlanReached()) void endSession();

  // Phones don't ask again: Android would open its browser over whatever is on the screen by then.
  if (isPhone) return revokeOnPhone(tools);
  const goOn = async () => {
    if (wasPlanReached()) await pause(LATER);
    else await new Promise<void>(whenReached);
    // Whoever has signed in since has replaced the session with their own.
    if (getTokenOwner() === '') void endSession();
  };
  if (!(await revokeApart(tools.getState))) void goOn();
}
