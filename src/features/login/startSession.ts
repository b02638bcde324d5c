import type { Store } from 'redux';
import { getCurrentSelectedContract, getNavigationRoute } from '@/member/plan/contracts';
import { openPlan } from '@/member/plan/openPlan';
import { NavigationService } from '@/navigation/NavigationService';

/** After sign-in: opens the member's plan, or lets them choose when there is a choice or nothing to open. */
export async function startSession(store: Store<object>) {
  const root = store.getState();
  const goesOn = ['digital', 'legacy'].includes(getNavigationRoute(root));
  if (goesOn && getCurrentSelectedContract(root)) return openPlan(store);
  NavigationService.replaceWith('interstitial');
}
