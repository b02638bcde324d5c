import { withScreen } from '@/module/withScreen';

/** The choice of plans stands on both sides of the sign-in. */
const planChoice = withScreen(
  () => import('./PlanChoiceContainer'),
  () => import('./PlanChoice'),
);

export const signedOutRoutes = { interstitialPage: planChoice };
export const routes = { interstitial: planChoice };
