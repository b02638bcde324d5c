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
  const isAwaited = async () => {
    await makeSure();
    // The member may have canceled meanwhile.
    return Boolean(login.read(store.getState()).accessToken);
  };
  const root = store.getState();
  const goesOn = ['digital', 'legacy'].includes(getNavigationRoute(root));
  if (goesOn && getCurrentSelectedContract(root)) return openPlan(store, { isAwaited });
  if (await isAwaited()) NavigationService.replaceWith('interstitial');
}
