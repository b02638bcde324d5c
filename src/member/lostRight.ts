import { sessionOperations } from '@/services/member/session';
import { settings } from '@/session/settings';
import { getSession } from '@/session/tokens';
import { creatorOf } from '@/slices/actions';
import { flow, type Send } from '@/slices/flowMiddleware';
import { getDelegationInUse, isSamePlan } from './contracts';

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

/**
 * Asks whether the person whose plan is open still shares it, and ends the session if not. Whoever shares a part of it
 * has refused no more than the rest, and without an answer nothing is known.
 */
flow(rightDoubted, async (_payload, { send, dispatch, getState, isCurrent }) => {
  const person = getDelegationInUse(getState());
  const session = getSession();
  if (!person || asksIn === session) return undefined;
  asksIn = session;
  const { ok, data } = await send(sessionOperations.requestUserInterstitial);
  if (asksIn === session) asksIn = undefined;
  const isKnown = ok && Boolean(data?.user) && isCurrent();
  const isShared = data?.delegations?.some((other: typeof person) => isSamePlan(other, person));
  if (isKnown && !isShared) dispatch(settings.actions.changeForceLogout(true));
  return undefined;
});
