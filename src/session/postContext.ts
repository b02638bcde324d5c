import type { InterstitialContextRequest } from '@/services/member/session';
import { getRoute, setRoute } from '@/services/platform';
import { ask, type FlowTools } from '@/slices/flowMiddleware';
import { login } from './login';

const { setInterstitialContext, shareInterstitialContext } = login.actions;

/**
 * Tells the back ends which plan is open. For one of the older platform the newer one is told too; nobody waits for it.
 * The older platform answers this only on the route "legacy", also for its members under 65.
 */
export function postContext(tools: Pick<FlowTools, 'dispatch'>, request: InterstitialContextRequest) {
  const route = getRoute();
  if (route !== 'digital') {
    setRoute('legacy');
    void tools.dispatch(shareInterstitialContext(request));
  }
  const told = ask(tools, setInterstitialContext(request), { isQuestion: true });
  setRoute(route);
  return told;
}
