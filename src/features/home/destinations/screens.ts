import type { Screens } from '@/module/FeatureModule';

/** The pages between the home's quick links and their destinations. */
export const destinationScreens = {
  DashboardList: () => import('./DashboardList'),
  Disclaimer: () => import('./Disclaimer'),
  ThirdPartyDisclaimer: () => import('./PartnerDisclaimer'),
} satisfies Screens;
