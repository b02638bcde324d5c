/** The choice of plans stands on both sides of the sign-in. */
const planChoice = () => import('./PlanChoiceContainer');

export const signedOutRoutes = { interstitialPage: planChoice };
export const routes = { interstitial: planChoice };
