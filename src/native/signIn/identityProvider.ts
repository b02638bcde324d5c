import {
  type AccessTokenRequestConfig,
  AuthRequest,
  type AuthRequestConfig,
  type DiscoveryDocument,
  exchangeCodeAsync,
  loadAsync,
  makeRedirectUri,
  Prompt,
  TokenError,
} from 'expo-auth-session';
import { Linking, Platform } from 'react-native';
import { inTime } from '../inTime';
import { readSecret, storeSecret } from '../storage/secureStore';
import { RETURN_PATH } from './openedWith';
import { openForSignOut } from './openForSignOut';
import { SignInError, type SignInFailure } from './SignInError';
import { closeWindow, markWindow, WINDOW } from './signInWindow';

export interface ProviderClient {
  clientId: string;
  scopes: string[];
  endpoints: Required<
    Pick<DiscoveryDocument, 'authorizationEndpoint' | 'tokenEndpoint' | 'endSessionEndpoint'>
  >;
}

export interface SignedIn {
  accessToken: string;
  refreshToken?: string;
  idToken?: string;
}

const redirectUri = makeRedirectUri({ path: RETURN_PATH });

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
  if (Platform.OS === 'android')
    await storeSecret(ATTEMPT, request ? `${request.state} ${request.codeVerifier}` : '').catch(() => {});
};

async function findAttempt() {
  if (Platform.OS !== 'android') return undefined;
  const address = (await Linking.getInitialURL()) ?? '';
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

let isPageOpen = false;

/** For an attempt that is over: the browser's window would show the next person what was typed there. */
export function closePage() {
  if (isPageOpen) closeWindow();
}

async function openPage(client: ProviderClient, { userId, language }: Visitor) {
  const request = await (prepared ?? newRequest(client));
  // State and verifier are valid for one attempt only.
  prepared = newRequest(client);
  await keepAttempt(request);
  const about = new URLSearchParams({ ui_locales: language, ...(userId && { login_hint: userId }) });
  isPageOpen = true;
  markWindow(request.state);
  const result = await request
    .promptAsync(client.endpoints, {
      url: `${request.url}&${about}`,
      windowName: WINDOW,
      // This way an iPhone's browser keeps nothing of the provider's session.
      preferEphemeralSession: true,
    })
    .catch((error: { code?: string }) => {
      throw error.code === 'ERR_WEB_BROWSER_BLOCKED' ? new SignInError('blocked') : error;
    })
    .finally(() => {
      isPageOpen = false;
    });
  if (Platform.OS === 'android' && result.type === 'dismiss') left = { request };
  else await keepAttempt();
  return { request, result };
}

/**
 * Repeats a request that got lost on a bad connection. If only its answer was lost, the code is used up by
 * now, so a refusal of the second try doesn't count.
 */
async function againIfLost<Answer>(exchange: () => Promise<Answer>) {
  try {
    return await exchange();
  } catch (lost) {
    if (lost instanceof TokenError) throw lost;
    return exchange().catch(() => {
      throw lost;
    });
  }
}

/** Waits for a lost connection. Resolves to why the sign-in ends, or to undefined when it can go on. */
export type UntilReached = () => Promise<SignInFailure | undefined>;

const LOST: readonly SignInFailure[] = ['offline', 'late'];

async function redeem(code: AccessTokenRequestConfig, client: ProviderClient): Promise<SignedIn> {
  try {
    const { accessToken, refreshToken, idToken } = await inTime(
      againIfLost(() => exchangeCodeAsync(code, client.endpoints)),
      new SignInError('late'),
    );
    // An answer without an access token is a refusal, whatever else it contains.
    if (!accessToken) throw new SignInError('refused');
    return { accessToken, refreshToken, idToken };
  } catch (error) {
    if (error instanceof SignInError) throw error;
    throw new SignInError(error instanceof TokenError ? 'refused' : 'offline');
  }
}

/** Retries once the connection is back, so that nobody has to type their password again. */
async function redeemUntilHeard(
  code: AccessTokenRequestConfig,
  client: ProviderClient,
  untilReached: UntilReached,
): Promise<SignedIn> {
  try {
    return await redeem(code, client);
  } catch (error) {
    if (!(error instanceof SignInError && LOST.includes(error.reason))) throw error;
    const end = await untilReached();
    if (end) throw new SignInError(end);
    return redeemUntilHeard(code, client, untilReached);
  }
}

/** Opens the provider's sign-in page and resolves to the member's tokens. */
export async function authorise(
  client: ProviderClient,
  visitor: Visitor,
  untilReached: UntilReached,
): Promise<SignedIn> {
  const late = left;
  left = undefined;
  if (late?.address) await keepAttempt();
  const { request, result } = late?.address
    ? { request: late.request, result: late.request.parseReturnUrl(late.address) }
    : await openPage(client, visitor);
  if (result.type === 'error') throw new SignInError('refused');
  if (result.type !== 'success') throw new SignInError('closed');
  const code = {
    clientId: client.clientId,
    code: result.params.code ?? '',
    redirectUri,
    extraParams: { code_verifier: request.codeVerifier ?? '' },
  };
  return redeemUntilHeard(code, client, untilReached);
}

/** Otherwise the provider's session would let the next person into other apps of the plan. */
export const endProviderSession = ({ clientId, endpoints }: ProviderClient, idToken: string | null) =>
  openForSignOut(
    endpoints.endSessionEndpoint,
    { client_id: clientId, ...(idToken && { id_token_hint: idToken }) },
    redirectUri,
  );
