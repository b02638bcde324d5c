import type { Layouts } from '@/module/FeatureModule';

/** Support, by generation. */
export const layouts = {
  redesign: { support: () => import('./current/Support') },
  frog: {
    phoneCall: () => import('./older/ContactUs'),
    thirdPartyApps: () => import('./older/ThirdPartyApps'),
  },
} satisfies Layouts;
