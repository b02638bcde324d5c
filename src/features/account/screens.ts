import type { Layouts } from '@/module/FeatureModule';
import { cardDocument } from './menu/cardPages';

/** The account, by generation. */
export const layouts = {
  navreimagined: {
    myAccount: () => import('./menu/AccountMenu'),
    myAccountDetailPages: () => import('./host/AccountDetailPages'),
    dataSharingStatus: () => import('./sharing/DataSharingStatus'),
    stopSharing: () => import('./sharing/StopSharing'),
    document: cardDocument,
    Disclaimer: () => import('@/components/outside/LeavingPage'),
  },
} satisfies Layouts;
