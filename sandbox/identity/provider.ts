import { randomUUID } from 'node:crypto';
import Provider from 'oidc-provider';
import { signingKeys } from './tokens';

const HOUR = 3600;

/** A real OpenID Connect provider for the demo members. */
export function makeProvider(address: string, isMember: (userId: string) => boolean) {
  const returnsTo = ['http://localhost/signed-in', 'http://127.0.0.1/signed-in', 'calveravaska://signed-in'];
  const lifetime = Number(process.env.TOKEN_SECONDS ?? HOUR);
  return new Provider(address, {
    clients: [
      {
        client_id: 'member-app',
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
    cookies: { keys: [randomUUID()] },
    routes: {
      authorization: '/auth/oauth2/authorize',
      token: '/auth/oauth2/access_token',
      end_session: '/auth/oauth2/end_session',
    },
    scopes: ['openid', 'profile', 'offline_access'],
    clientBasedCORS: () => true,
    issueRefreshToken: async () => true,
    interactions: { url: (_context, { uid }) => `/sign-in/${uid}` },
    findAccount: (_context, id) =>
      isMember(id) ? { accountId: id, claims: () => ({ sub: id }) } : undefined,
    loadExistingGrant: async ({ oidc }) => {
      const grant = new oidc.provider.Grant({
        clientId: oidc.client?.clientId,
        accountId: oidc.session?.accountId,
      });
      grant.addOIDCScope('openid profile offline_access');
      grant.addResourceScope(address, 'openid profile');
      await grant.save();
      return grant;
    },
    features: {
      devInteractions: { enabled: false },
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
}
