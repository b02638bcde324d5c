import type { InterstitialContextRequest } from '@/services/member/session';
import { getRoute, setRoute } from '@/services/platform';
import { ask, type FlowTools } from '@/slices/flowMiddleware';
import { login } from './login';

const { setInterstitialContext, shareInterstitialContext } = login.actions;

/**
 * Tells the back ends which plan is open. For a plan on the older platform the newer one is told too, but
 * nobody waits for it. The older platform answers only on the route "legacy", even for members under 65.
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
