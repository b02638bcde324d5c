import type { Dispatch } from 'redux';
import { forgetFiles } from '@/native/files/files';
import { tellOtherTabs } from '@/native/page/otherTabs';
import { fallSilent } from '@/native/speech/announce';
import { clearWebCookies } from '@/native/storage/webCookies';
import { NavigationService } from '@/navigation/NavigationService';
import { loginOperations } from '@/services/login/signIn';
import { sessionOperations } from '@/services/member/session';
import { setRoute } from '@/services/platform';
import { urlConfig } from '@/services/urlConfig';
import { resetMember } from '@/slices/actions';
import { forgetLastAnswers } from '@/slices/deviceMemory';
import { type FlowTools, flow } from '@/slices/flowMiddleware';
import { safeAsyncCall } from './errorHandler';
import { lockForms } from './keptForms';
import { login } from './login';
import { untilChanged } from './send';
import { settings } from './settings';
import { revokeToken, tellProvider } from './tellProvider';
import { clearTokens, getIdToken, getTokenOwner } from './tokens';

/** The address that ends the session: a given one, the member's own, or else the configured one. */
const logoutAddress = (address: string | undefined, { getState }: FlowTools) =>
  new URL(address || login.read(getState()).logoutUrl || urlConfig.logoutURL, urlConfig.baseUrl).href;

/** The only way to sign out, wherever it is offered. `origin` tells the sign-in screen why it opens. */
export function signOut(
  dispatch: Dispatch,
  origin: 'logout' | 'loginExpired' = 'logout',
  { endsByItself = false } = {},
) {
  const userId = getTokenOwner();
  dispatch(settings.actions.keepLanguage(endsByItself && userId !== ''));
  NavigationService.replace('login', { origin });
  if (!endsByItself) {
    if (userId) tellOtherTabs('signedOut', userId);
    void forgetLastAnswers();
  }
  dispatch(login.actions.logoutRequest());
}

async function tellBackEnds(address: string, send: FlowTools['send']) {
  void send(sessionOperations.clearCache);
  const { status } = await send(loginOperations.getLogout, address);
  return String(status) === '200';
}

/**
 * Ends the session. The requests that tell the back ends leave first, since they need the session; then the
 * device forgets the member, whatever the answers. The refresh token in the device's secure store stays,
 * because the next biometric sign-in needs it.
 */
flow(login.actions.logoutRequest, async (address, tools) => {
  const answer = tellBackEnds(logoutAddress(address, tools), tools.send);
  revokeToken(tools);
  const idToken = getIdToken();
  clearTokens();
  const rest = Promise.all([answer, lockForms(), untilChanged()]);
  tellProvider(idToken, rest).catch(() => {});
  setRoute('legacy');
  tools.dispatch(resetMember('signOut'));
  clearWebCookies();
  fallSilent();
  void safeAsyncCall(forgetFiles, 'Removing saved files at sign-out');

  // The answer isn't stored: by the time it comes, somebody else may have signed in.
  return (await answer)
    ? { ended: 'succeeded', answer: undefined }
    : { ended: 'failed', failure: 'Not Successfully Logout' };
});
