import type { Store } from '@reduxjs/toolkit';
import { NavigationService } from '@/navigation/NavigationService';
import { getCurrentSelectedContract, getNavigationRoute } from '@/session/contracts';
import { openPlan } from '@/session/openPlan';

/** After sign-in: opens the member's plan, or lets them choose when there is a choice or nothing to open. */
export async function startSession(store: Store<object>) {
  const root = store.getState();
  const goesOn = ['digital', 'legacy'].includes(getNavigationRoute(root));
  if (goesOn && getCurrentSelectedContract(root)) await openPlan(store);
  else NavigationService.replaceWith('interstitial');
}
