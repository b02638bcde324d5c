import type { Layouts } from '@/module/FeatureModule';

/** The support pages, by generation. */
export const layouts = {
  redesign: { support: () => import('./current/Support') },
  navreimagined: { support: () => import('./reimagined/SupportReimagined') },
  frog: {
    phoneCall: () => import('./older/ContactUs'),
    helpfulLinks: () => import('./older/HelpFulLinks'),
    thirdPartyApps: () => import('./older/ThirdPartyApps'),
  },
} satisfies Layouts;
