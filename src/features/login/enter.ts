import type { Store } from 'redux';
import { getLanguage } from '@/member/useLanguage';
import { onOtherTab } from '@/native/page/otherTabs';
import type { UntilReached } from '@/native/signIn/identityProvider';
import { loadIdentityProvider } from '@/native/signIn/loadIdentityProvider';
import { readCredentials, readUserId, removeCredentials } from '@/native/signIn/loginAuthentication';
import { SignInError } from '@/native/signIn/SignInError';
import { sendEvent } from '@/services/analytics';
import { wasPlanReached } from '@/services/reach';
import { urlConfig } from '@/services/urlConfig';
import { login } from '@/session/login';
import { settings } from '@/session/settings';
import { storeAccessAndRefreshToken } from '@/session/tokenPair';
import { clearTokens, userIdIn } from '@/session/tokens';
import { flowEnded } from '@/slices/actions';
import { ask } from '@/slices/flowMiddleware';

type AppStore = Store<object>;

/** Nobody is signed in, and answers that are still on their way let nobody in. */
export function forgetTokens({ dispatch }: AppStore) {
  clearTokens();
  dispatch(flowEnded(login.actions.requestUserInterstitial.type));
  dispatch(login.actions.storeAccessToken(null));
  dispatch(login.actions.storeRefreshToken(null));
}

export interface Attempt {
  untilReached: UntilReached;
  isOver: () => boolean;
}

/** Asks for the member's plans. Without them nobody is signed in. */
async function enter(
  store: AppStore,
  request: { type: string },
  untilReached: UntilReached,
): Promise<boolean> {
  const outcome = await ask(store, request, { isQuestion: true });
  if (outcome.ended === 'succeeded') {
    sendEvent('login', {});
    return true;
  }
  if (outcome.ended === 'void') throw new SignInError('closed');
  const isLost = outcome.failure === 'lost' || !wasPlanReached();
  const end = isLost ? await untilReached() : 'refused';
  if (!end) return enter(store, request, untilReached);
  forgetTokens(store);
  // Nobody has refused the sign-in that the device keeps: it stays for the next try.
  if (end !== 'refused') throw new SignInError(end);
  return false;
}

/** Signs in on the provider's page, unless the member has left the app's own by then. */
export async function enterWithPassword(store: AppStore, { untilReached, isOver }: Attempt, userId?: string) {
  const { authorise } = await loadIdentityProvider();
  const visitor = { userId, language: getLanguage(store.getState()) };
  // The answer may be on its way for long. Whoever has signed out in another tab meanwhile is gone.
  const left = new Set<string>();
  const stopListening = onOtherTab('signedOut', leaver => left.add(leaver));
  const tokens = await authorise(urlConfig.config, visitor, untilReached).finally(stopListening);
  if (isOver() || left.has(userIdIn(tokens.accessToken))) throw new SignInError('closed');
  // What the device keeps must not open to the face or finger of another member.
  if ((await readCredentials()) !== userIdIn(tokens.accessToken)) await removeCredentials();
  await storeAccessAndRefreshToken(tokens, store.dispatch, store.getState());
  const isIn = await enter(store, login.actions.requestUserInterstitial(), untilReached);
  if (!isIn) throw new SignInError('refused');
}

/** Signs in with the token that the device keeps, once the member has shown face or finger. Tells whether it did. */
export const enterWithBiometrics = (store: AppStore, { untilReached }: Attempt) =>
  enter(store, login.actions.checkRefreshToken('biometricsLogin'), untilReached);

/** What the member has ticked but not agreed to yet. */
export async function lacksDeviceTerms(store: AppStore) {
  const { touchEnabled, saveUserIdEnabled } = settings.read(store.getState());
  const userId = userIdIn(login.read(store.getState()).accessToken);
  const [credentials, saved] = await Promise.all([readCredentials(), readUserId()]);
  return (touchEnabled && credentials !== userId) || (saveUserIdEnabled && saved !== userId);
}
