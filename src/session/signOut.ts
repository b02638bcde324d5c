import type { Dispatch } from '@reduxjs/toolkit';
import { endProviderSession } from '@/native/identityProvider';
import { clearWebCookies } from '@/native/webCookies';
import { NavigationService } from '@/navigation/NavigationService';
import { loginOperations } from '@/services/login/signIn';
import { sessionOperations } from '@/services/member/session';
import { setRoute } from '@/services/route';
import { urlConfig } from '@/services/urlConfig';
import { resetMember } from '@/slices/actions';
import { type FlowTools, flow } from '@/slices/flowMiddleware';
import { login } from './login';
import { clearTokens, getIdToken } from './tokens';

/** Where the current session ends: the member's own address first, then the configured one. */
const getCurrentLogoutUrl = (root: object) => login.read(root).logoutUrl || urlConfig.logoutURL;

/** The one way out, for every place that offers it. The sign-in screen learns why it opens. */
export function signOut(dispatch: Dispatch, origin: 'logout' | 'loginExpired' = 'logout') {
  NavigationService.replace('login', { origin });
  dispatch(login.actions.logoutRequest());
}

async function tellBackEnds(address: string | undefined, { getState, send }: FlowTools) {
  void send(sessionOperations.clearCache);
  const { status } = await send(
    loginOperations.getLogout,
    new URL(address || getCurrentLogoutUrl(getState()), urlConfig.baseUrl).href,
  );
  return String(status) === '200';
}

/**
 * Ends the session. What tells the back ends leaves first, since it needs the session; then the device forgets the
 * member, whatever they answer. The refresh token in the device's secure store stays: the next biometric sign-in
 * lives on it.
 */
flow(login.actions.logoutRequest, async (address, tools) => {
  endProviderSession(urlConfig.config, getIdToken()).catch((error: Error) =>
    console.log('logout error', error.message),
  );
  const answer = tellBackEnds(address, tools);
  clearTokens();
  setRoute('legacy');
  tools.dispatch(resetMember('signOut'));
  clearWebCookies();

  // Nothing is kept of the answer: by the time it comes, somebody else may have signed in.
  return (await answer)
    ? { ended: 'succeeded', answer: undefined }
    : { ended: 'failed', failure: 'Not Successfully Logout' };
});
