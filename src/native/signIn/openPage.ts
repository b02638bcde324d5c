import { AuthRequest, type AuthSessionResult, makeRedirectUri } from 'expo-auth-session';
import { Linking, Platform } from 'react-native';
import { readSecret, storeSecret } from '../storage/secureStore';
import type { ProviderClient } from './identityProvider';
import { RETURN_PATH } from './openedWith';
import type { SignInCode } from './redeem';
import { CANCELED, SignInError } from './SignInError';

export const redirectUri = makeRedirectUri({ path: RETURN_PATH });

function codeIn({ codeVerifier = '' }: AuthRequest, result: AuthSessionResult): SignInCode {
  if (result.type === 'error') throw new SignInError(result.params.error === CANCELED ? 'closed' : 'refused');
  if (result.type !== 'success') throw new SignInError('dismissed');
  return { code: result.params.code ?? '', codeVerifier, redirectUri };
}

/** The attempt whose page the member has left. */
let left: AuthRequest | undefined;

const ATTEMPT = 'signInAttempt';

/** Android may end the app behind the provider's page. The return restarts it, and the attempt goes on. */
const keepAttempt = async (request?: AuthRequest) => {
  if (Platform.OS === 'android')
    await storeSecret(ATTEMPT, request ? `${request.state} ${request.codeVerifier}` : '').catch(() => {});
};

async function findAttempt() {
  const [state, codeVerifier] = (await readSecret(ATTEMPT)).split(' ');
  if (!state) return undefined;
  const request = new AuthRequest({ clientId: '', redirectUri, state });
  request.codeVerifier = codeVerifier;
  return request;
}

/**
 * Android can't tell whether a member has closed the provider's page or is looking for their code in another
 * app. The page may still sign them in: then `listener` gets its answer.
 */
export function onLateReturn(listener: (answer: Promise<SignInCode>) => void) {
  if (Platform.OS !== 'android') return () => {};
  const hear = (address: string, request = left) => {
    // A sign-out returns to the same address.
    if (!request || !address.startsWith(redirectUri) || !address.includes(request.state)) return;
    left = undefined;
    listener(keepAttempt().then(() => codeIn(request, request.parseReturnUrl(address))));
  };
  const subscription = Linking.addEventListener('url', ({ url }) => hear(url));
  void Promise.all([Linking.getInitialURL(), findAttempt()]).then(([address, request]) =>
    hear(address ?? '', request),
  );
  return () => subscription.remove();
}

/** Opens the provider's sign-in page and resolves to its answer. */
export async function openPage(request: AuthRequest, endpoints: ProviderClient['endpoints']) {
  await keepAttempt(request);
  // This way an iPhone's browser keeps nothing of the provider's session.
  const result = await request.promptAsync(endpoints, { preferEphemeralSession: true });
  if (Platform.OS === 'android' && result.type === 'dismiss') left = request;
  else await keepAttempt();
  return codeIn(request, result);
}
