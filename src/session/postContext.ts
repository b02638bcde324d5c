import type { InterstitialContextRequest } from '@/services/member/session';
import { getRoute } from '@/services/platform';
import { ask, type FlowTools } from '@/slices/flowMiddleware';
import { login } from './login';

const { setInterstitialContext, shareInterstitialContext } = login.actions;

/** Tells the back ends which plan is open. For one of the older platform the newer one is told too; nobody waits for it. */
export function postContext(tools: Pick<FlowTools, 'dispatch'>, request: InterstitialContextRequest) {
  if (getRoute() === 'legacy') void tools.dispatch(shareInterstitialContext(request));
  return ask(tools, setInterstitialContext(request), { isQuestion: true });
}
