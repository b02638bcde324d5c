import { randomUUID } from 'node:crypto';
import { html, raw } from 'hono/html';
import Provider from 'oidc-provider';
// @ts-expect-error: its types don't include this file.
import { setStorage } from 'oidc-provider/lib/adapters/memory_adapter.js';
import app from '../../app.json';
import { isPasswordOf, memberOf } from '../members/accounts';
import { frame } from '../web/frame';
import { isOnHost } from '../web/isOnHost';
import { keep, kept, lastApp, noteApp } from './kept';
import { endedPage } from './signInPage';
import { endSignIn, hasEnded, noteSignIn } from './signIns';
import { CLIENT, signingKeys } from './tokens';

const HOUR = 3600;
const FORTNIGHT = 14 * 24 * HOUR;

/** Ends the provider's session without asking, because the member has already confirmed it in the app. */
const signingOut = (form: string) =>
  frame(
    'Sign out',
    html`<h1>Signing you out</h1>
      ${raw(form)}
      <button class="main" form="op.logoutForm" name="logout" value="yes">Sign out</button>
      <script>document.querySelector('button').click()</script>`,
  );

/** Replaces the expiry date of cookies by a duration, because the sandbox may run on another day than the browser. */
const forAnyClock = (cookie: string) =>
  cookie.replace(
    /expires=([^;]+)/i,
    (_all, end) => `max-age=${Math.round((Date.parse(end) - Date.now()) / 1000)}`,
  );

const signedOutPage = frame('Sign out', html`<h1>You can close this page</h1>`);

/** Those of both brands' apps: see app.config.js. */
const SCHEMES = [app.expo.scheme, 'pellar'];

/** A real OpenID Connect provider for the demo members. With TOKEN_SECONDS, access tokens expire sooner. */
export function makeProvider(address: string) {
  const returnsTo = [
    'http://localhost/',
    'http://127.0.0.1/',
    ...SCHEMES.map(scheme => `${scheme}://signed-in`),
  ];
  const lifetime = Number(process.env.TOKEN_SECONDS ?? HOUR);
  setStorage(kept);
  const provider = new Provider(address, {
    clients: [
      {
        client_id: CLIENT,
        application_type: 'native',
        token_endpoint_auth_method: 'none',
        grant_types: ['authorization_code', 'refresh_token'],
        redirect_uris: returnsTo,
        post_logout_redirect_uris: returnsTo,
      },
    ],
    jwks: signingKeys,
    conformIdTokenClaims: false,
    claims: { openid: ['sub'], profile: ['name'] },
    cookies: { keys: [keep('cookies', randomUUID)] },
    routes: {
      authorization: '/auth/oauth2/authorize',
      token: '/auth/oauth2/access_token',
      end_session: '/auth/oauth2/end_session',
      revocation: '/auth/oauth2/revoke',
    },
    scopes: ['openid', 'profile', 'offline_access'],
    ttl: {
      Interaction: HOUR,
      Session: FORTNIGHT,
      Grant: FORTNIGHT,
      RefreshToken: FORTNIGHT,
      AccessToken: lifetime,
      IdToken: HOUR,
    },
    clientBasedCORS: ({ hostname }, origin) => isOnHost(origin, hostname),
    // The usual page repeats what the address says, and anybody can write a link to it.
    renderError: async context => {
      // If two tabs sign out at once, the first ends the session of both.
      const returnTo = URL.parse(context.get('referer'))?.searchParams.get('post_logout_redirect_uri');
      if (returnTo && isOnHost(returnTo, context.hostname)) return context.redirect(returnTo);
      context.type = 'html';
      context.body = String(await endedPage(lastApp()));
    },
    issueRefreshToken: async () => true,
    // A device may keep one for signing in with a face or finger. The app revokes all others at sign-out.
    expiresWithSession: async () => false,
    interactions: {
      url: async (_context, attempt) => {
        // Whoever is signed in here may sign out meanwhile, in another tab.
        attempt.session = undefined;
        noteApp(String(attempt.params.redirect_uri));
        await attempt.persist();
        return `/sign-in/${attempt.uid}`;
      },
    },
    extraTokenClaims: (_context, token) => {
      const session = ('grantId' in token && token.grantId) || '';
      if ('accountId' in token) noteSignIn(session, token.accountId);
      return { session };
    },
    findAccount: (_context, id, token) => {
      const member = token && 'grantId' in token && hasEnded(token.grantId) ? undefined : memberOf(id);
      return member && { accountId: id, claims: () => ({ sub: id, name: `${member.firstName} Sample` }) };
    },
    loadExistingGrant: async ({ oidc }) => {
      const { accountId = '', loginTs = 0 } = oidc.session ?? {};
      const member = memberOf(accountId);
      const givenAt = loginTs * 1000;
      // Somebody may have stopped halfway until the member chose another password.
      if (!member || !isPasswordOf(member, givenAt)) return undefined;
      const grant = new oidc.provider.Grant({ clientId: oidc.client?.clientId, accountId });
      grant.addOIDCScope('openid profile offline_access');
      grant.addResourceScope(address, 'openid profile');
      noteSignIn(await grant.save(), accountId, givenAt);
      return grant;
    },
    features: {
      devInteractions: { enabled: false },
      revocation: { enabled: true },
      rpInitiatedLogout: {
        logoutSource: async (context, form) => {
          context.body = String(await signingOut(form));
        },
        // The usual page loads a font from another company, which would learn who uses this plan.
        postLogoutSuccessSource: async context => {
          context.body = String(await signedOutPage);
        },
      },
      resourceIndicators: {
        enabled: true,
        defaultResource: () => address,
        useGrantedResource: () => true,
        getResourceServerInfo: () => ({
          scope: 'openid profile',
          accessTokenFormat: 'jwt',
          accessTokenTTL: lifetime,
        }),
      },
    },
  });
  provider.use(async (context, next) => {
    await next();
    const cookies = [context.response.headers['set-cookie'] ?? []].flat();
    if (cookies.length) context.set('Set-Cookie', cookies.map(forAnyClock));
  });
  // Otherwise, its access tokens would still work until they expire.
  provider.on('grant.revoked', (_context, session) => endSignIn(session));
  return provider;
}
