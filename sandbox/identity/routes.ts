import type { HttpBindings } from '@hono/node-server';
import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response';
import { Hono } from 'hono';
import type Provider from 'oidc-provider';
import { networkOf, networksOf } from '../entrance/network';
import { isPassword, memberOf, userIdOf, withAccount } from '../members/accounts';
import { observe } from '../observe';
import { endCodesOf } from '../post/codes';
import { countTry, minutesLocked, passwordOf } from '../post/tries';
import { endedPage, type SignInError, signInPage } from './signInPage';
import { spokenOf } from './words';

/** The identity provider, and the page on which it asks who the member is. */
export function identityRoutes(provider: Provider) {
  const askProvider = provider.callback();

  return new Hono<{ Bindings: HttpBindings }>()
    .use('/sign-in/:attempt', async ({ env, html, header }, next) => {
      // Nobody is asked for their password inside another site.
      header('Content-Security-Policy', "frame-ancestors 'none'");
      const attempt = await provider.interactionDetails(env.incoming, env.outgoing).catch(() => undefined);
      return attempt ? next() : html(endedPage, 410);
    })
    .get('/sign-in/:attempt', async ({ env, html }) => {
      const { params } = await provider.interactionDetails(env.incoming, env.outgoing);
      const language = spokenOf(params.ui_locales);
      return html(signInPage({ members: withAccount(), language, userId: String(params.login_hint ?? '') }));
    })
    .post('/sign-in/:attempt', async context => {
      const { userId, password } = await context.req.parseBody();
      const member = memberOf(String(userId));
      const accountId = member && userIdOf(member);
      const { incoming, outgoing } = context.env;
      const { params } = await provider.interactionDetails(incoming, outgoing);
      const language = spokenOf(params.ui_locales);
      const refuse = (error: SignInError, minutes?: number) =>
        context.html(
          signInPage({ members: withAccount(), language, userId: String(userId), error, minutes }),
          422,
        );
      // Common passwords may be tried with one user ID after the other.
      const network = networkOf(context, 'passwords');
      const minutesOfNetwork = minutesLocked(network);
      if (!accountId) {
        if (minutesOfNetwork) return refuse('networkLocked', minutesOfNetwork);
        countTry(network, false);
        return refuse('unknown');
      }
      const guessed = passwordOf(member);
      // It is looked at in any case: an answer that comes sooner would tell who has never been here.
      const isRight = isPassword(member, String(password)) && !minutesLocked(guessed);
      // One phone that guesses would keep everybody on its network out. Who has been here may still come in, until too many
      // of their passwords were guessed as well.
      const isKnownHere = networksOf(member).has(network.memberNumber);
      const known = networkOf(context, 'known passwords');
      const mayEnter = isRight && (!minutesOfNetwork || (isKnownHere && !minutesLocked(known)));
      // A right one that lets nobody in counts and reads as a wrong one, or it could be used from elsewhere.
      if (!minutesLocked(guessed)) countTry(guessed, mayEnter);
      if (!mayEnter) {
        if (!minutesOfNetwork) countTry(network, false);
        else if (isKnownHere && !minutesLocked(known)) countTry(known, false);
        if (minutesOfNetwork) return refuse('networkLocked', minutesOfNetwork);
        const minutes = minutesLocked(guessed);
        return refuse(minutes ? 'locked' : 'wrong', minutes);
      }
      networksOf(member).add(network.memberNumber);
      endCodesOf(member);
      const login = { accountId, ts: Date.now() / 1000 };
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
