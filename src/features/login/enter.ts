import type { Store } from 'redux';
import { getLanguage } from '@/member/useLanguage';
import { startStopwatch } from '@/native/device/stopwatch';
import { TIME_TO_LEAVE } from '@/native/device/timeToLeave';
import { onOtherTab } from '@/native/page/otherTabs';
import { loadIdentityProvider } from '@/native/signIn/loadIdentityProvider';
import { readCredentials, readUserId, removeCredentials } from '@/native/signIn/loginAuthentication';
import { redeem, type UntilReached } from '@/native/signIn/redeem';
import { SignInError } from '@/native/signIn/SignInError';
import { sendEvent } from '@/services/analytics';
import { wasPlanReached } from '@/services/reach';
import { urlConfig } from '@/services/urlConfig';
import { login } from '@/session/login';
import { settings } from '@/session/settings';
import { storeAccessAndRefreshToken } from '@/session/tokenPair';
import { clearTokens, getTokenOwner, isSameUserId, storeAccessTokenForAPI, userIdIn } from '@/session/tokens';
import { flowEnded } from '@/slices/actions';
import { ask } from '@/slices/flowMiddleware';

type AppStore = Store<object>;

/** Signs out, and makes sure that pending answers can't sign anybody in. */
export function forgetTokens({ dispatch }: AppStore) {
  dispatch(flowEnded(login.actions.requestUserInterstitial.type));
  if (getTokenOwner()) dispatch(login.actions.logoutRequest());
  else clearTokens();
}

export interface Attempt {
  untilReached: UntilReached;
  /** Aborted when the attempt is over. */
  signal: AbortSignal;
  /** In milliseconds: how long ago the member has proven who they are. */
  sinceProof: () => number;
}

/** The device may have slept since then, and somebody else have woken it. */
export const isLate = ({ sinceProof }: Attempt) => sinceProof() > TIME_TO_LEAVE;

/** Loads the member's plans. If that fails, nobody is signed in. */
async function enter(store: AppStore, request: { type: string }, attempt: Attempt): Promise<boolean> {
  const outcome = await ask(store, request, { isQuestion: true });
  if (outcome.ended === 'succeeded') {
    if (isLate(attempt)) {
      forgetTokens(store);
      throw new SignInError('late');
    }
    sendEvent('login', {});
    return true;
  }
  if (outcome.ended === 'void') throw new SignInError('closed');
  const isLost = outcome.failure === 'lost' || !wasPlanReached();
  const end = isLost ? await attempt.untilReached() : 'refused';
  if (!end) return enter(store, request, attempt);
  forgetTokens(store);
  // If the sign-in stored on the device wasn't refused, it is kept for another attempt.
  if (end !== 'refused') throw new SignInError(end);
  return false;
}

/** Resolves to the member's tokens, unless somebody else may be using the device by then. */
async function askForTokens(store: AppStore, attempt: Attempt, userId?: string) {
  const { authorise } = await loadIdentityProvider();
  // On a slow line, the member may have canceled before this code was there.
  if (attempt.signal.aborted) throw new SignInError('closed');
  // The answer may take a long time. If the member has signed out in another tab since, they must stay signed out.
  const left: string[] = [];
  const stopListening = onOtherTab('signedOut', leaver => void left.push(leaver));
  try {
    const code = await authorise(urlConfig.config, { userId, language: getLanguage(store.getState()) });
    attempt.sinceProof = startStopwatch();
    const tokens = await redeem(urlConfig.config, code, attempt);
    const owner = userIdIn(tokens.accessToken);
    // The stored sign-in must not become accessible to another member's face or fingerprint.
    if ((await readCredentials()) !== owner) await removeCredentials();
    const isOver = attempt.signal.aborted || left.some(leaver => isSameUserId(leaver, owner));
    if (!isOver && !isLate(attempt)) return tokens;
    storeAccessTokenForAPI(tokens);
    forgetTokens(store);
    throw new SignInError(isOver ? 'closed' : 'late');
  } finally {
    stopListening();
  }
}

/** Signs in on the provider's page, unless the member has left the app's sign-in page in the meantime. */
export async function enterWithPassword(store: AppStore, attempt: Attempt, userId?: string) {
  const tokens = await askForTokens(store, attempt, userId);
  await storeAccessAndRefreshToken(tokens, store.dispatch, store.getState());
  const isIn = await enter(store, login.actions.requestUserInterstitial(), attempt);
  if (!isIn) throw new SignInError('refused');
}

/**
 * Signs in with the token stored on the device, after the member's face or fingerprint has been recognised. Resolves to
 * whether that worked.
 */
export const enterWithBiometrics = (store: AppStore, attempt: Attempt) =>
  enter(store, login.actions.checkRefreshToken('biometricsLogin'), attempt);

/** Whether the member has ticked options for which they haven't accepted the terms yet. */
export async function lacksDeviceTerms(store: AppStore) {
  const { touchEnabled, saveUserIdEnabled } = settings.read(store.getState());
  const userId = userIdIn(login.read(store.getState()).accessToken);
  const [credentials, saved] = await Promise.all([readCredentials(), readUserId()]);
  return (touchEnabled && credentials !== userId) || (saveUserIdEnabled && saved !== userId);
}
