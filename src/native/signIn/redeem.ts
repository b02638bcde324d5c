import { endingInSilence } from '../files/silence';
import type { ProviderClient } from './identityProvider';
import { SignInError, type SignInFailure } from './SignInError';

/** What the provider's page answers with. It can be exchanged once for the member's tokens. */
export interface SignInCode {
  code: string;
  codeVerifier: string;
  redirectUri: string;
}

export interface SignedIn {
  accessToken: string;
  refreshToken?: string;
  idToken?: string;
}

/** Waits for a lost connection. Resolves to why the sign-in ends, or to undefined when it can go on. */
export type UntilReached = () => Promise<SignInFailure | undefined>;

const LONGEST_WAIT = 30_000;

const endedBy = (error: unknown, ...reasons: SignInFailure[]) =>
  error instanceof SignInError && reasons.includes(error.reason);

/** Unlike the library's exchange, this one can be cancelled. */
async function exchange(
  { clientId, endpoints }: ProviderClient,
  { code, codeVerifier, redirectUri }: SignInCode,
  givenUp: AbortSignal,
): Promise<SignedIn> {
  const { signal, finish } = endingInSilence(LONGEST_WAIT, givenUp);
  const fields = {
    grant_type: 'authorization_code',
    client_id: clientId,
    code,
    code_verifier: codeVerifier,
    redirect_uri: redirectUri,
  };
  const answer = await fetch(endpoints.tokenEndpoint, {
    method: 'POST',
    headers: { Accept: 'application/json', 'Content-Type': 'application/x-www-form-urlencoded' },
    body: new URLSearchParams(fields).toString(),
    signal,
    // Some browsers would keep the tokens for whoever uses them next.
    cache: 'no-store',
  })
    .then(response => response.json())
    .catch(() => undefined);
  const isLate = finish();
  if (givenUp.aborted) throw new SignInError('closed');
  if (!answer) throw new SignInError(isLate ? 'late' : 'offline');
  // An answer without an access token is a refusal, whatever else it contains.
  if (!answer.access_token) throw new SignInError('refused');
  return {
    accessToken: answer.access_token,
    refreshToken: answer.refresh_token,
    idToken: answer.id_token,
  };
}

/**
 * Repeats a request that got lost on a bad connection. If only its answer was lost, the code is used up by
 * now, so a refusal of the second try doesn't count.
 */
async function againIfLost<Answer>(ask: () => Promise<Answer>) {
  try {
    return await ask();
  } catch (error) {
    if (!endedBy(error, 'offline')) throw error;
    return ask().catch(() => {
      throw error;
    });
  }
}

/** Retries once the connection is back, so that nobody has to type their password again. */
export async function redeem(
  client: ProviderClient,
  code: SignInCode,
  attempt: { untilReached: UntilReached; signal: AbortSignal },
): Promise<SignedIn> {
  try {
    return await againIfLost(() => exchange(client, code, attempt.signal));
  } catch (error) {
    if (!endedBy(error, 'offline', 'late')) throw error;
    const end = await attempt.untilReached();
    if (end) throw new SignInError(end);
    // The code may have expired meanwhile.
    return redeem(client, code, attempt).catch(fault => {
      throw endedBy(fault, 'refused') ? new SignInError('late') : fault;
    });
  }
}
