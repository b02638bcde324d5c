import type { Store } from '@reduxjs/toolkit';
import { getCurrentSelectedContract, getNavigationRoute } from '@/member/contracts';
import { openPlan } from '@/member/openPlan';
import { NavigationService } from '@/navigation/NavigationService';
import { settings } from '@/session/settings';
import { ask } from '@/slices/flowMiddleware';

/** After sign-in: opens the member's plan, or lets them choose when there is a choice or nothing to open. */
export async function startSession(store: Store<object>) {
  const root = store.getState();
  const goesOn = ['digital', 'legacy'].includes(getNavigationRoute(root));
  if (goesOn && getCurrentSelectedContract(root)) return openPlan(store);
  // Who read Spanish on this device last time chooses in Spanish, whatever the sign-in spoke.
  const { languagePreference: language, contentSuccess } = settings.read(root);
  if (language === 'es' && contentSuccess?.language !== 'es')
    await ask(store, settings.actions.contentManagementRequest({ language }));
  NavigationService.replaceWith('interstitial');
}
