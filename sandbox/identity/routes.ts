import type { HttpBindings } from '@hono/node-server';
import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response';
import { Hono } from 'hono';
import type Provider from 'oidc-provider';
import { withAccount } from '../members/accounts';
import { observe } from '../observe';
import { lastApp } from './kept';
import { letIn } from './letIn';
import { endedPage, signInPage } from './signInPage';
import { spokenOf } from './words';

/** The identity provider, with its sign-in page. */
export function identityRoutes(provider: Provider) {
  const askProvider = provider.callback();
  const pageFor = ({ ui_locales, redirect_uri, state }: Record<string, unknown>) => ({
    members: withAccount(),
    language: spokenOf(ui_locales),
    back: `${redirect_uri}?${new URLSearchParams({ error: 'access_denied', state: String(state) })}`,
  });
  return new Hono<{ Bindings: HttpBindings }>()
    .use('/sign-in/:attempt', async ({ env, html, header, req }, next) => {
      header('Content-Security-Policy', "frame-ancestors 'none'");
      header('Cache-Control', 'no-store');
      const attempt = await provider.interactionDetails(env.incoming, env.outgoing).catch(() => undefined);
      return attempt?.uid === req.param('attempt') ? next() : html(endedPage(lastApp()), 410);
    })
    .get('/sign-in/:attempt', async ({ env, html }) => {
      const { params } = await provider.interactionDetails(env.incoming, env.outgoing);
      return html(signInPage({ ...pageFor(params), userId: String(params.login_hint ?? '') }));
    })
    .post('/sign-in/:attempt', async context => {
      const { incoming, outgoing } = context.env;
      const { params } = await provider.interactionDetails(incoming, outgoing);
      const { userId, password } = await context.req.parseBody();
      const answer = letIn(String(userId), String(password));
      if ('error' in answer)
        return context.html(signInPage({ ...pageFor(params), userId: String(userId), ...answer }));
      const login = { accountId: answer.accountId, ts: Math.floor(Date.now() / 1000) };
      return context.redirect(
        await provider.interactionResult(incoming, outgoing, { login, consent: {} }),
        303,
      );
    })
    .post('/auth/oauth2/access_token', observe('requestRefreshToken'))
    .post('/auth/oauth2/revoke', observe('revokeToken'))
    .on(['GET', 'POST', 'OPTIONS'], ['/auth/oauth2/*', '/.well-known/*', '/jwks'], async ({ env }) => {
      await askProvider(env.incoming, env.outgoing);
      return RESPONSE_ALREADY_SENT;
    });
}
