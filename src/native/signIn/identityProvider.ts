import {
  AuthRequest,
  type AuthRequestConfig,
  type DiscoveryDocument,
  loadAsync,
  makeRedirectUri,
  Prompt,
} from 'expo-auth-session';
import { Linking, Platform } from 'react-native';
import { readSecret, storeSecret } from '../storage/secureStore';
import { cameBackWith, noteLeaving } from './cameBack';
import { RETURN_PATH } from './openedWith';
import { openForSignOut } from './openForSignOut';
import type { SignInCode } from './redeem';
import { SignInError } from './SignInError';

export interface ProviderClient {
  clientId: string;
  scopes: string[];
  endpoints: Required<
    Pick<DiscoveryDocument, 'authorizationEndpoint' | 'tokenEndpoint' | 'endSessionEndpoint'>
  >;
}

const redirectUri = Platform.OS === 'web' ? `${location.origin}/` : makeRedirectUri({ path: RETURN_PATH });

const newRequest = ({ clientId, scopes, endpoints }: ProviderClient) =>
  // The provider always asks for the password, so that nobody gets in with the last member's session.
  loadAsync({ clientId, scopes, redirectUri, prompt: Prompt.Login } satisfies AuthRequestConfig, endpoints);

let prepared: Promise<AuthRequest> | undefined;

/** Browsers open a window only right after a press, so its address has to be ready by then. */
export function prepareSignIn(client: ProviderClient) {
  prepared ??= newRequest(client);
}

/** The attempt whose page the member has left, and the address with which it has returned since. */
let left: { request: AuthRequest; address?: string } | undefined;

const ATTEMPT = 'signInAttempt';

/** Android may end the app behind the provider's page. The return restarts it, and the attempt goes on. */
const keepAttempt = async (request?: AuthRequest) => {
  if (Platform.OS !== 'ios')
    await storeSecret(ATTEMPT, request ? `${request.state} ${request.codeVerifier}` : '').catch(() => {});
};

async function findAttempt() {
  if (Platform.OS === 'ios') return undefined;
  const address = await cameBackWith();
  const [state, codeVerifier] = (await readSecret(ATTEMPT)).split(' ');
  if (!state || !address.startsWith(redirectUri) || !address.includes(state)) return undefined;
  const request = new AuthRequest({ clientId: '', redirectUri, state });
  request.codeVerifier = codeVerifier;
  return { request, address };
}

/**
 * Android can't tell whether a member has closed the provider's page or is looking for their code in another
 * app. The page may still sign them in: then `listener` is called, and `authorise` continues from there.
 */
export function onLateReturn(listener: () => void) {
  const subscription = Linking.addEventListener('url', ({ url }) => {
    // A sign-out returns to the same address.
    if (!left || !url.startsWith(redirectUri) || !url.includes(left.request.state)) return;
    left.address = url;
    listener();
  });
  void findAttempt().then(found => {
    if (!found || left) return;
    left = found;
    listener();
  });
  return () => subscription.remove();
}

interface Visitor {
  /** Filled in on the page. */
  userId?: string;
  /** The language in which they use the app. */
  language: string;
}

async function openPage(client: ProviderClient, { userId, language }: Visitor) {
  const request = await (prepared ?? newRequest(client));
  // State and verifier are valid for one attempt only.
  prepared = newRequest(client);
  await keepAttempt(request);
  const about = new URLSearchParams({ ui_locales: language, ...(userId && { login_hint: userId }) });
  const url = `${request.url}&${about}`;
  if (Platform.OS === 'web') {
    noteLeaving();
    location.assign(url);
    // The provider's page takes the place of this one.
    return new Promise<never>(() => {});
  }
  // This way an iPhone's browser keeps nothing of the provider's session.
  const result = await request.promptAsync(client.endpoints, { url, preferEphemeralSession: true });
  if (Platform.OS === 'android' && result.type === 'dismiss') left = { request };
  else await keepAttempt();
  return { request, result };
}

/** Opens the provider's sign-in page and resolves to its answer. */
export async function authorise(client: ProviderClient, visitor: Visitor): Promise<SignInCode> {
  const late = left;
  left = undefined;
  if (late?.address) await keepAttempt();
  const { request, result } = late?.address
    ? { request: late.request, result: late.request.parseReturnUrl(late.address) }
    : await openPage(client, visitor);
  if (result.type === 'error') throw new SignInError('refused');
  if (result.type !== 'success') throw new SignInError('dismissed');
  return { code: result.params.code ?? '', codeVerifier: request.codeVerifier ?? '', redirectUri };
}

/** Otherwise the provider's session would let the next person into other apps of the plan. */
export const endProviderSession = ({ clientId, endpoints }: ProviderClient, idToken: string | null) =>
  openForSignOut(
    endpoints.endSessionEndpoint,
    { client_id: clientId, ...(idToken && { id_token_hint: idToken }) },
    redirectUri,
  );
