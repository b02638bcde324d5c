import { resetMember } from '@/framework/slices/actions';
import { flow } from '@/framework/slices/flowMiddleware';
import { endProviderSession } from '@/native/identityProvider';
import type { Operation } from '@/services/operation';
import { setRoute } from '@/services/route';
import { urlConfig } from '@/services/urlConfig';
import { login } from './login';
import { clearTokens, getIdToken } from './tokens';

/** Where the current session ends: the member's own address first, then the configured one. */
export const getCurrentLogoutUrl = (root: object) => login.read(root).logoutUrl || urlConfig.logoutURL;

const openAddress = (address: string): Operation => ({
  backEnd: 'login',
  verb: 'get',
  path: new URL(address, urlConfig.baseUrl).href,
});

/**
 * Signs the member out. The requests leave first, since they need the session; then the device forgets the member,
 * whatever the back end answers.
 */
flow(login.actions.logoutRequest, async (address, { dispatch, getState, send }) => {
  const target = address || getCurrentLogoutUrl(getState());
  endProviderSession(urlConfig.config, getIdToken()).catch((error: Error) =>
    console.log('logout error', error.message),
  );
  const answer = send(openAddress(target));
  clearTokens();
  setRoute('legacy');
  dispatch(resetMember('signOut'));

  const { status } = await answer;
  if (status === 200) dispatch(login.actions.logout(undefined));
  else dispatch(login.actions.loginFailure('Not Successfully Logout'));
});
