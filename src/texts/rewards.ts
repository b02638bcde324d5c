import type { With } from './fill';
import type { HealthyRewardsTexts } from './healthyRewards';
import type { JoinRewardsTexts, RewardsActivitiesTexts, RewardsCenterTexts } from './rewardsCenter';
import type { RewardsHistoryTexts } from './rewardsHistory';
import type { CareProgramsTexts, RewardsMonthsTexts } from './rewardsMonths';
import type { RedemptionTexts } from './rewardsRedemption';

/** Rewards for healthy activities. */
export interface RewardsTexts
  extends RewardsCenterTexts,
    JoinRewardsTexts,
    RewardsActivitiesTexts,
    HealthyRewardsTexts,
    RewardsHistoryTexts,
    RewardsMonthsTexts,
    CareProgramsTexts,
    RedemptionTexts {
  /** The partners' names, as they appear in their links. */
  onlife: string;
  vaska365: string;
  nationLink: string;
  thirdPartyDisclaimerHeader: string;
  medAdvContent: string;
  /** The same if the partner is known. */
  partnerContent: With<'partner'>;
  wexContent: string;
  medAdvContentContinue: string;
  medAdvContentYesToBrowser: string;
  medAdvContentNo: string;
  medAdvDiscriptionContent: string;
  medAdvSubDiscriptionContent: string;
  /** The statistics' name for presses on links to rewards. */
  totalUniqueclicks: string;
  myRewardsCTA: string;
  redeemRewardsCTA: string;
  myHealthyActivitiesCTA: string;
  rewardsHistoryCTA: string;
  vaska365DiscountProgramsCTA: string;
}
