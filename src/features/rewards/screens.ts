import type { Layouts } from '@/module/FeatureModule';

const thirdPartyDisclaimer = () => import('./notice/PartnerNotice');

const center = {
  rewardsCenter: () => import('./center/RewardsCenter'),
  rewardsActivities: () => import('./activities/RewardsActivities'),
  rewardsRedemption: () => import('./redeem/RewardsRedemption'),
  rewardsHistory: () => import('./history/RewardsHistory'),
  thirdPartyDisclaimer,
  redeemRewardsModel: () => import('./redeem/ChangeAddress'),
  Disclaimer: () => import('@/components/outside/LeavingPage'),
};

/** Rewards, by generation: Medicare members have "digital". */
export const layouts = {
  redesign: center,
  newrewards: center,
  digital: {
    healthyVaskaRewards: () => import('./medicare/HealthyRewards'),
    rewardsList: () => import('./months/RewardsList'),
    carePrograms: () => import('./medicare/CarePrograms'),
    thirdPartyDisclaimer,
  },
} satisfies Layouts;

/** `useModule<RewardsScreens>()` moves between them. */
export type RewardsScreens = typeof center;
