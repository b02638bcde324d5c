import type { Store } from 'redux';
import { getCurrentSelectedContract, getNavigationRoute } from '@/member/plan/contracts';
import { openPlan } from '@/member/plan/openPlan';
import { NavigationService } from '@/navigation/NavigationService';

/** After the sign-in, opens the member's plan, or the choice of plans if there are several or none can be opened. */
export async function startSession(store: Store<object>) {
  const root = store.getState();
  const goesOn = ['digital', 'legacy'].includes(getNavigationRoute(root));
  if (goesOn && getCurrentSelectedContract(root)) return openPlan(store);
  NavigationService.replaceWith('interstitial');
}
