import { sessionOperations } from '@/services/member/session';
import { isListed } from '@/session/openedPlan';
import { settings } from '@/session/settings';
import { getSession } from '@/session/tokens';
import { creatorOf } from '@/slices/actions';
import { flow, type Send } from '@/slices/flowMiddleware';
import { getCaregiverStatus, getCurrentSelectedContract } from './contracts';

/** Something of the open plan was refused. */
export const rightDoubted = creatorOf<undefined>('RIGHT_DOUBTED');

const REFUSALS = [403, 451];

/** Tells of each refusal: it may be the first sign that the member may no longer act for somebody. */
export const tellingRefusals =
  (send: Send, tell: () => void): Send =>
  async (...question) => {
    const response = await send(...question);
    if (REFUSALS.includes(response.status ?? 0)) tell();
    return response;
  };

/** In which session the answer is on its way: several refusals come together. */
let asksIn: number | undefined;

/** The chosen plan, if it belongs to somebody whom the member helps. */
function getHelpedPlan(root: object) {
  const plan = getCaregiverStatus(root) ? getCurrentSelectedContract(root) : undefined;
  return plan && { ...plan, isHelped: true };
}

/**
 * Asks whether the person whose plan was chosen still shares it, and ends the session if not. Whoever shares a part of
 * it has refused no more than the rest, and without an answer nothing is known.
 */
flow(rightDoubted, async (_payload, { send, dispatch, getState }) => {
  const session = getSession();
  if (!getHelpedPlan(getState()) || asksIn === session) return undefined;
  asksIn = session;
  const { ok, data } = await send(sessionOperations.requestUserInterstitial);
  if (asksIn === session) asksIn = undefined;
  // Another plan may have been chosen meanwhile.
  const plan = getHelpedPlan(getState());
  if (ok && data?.user && getSession() === session && plan && !isListed(plan, data))
    dispatch(settings.actions.changeForceLogout(true));
  return undefined;
});
