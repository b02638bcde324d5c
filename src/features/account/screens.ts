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
  profileMemberInfo: () => import('./older/ProfileMemberInfo'),
  Disclaimer: () => import('@/components/outside/LeavingPage'),
};

/** The account, by generation. */
export const layouts = {
  navreimagined: { myAccount: () => import('./menu/AccountMenu'), ...pages },
  /** Only links lead to the generation between. */
  digital: {
    myAccount: () => import('./digital/DigitalMenu'),
    myAccountSubCategories: () => import('./host/AccountDetailPages'),
    tabView: () => import('./digital/TabView'),
    ...pages,
  },
  frog: {
    myAccount: () => import('./older/OlderAccount'),
    MyAccountDependent: () => import('./older/MyAccountDependent'),
    ...pages,
  },
} satisfies Layouts;
