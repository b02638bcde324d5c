import type { HealthyRewardsTexts } from './healthyRewards';
import type { JoinRewardsTexts, RewardsActivitiesTexts, RewardsCenterTexts } from './rewardsCenter';
import type { RedemptionTexts } from './rewardsRedemption';

/** Rewards for healthy steps. */
export interface RewardsTexts
  extends RewardsCenterTexts,
    JoinRewardsTexts,
    RewardsActivitiesTexts,
    HealthyRewardsTexts,
    RedemptionTexts {
  /** The partners' names, as they stand in their links. */
  onlife: string;
  vaska365: string;
  nationLink: string;
  thirdPartyDisclaimerHeader: string;
  medAdvContent: string;
  medAdvContentContinue: string;
  medAdvContentYesToBrowser: string;
  medAdvContentNo: string;
  medAdvDiscriptionContent: string;
  medAdvSubDiscriptionContent: string;
  /** How presses on links to rewards are called in the statistics. */
  totalUniqueclicks: string;
  myRewardsCTA: string;
  redeemRewardsCTA: string;
  myHealthyActivitiesCTA: string;
  rewardsHistoryCTA: string;
  vaska365DiscountProgramsCTA: string;
}
