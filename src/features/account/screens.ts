import { olderScreens } from '@/features/profile/screens';
import type { Layouts } from '@/module/FeatureModule';
import { cardDocument } from './menu/cardPages';

/** The pages behind the menu are the same for everybody. */
const pages = {
  myAccountDetailPages: () => import('./host/AccountDetailPages'),
  dataSharingStatus: () => import('./sharing/DataSharingStatus'),
  stopSharing: () => import('./sharing/StopSharing'),
  document: cardDocument,
  ...olderScreens,
  profileMemberInfo: () => import('./older/ProfileMemberInfo'),
  Disclaimer: () => import('@/components/outside/LeavingPage'),
};

/** The screens of the account, by generation. */
export const layouts = {
  navreimagined: { myAccount: () => import('./menu/AccountMenu'), ...pages },
  /** Only links open the `digital` generation. */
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
