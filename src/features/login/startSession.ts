import type { Store } from 'redux';
import { getCurrentSelectedContract, getNavigationRoute } from '@/member/plan/contracts';
import { openPlan } from '@/member/plan/openPlan';
import { isSeen } from '@/native/page/isSeen';
import { SignInError } from '@/native/signIn/SignInError';
import { NavigationService } from '@/navigation/NavigationService';
import { login } from '@/session/login';
import { forgetTokens } from './enter';

/** After the sign-in, opens the member's plan, or the choice of plans if there are several or none can be opened. */
export async function startSession(store: Store<object>) {
  /** On a slow line, members may give up and leave before their plan opens. */
  const isAwaited = async () => {
    if (!(await isSeen())) {
      forgetTokens(store);
      throw new SignInError('late');
    }
    return Boolean(login.read(store.getState()).accessToken);
  };
  const root = store.getState();
  const goesOn = ['digital', 'legacy'].includes(getNavigationRoute(root));
  if (goesOn && getCurrentSelectedContract(root)) return openPlan(store, { isAwaited });
  if (await isAwaited()) NavigationService.replaceWith('interstitial');
}
