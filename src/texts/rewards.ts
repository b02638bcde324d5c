import type { With } from './fill';
import type { HealthyRewardsTexts } from './healthyRewards';
import type { JoinRewardsTexts, RewardsActivitiesTexts, RewardsCenterTexts } from './rewardsCenter';
import type { RewardsHistoryTexts } from './rewardsHistory';
import type { CareProgramsTexts, RewardsMonthsTexts } from './rewardsMonths';
import type { RedemptionTexts } from './rewardsRedemption';

/** Rewards for healthy steps. */
export interface RewardsTexts
  extends RewardsCenterTexts,
    JoinRewardsTexts,
    RewardsActivitiesTexts,
    HealthyRewardsTexts,
    RewardsHistoryTexts,
    RewardsMonthsTexts,
    CareProgramsTexts,
    RedemptionTexts {
  /** The partners' names, as they stand in their links. */
  onlife: string;
  vaska365: string;
  nationLink: string;
  thirdPartyDisclaimerHeader: string;
  medAdvContent: string;
  /** The same, where the partner is known. */
  partnerContent: With<'partner'>;
  wexContent: string;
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
