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
import { closeWindow, WINDOW } from './signInWindow';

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
  // The provider asks for the password every time, so that nobody enters with the session of the member before.
  loadAsync({ clientId, scopes, redirectUri, prompt: Prompt.Login } satisfies AuthRequestConfig, endpoints);

let prepared: Promise<AuthRequest> | undefined;

/** Browsers open a window only right after a press, so its address is worked out beforehand. */
export function prepareSignIn(client: ProviderClient) {
  prepared ??= newRequest(client);
}

/** The attempt whose page the member has left, and the address that it has come back with since. */
let left: { request: AuthRequest; address?: string } | undefined;

const ATTEMPT = 'signInAttempt';

/** An Android that needs room ends the app behind the provider's page. The way back starts it anew, and goes on from here. */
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
 * An Android can't tell whether a member has closed the provider's page or looks for their code in another app. The page
 * stays, and may still let them in: then `listener` is told, and `authorise` goes on from there.
 */
export function onLateReturn(listener: () => void) {
  const subscription = Linking.addEventListener('url', ({ url }) => {
    // A sign-out ends at the same address.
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
  /** The page is filled in for them. */
  userId?: string;
  /** In which they read the app. */
  language: string;
}

let isPageOpen = false;

/** For an attempt that is over. Whoever comes next would find in a browser's window what was typed there. */
export function closePage() {
  if (isPageOpen) closeWindow();
}

async function openPage(client: ProviderClient, { userId, language }: Visitor) {
  const request = await (prepared ?? newRequest(client));
  // State and verifier serve one attempt only.
  prepared = newRequest(client);
  await keepAttempt(request);
  const about = new URLSearchParams({ ui_locales: language, ...(userId && { login_hint: userId }) });
  isPageOpen = true;
  const result = await request
    .promptAsync(client.endpoints, {
      url: `${request.url}&${about}`,
      windowName: WINDOW,
      // An iPhone then keeps nothing of the provider's session in its browser.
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
 * On a bad line the question may get lost, and is asked again. Where it was the answer, the code is used up by now: the
 * second no is no refusal.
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

/** Waits for a line that has lost something. Resolves to why the sign-in ends, or to nothing when it can go on. */
export type UntilReached = () => Promise<SignInFailure | undefined>;

const LOST: readonly SignInFailure[] = ['offline', 'late'];

async function redeem(code: AccessTokenRequestConfig, client: ProviderClient): Promise<SignedIn> {
  try {
    const { accessToken, refreshToken, idToken } = await inTime(
      againIfLost(() => exchangeCodeAsync(code, client.endpoints)),
      new SignInError('late'),
    );
    // Whatever else the answer holds, without this it is a refusal.
    if (!accessToken) throw new SignInError('refused');
    return { accessToken, refreshToken, idToken };
  } catch (error) {
    if (error instanceof SignInError) throw error;
    throw new SignInError(error instanceof TokenError ? 'refused' : 'offline');
  }
}

/** Nobody types their password again for a line that is good again. */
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

/** Opens the provider's sign-in page, and resolves with the member's tokens. */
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

/** Whoever comes next would enter other apps of the plan with the session that the provider keeps. */
export const endProviderSession = ({ clientId, endpoints }: ProviderClient, idToken: string | null) =>
  openForSignOut(
    endpoints.endSessionEndpoint,
    { client_id: clientId, ...(idToken && { id_token_hint: idToken }) },
    redirectUri,
  );
