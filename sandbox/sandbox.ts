import { type Context, Hono } from 'hono';
import { addAnswers, refuse } from './answering';
import { sessionIn, tokenIn } from './identity/tokens';
import { memberOf } from './members/accounts';
import type { DemoMember } from './members/members';
import { holdOpenPlan, rightLater } from './members/openPlan';
import { memoryOf } from './memory';
import { orders } from './orders';
import { endHelp } from './payments/helpers';
import './services';
import { endCalls } from './services/nurses';
import { map } from './town/map';
import { crossOrigin } from './web/crossOrigin';
import { keepLinksHere, pages } from './web/pages';
import { player } from './web/player';

/** The member named by the request's access token. `check` returns the owner of a valid token. */
const signedInMember =
  (check: (token: string) => string | undefined) =>
  (context: Context): DemoMember => {
    const member = memberOf(check(tokenIn(context)) ?? '');
    if (!member) throw refuse(401, 'Sign in first');
    return member;
  };

function endRights() {
  endHelp();
  endCalls();
}

/** All back ends in one app, without a port: tests call `app.fetch`. */
export function createSandbox(check: (token: string) => string | undefined) {
  const app = new Hono();
  app.use('*', crossOrigin);
  app.use('*', keepLinksHere);
  app.use('*', async (context, next) => {
    await next();
    // Browsers must not cache anything about a member.
    const { headers } = context.res;
    if (!headers.has('Cache-Control') && /json|html|pdf|video/.test(headers.get('Content-Type') ?? ''))
      context.header('Cache-Control', 'no-store');
  });
  app.use('*', async (_context, next) => {
    // A right may have ended by its date, or ends with this request.
    endRights();
    await next();
    endRights();
  });
  app.route('/sandbox', orders);
  app.route('/pages/player', player);
  app.route('/pages', pages);
  app.route('/map', map);
  const whoAsks = signedInMember(check);
  addAnswers(app, {
    memberOf: whoAsks,
    memoryOf,
    memoryIn: context =>
      holdOpenPlan(memoryOf(whoAsks(context)).in(sessionIn(tokenIn(context))), {
        contractNumber: context.req.header('Contract-Number'),
        principalPartyId: context.req.header('Principal-Party'),
      }),
    rightLater,
  });
  app.notFound(context => context.json({ message: 'Nothing here' }, 404));
  return app;
}
