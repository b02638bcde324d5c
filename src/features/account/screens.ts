import type { Layouts } from '@/module/FeatureModule';

/** The account, by generation. */
export const layouts = {
  navreimagined: {
    myAccount: () => import('./menu/AccountMenu'),
    myAccountDetailPages: () => import('./host/AccountDetailPages'),
  },
} satisfies Layouts;
