import type { Store } from 'redux';
import { readCredentials, readUserId, removeCredentials } from '@/native/signIn/loginAuthentication';
import { redeem, type SignInCode, type UntilReached } from '@/native/signIn/redeem';
import { SignInError } from '@/native/signIn/SignInError';
import { sendEvent } from '@/services/analytics';
import { wasPlanReached } from '@/services/reach';
import { urlConfig } from '@/services/urlConfig';
import { login } from '@/session/login';
import { settings } from '@/session/settings';
import { storeAccessAndRefreshToken } from '@/session/tokenPair';
import { clearTokens, getTokenOwner, userIdIn } from '@/session/tokens';
import { flowEnded } from '@/slices/actions';
import { ask } from '@/slices/flowMiddleware';

type AppStore = Store<object>;

/**
 * Signs out, and makes sure that pending answers can't sign anybody in. The link that opened the app waits for the next
 * attempt.
 */
export function forgetTokens({ dispatch, getState }: AppStore) {
  const { deepLinkPage, isDeepLinkPending } = login.read(getState());
  dispatch(flowEnded(login.actions.requestUserInterstitial.type));
  if (getTokenOwner()) dispatch(login.actions.logoutRequest());
  else clearTokens();
  if (isDeepLinkPending) dispatch(login.actions.loginDeepLinkPage(deepLinkPage));
}

export interface Attempt {
  untilReached: UntilReached;
  /** Aborted when the attempt is over. */
  signal: AbortSignal;
}

/** Loads the member's plans. If that fails, nobody is signed in. */
async function enter(store: AppStore, request: { type: string }, attempt: Attempt): Promise<boolean> {
  const outcome = await ask(store, request, { isQuestion: true });
  if (outcome.ended === 'succeeded') {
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

/** Signs in with what the provider's page has answered. */
export async function enterWithCode(store: AppStore, attempt: Attempt, code: SignInCode) {
  const tokens = await redeem(urlConfig.config, code, attempt);
  // The stored sign-in must not become accessible to another member's face or fingerprint.
  if ((await readCredentials()) !== userIdIn(tokens.accessToken)) await removeCredentials();
  if (attempt.signal.aborted) throw new SignInError('closed');
  await storeAccessAndRefreshToken(tokens, store.dispatch, store.getState());
  const isIn = await enter(store, login.actions.requestUserInterstitial(), attempt);
  if (!isIn) throw new SignInError('refused');
  return true;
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
