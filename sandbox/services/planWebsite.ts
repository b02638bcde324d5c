import type { Context } from 'hono';
import { getCookie, setCookie } from 'hono/cookie';
import { sessionOperations } from '../../src/services/member/session';
import { answer, type Call } from '../answering';
import { noteSignIn, whoIsIn } from '../identity/signIns';
import { sessionIn, tokenIn } from '../identity/tokens';
import { memberOf, userIdOf } from '../members/accounts';
import { openPlan } from '../members/openPlan';

const COOKIE = 'session';
const FIVE_MINUTES = 5 * 60;

/** Signs the member in to the plan's website. */
const enter = (call: Call) => {
  // Refuses members who can't see this plan any more.
  openPlan(call);
  const { context, member } = call;
  const session = sessionIn(tokenIn(context));
  // The sandbox may have restarted since.
  noteSignIn(session, userIdOf(member) ?? '');
  setCookie(context, COOKIE, session, { httpOnly: true, maxAge: FIVE_MINUTES });
  return {};
};

answer(sessionOperations, { mobApi: enter, ssmCookiePolling: enter });

/** The member who is signed in to the plan's website. */
export const visitorOf = (context: Context) => memberOf(whoIsIn(getCookie(context, COOKIE) ?? '') ?? '');
