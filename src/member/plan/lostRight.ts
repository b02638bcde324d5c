import { sessionOperations } from '@/services/member/session';
import { isListed } from '@/session/openedPlan';
import { settings } from '@/session/settings';
import { getSession } from '@/session/tokens';
import { creatorOf } from '@/slices/actions';
import { flow, type Send } from '@/slices/flowMiddleware';
import { getCaregiverStatus, getCurrentSelectedContract } from './contracts';

/** The back end has refused something about the open plan. */
export const rightDoubted = creatorOf<undefined>('RIGHT_DOUBTED');

const REFUSALS = [403, 451];

/** Reports each refusal: it may be the first sign that the member may no longer act for somebody. */
export const tellingRefusals =
  (send: Send, tell: () => void): Send =>
  async (...question) => {
    const response = await send(...question);
    if (REFUSALS.includes(response.status ?? 0)) tell();
    return response;
  };

/** The session in which the check is running. Several refusals come at once, and one check is enough. */
let asksIn: number | undefined;

/** The chosen plan, if it belongs to somebody whom the member helps. */
function getHelpedPlan(root: object) {
  const plan = getCaregiverStatus(root) ? getCurrentSelectedContract(root) : undefined;
  return plan && { ...plan, isHelped: true };
}

/**
 * Checks whether the person whose plan is open still shares it, and ends the session if not. If they share
 * only a part, that alone was refused. Without an answer, nothing changes.
 */
flow(rightDoubted, async (_payload, { send, dispatch, getState }) => {
  const session = getSession();
  if (!getHelpedPlan(getState()) || asksIn === session) return undefined;
  asksIn = session;
  const { ok, data } = await send(sessionOperations.requestUserInterstitial);
  if (asksIn === session) asksIn = undefined;
  // The member may have chosen another plan meanwhile.
  const plan = getHelpedPlan(getState());
  if (ok && data?.user && getSession() === session && plan && !isListed(plan, data))
    dispatch(settings.actions.changeForceLogout(true));
  return undefined;
});
