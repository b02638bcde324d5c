import { olderScreens } from '@/features/profile/screens';
import type { Layouts } from '@/module/FeatureModule';
import { cardDocument } from './menu/cardPages';

/** What is behind the menu is the same for everybody. */
const pages = {
  myAccountDetailPages: () => import('./host/AccountDetailPages'),
  dataSharingStatus: () => import('./sharing/DataSharingStatus'),
  stopSharing: () => import('./sharing/StopSharing'),
  document: cardDocument,
  ...olderScreens,
  Disclaimer: () => import('@/components/outside/LeavingPage'),
};

/** The account, by generation. */
export const layouts = {
  navreimagined: { myAccount: () => import('./menu/AccountMenu'), ...pages },
  /** Links of the generation between find the same menu, under more names. */
  digital: {
    myAccount: () => import('./menu/AccountMenu'),
    myAccountSubCategories: () => import('./host/AccountDetailPages'),
    tabView: () => import('./host/AccountDetailPages'),
    ...pages,
  },
  frog: {
    myAccount: () => import('./older/OlderAccount'),
    MyAccountDependent: () => import('./older/MyAccountDependent'),
    ...pages,
  },
} satisfies Layouts;
