import type { Store } from 'redux';
import { getCurrentSelectedContract, getNavigationRoute } from '@/member/plan/contracts';
import { openPlan } from '@/member/plan/openPlan';
import { NavigationService } from '@/navigation/NavigationService';
import { login } from '@/session/login';

/**
 * After the sign-in, opens the member's plan, or the choice of plans if there are several or none can be opened.
 * `makeSure` fails if nobody expects that any more.
 */
export async function startSession(store: Store<object>, makeSure = async () => {}) {
  // The member may cancel at any time.
  const isSignedIn = () => Boolean(login.read(store.getState()).accessToken);
  const isAwaited = async () => {
    if (!isSignedIn()) return false;
    await makeSure();
    return isSignedIn();
  };
  const root = store.getState();
  const goesOn = ['digital', 'legacy'].includes(getNavigationRoute(root));
  if (goesOn && getCurrentSelectedContract(root)) return openPlan(store, { isAwaited });
  if (await isAwaited()) NavigationService.replaceWith('interstitial');
}
