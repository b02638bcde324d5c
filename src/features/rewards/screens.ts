import type { Layouts } from '@/module/FeatureModule';
import { needsCover } from '@/module/needsCover';

const thirdPartyDisclaimer = () => import('./notice/PartnerNotice');

const center = {
  ...needsCover({
    rewardsCenter: () => import('./center/RewardsCenter'),
    rewardsActivities: () => import('./activities/RewardsActivities'),
    rewardsRedemption: () => import('./redeem/RewardsRedemption'),
    redeemRewardsModel: () => import('./redeem/ChangeAddress'),
  }),
  rewardsHistory: () => import('./history/RewardsHistory'),
  thirdPartyDisclaimer,
  Disclaimer: () => import('@/components/outside/LeavingPage'),
};

/** The rewards pages, by generation. Medicare members have "digital". */
export const layouts = {
  redesign: center,
  newrewards: center,
  digital: {
    ...needsCover({ healthyVaskaRewards: () => import('./medicare/HealthyRewards') }),
    rewardsList: () => import('./months/RewardsList'),
    ...needsCover({ carePrograms: () => import('./medicare/CarePrograms') }),
    thirdPartyDisclaimer,
  },
} satisfies Layouts;

/** For `useModule<RewardsScreens>()`, which opens them. */
export type RewardsScreens = typeof center;
