import { type DiscoveryDocument, loadAsync, Prompt } from 'expo-auth-session';
import { openForSignOut } from './openForSignOut';
import { openPage, redirectUri } from './openPage';
import type { SignInCode } from './redeem';

export { onLateReturn } from './openPage';

export interface ProviderClient {
  clientId: string;
  scopes: string[];
  endpoints: Required<
    Pick<DiscoveryDocument, 'authorizationEndpoint' | 'tokenEndpoint' | 'endSessionEndpoint'>
  >;
}

interface Visitor {
  /** Filled in on the page. */
  userId?: string;
  /** The language in which they use the app. */
  language: string;
}

/** Opens the provider's sign-in page. In browsers, its answer comes to the app that is loaded next. */
export async function authorise(
  { clientId, scopes, endpoints }: ProviderClient,
  { userId, language }: Visitor,
): Promise<SignInCode> {
  const extraParams = { ui_locales: language, ...(userId && { login_hint: userId }) };
  // The provider always asks for the password, so that nobody gets in with the last member's session.
  const request = await loadAsync(
    { clientId, scopes, redirectUri, prompt: Prompt.Login, extraParams },
    endpoints,
  );
  return openPage(request, endpoints);
}

export const endProviderSession = (
  { clientId, endpoints }: ProviderClient,
  idToken: string | undefined,
  mayLeave: Promise<boolean>,
) =>
  openForSignOut(
    endpoints.endSessionEndpoint,
    { client_id: clientId, ...(idToken && { id_token_hint: idToken }) },
    redirectUri,
    mayLeave,
  );
