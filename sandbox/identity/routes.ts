import { randomUUID } from 'node:crypto';
import type { HttpBindings } from '@hono/node-server';
import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response';
import { Hono } from 'hono';
import { getCookie, setCookie } from 'hono/cookie';
import type Provider from 'oidc-provider';
import { withAccount } from '../members/accounts';
import { observe } from '../observe';
import { isOpenedByApp, isPage } from './isOpenedByApp';
import { letIn } from './letIn';
import { endedPage, type SignInPage, signInPage } from './signInPage';
import { spokenOf } from './words';

/**
 * The provider's addresses, written in the usual way. It also takes "/Authorize" and "/authorize/", which the checks
 * below wouldn't see.
 */
const PLAIN = /^\/auth\/oauth2\/[a-z_]+(\/[\w-]+)?$/;

/**
 * The cookie with what only the browser with the right password knows. Somebody on another site of this domain can set
 * their own attempt's cookies there, and would otherwise get the tokens.
 */
const PROOF = 'proof';

type Refused = Pick<SignInPage, 'userId' | 'error' | 'minutes'>;

/** The identity provider, with its sign-in page. */
export function identityRoutes(provider: Provider) {
  const askProvider = provider.callback();
  /** Why a sign-in was refused, by attempt. */
  const refusals = new Map<string, Refused>();
  const refuse = (attempt: string, refusal: Refused) => {
    refusals.set(attempt, refusal);
    // Somebody may have typed their password as the user ID, which the page shows.
    setTimeout(() => {
      if (refusals.get(attempt) === refusal) refusals.delete(attempt);
    }, 2 * 60_000).unref();
  };

  return new Hono<{ Bindings: HttpBindings }>()
    .use('/auth/oauth2/*', async ({ req, notFound }, next) => (PLAIN.test(req.path) ? next() : notFound()))
    .on('GET', ['/auth/oauth2/*', '/sign-in/*'], async ({ env, req }, next) => {
      // Otherwise, a site that links here could replace this page with its own. The app needs access to its window.
      if (req.header('Sec-Fetch-Site') === 'cross-site')
        env.outgoing.setHeader('Cross-Origin-Opener-Policy', 'same-origin');
      await next();
    })
    .get('/auth/oauth2/authorize', async ({ html, req }, next) => {
      const { redirect_uri = '', response_mode } = req.query();
      return isOpenedByApp(req, redirect_uri, response_mode) ? next() : html(endedPage, 410);
    })
    .get('/auth/oauth2/authorize/:attempt', async (context, next) => {
      const { cookies } = provider.createContext(context.env.incoming, context.env.outgoing);
      // The provider continues the attempt in this cookie, whatever the address says.
      const attempt = cookies.get(provider.cookieName('resume'));
      const { result } = (attempt && (await provider.Interaction.find(attempt))) || {};
      const isProven = result?.proof && result.proof === getCookie(context, PROOF);
      return isProven && attempt === context.req.param('attempt') ? next() : context.html(endedPage, 410);
    })
    .use('/sign-in/:attempt', async ({ env, html, header, req }, next) => {
      // No other site can show this page in a frame to get passwords.
      header('Content-Security-Policy', "frame-ancestors 'none'");
      // Otherwise, browsers would keep the typed password, and "back" would show it to the next person.
      header('Cache-Control', 'no-store');
      const attempt = await provider.interactionDetails(env.incoming, env.outgoing).catch(() => undefined);
      return attempt?.uid === req.param('attempt') ? next() : html(endedPage, 410);
    })
    .get('/sign-in/:attempt', async ({ env, html, req }) => {
      const { params } = await provider.interactionDetails(env.incoming, env.outgoing);
      const returnsTo = String(params.redirect_uri);
      if (!isOpenedByApp(req, returnsTo)) return html(endedPage, 410);
      // Anybody can write a link to this page, which mustn't show their words, nor a phone number.
      const [hint = ''] =
        /^(?!(.*\d){7}|(.*[_.-]){3})[\w.@-]{1,40}$/.exec(String(params.login_hint ?? '')) ?? [];
      const { userId, ...refusal } = refusals.get(req.param('attempt')) ?? { userId: hint };
      const language = spokenOf(params.ui_locales);
      const isInBrowser = isPage(returnsTo);
      return html(signInPage({ members: withAccount(), language, userId, isInBrowser, ...refusal }));
    })
    .post('/sign-in/:attempt', async context => {
      const { userId, password } = await context.req.parseBody();
      const { incoming, outgoing } = context.env;
      const leadTo = (address: string) =>
        context.req.header('Sec-Fetch-Dest') === 'empty'
          ? context.body(null, 200, { Location: address })
          : context.redirect(address, 303);
      const answer = letIn(context, String(userId), String(password));
      if ('error' in answer) {
        refuse(context.req.param('attempt'), { userId: String(userId), ...answer });
        // Redirects, because reloading a direct answer would send the password again.
        return leadTo(context.req.path);
      }
      // The provider would end the last member's session with a form, which fails if they sign out at the same moment.
      await (await provider.Session.get(provider.createContext(incoming, outgoing))).destroy();
      const login = { accountId: answer.accountId, ts: Date.now() / 1000 };
      const proof = randomUUID();
      const next = await provider.interactionResult(incoming, outgoing, { login, consent: {}, proof });
      setCookie(context, PROOF, proof, { path: new URL(next).pathname, httpOnly: true });
      return leadTo(next);
    })
    .post('/auth/oauth2/access_token', observe('requestRefreshToken'))
    .post('/auth/oauth2/revoke', observe('revokeToken'))
    .on(['GET', 'POST', 'OPTIONS'], ['/auth/oauth2/*', '/.well-known/*', '/jwks'], async ({ env }) => {
      await askProvider(env.incoming, env.outgoing);
      return RESPONSE_ALREADY_SENT;
    });
}
