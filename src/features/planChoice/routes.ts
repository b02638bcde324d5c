import { withScreen } from '@/module/withScreen';

/** The choice of plans can be opened before and after signing in. */
const planChoice = withScreen(
  () => import('./PlanChoiceContainer'),
  () => import('./PlanChoice'),
);

export const signedOutRoutes = { interstitialPage: planChoice };
export const routes = { interstitial: planChoice };
