import type { Screens } from '@/module/FeatureModule';

/** The pages between the home and what its quick links lead to. */
export const destinationScreens = {
  DashboardList: () => import('./DashboardList'),
  Disclaimer: () => import('./Disclaimer'),
  ThirdPartyDisclaimer: () => import('./PartnerDisclaimer'),
} satisfies Screens;
