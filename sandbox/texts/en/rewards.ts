import type { RewardsTexts } from '../../../src/texts/rewards';
import { discounts } from '../../members/brandOf';
import { healthyRewards } from './healthyRewards';
import { joinRewards, rewardsActivities, rewardsCenter } from './rewardsCenter';
import { rewardsHistory } from './rewardsHistory';
import { carePrograms, rewardsMonths } from './rewardsMonths';
import { redemption } from './rewardsRedemption';

export const rewards: RewardsTexts = {
  ...rewardsCenter,
  ...joinRewards,
  ...rewardsActivities,
  ...healthyRewards,
  ...rewardsHistory,
  ...rewardsMonths,
  ...carePrograms,
  ...redemption,
  onlife: 'Onlife',
  vaska365: discounts,
  nationLink: 'https://example.com/rewards',
  thirdPartyDisclaimerHeader: 'You are leaving the app',
  medAdvContent: 'Rewards and discounts come from a partner of your plan. The next page belongs to them.',
  partnerContent: 'The next page belongs to [partner], a partner of your plan.',
  wexContent: 'There you can see what’s on your gift card, or get a new one if you lost yours.',
  medAdvContentContinue: 'Would you like to continue?',
  medAdvContentYesToBrowser: 'Yes, open the page',
  medAdvContentNo: 'No, go back',
  medAdvDiscriptionContent: 'There you can see what’s on offer and use what you’ve earned.',
  medAdvSubDiscriptionContent: 'Our partner has its own terms and its own privacy rules.',
  totalUniqueclicks: 'Total unique clicks on',
  myRewardsCTA: 'My Rewards',
  redeemRewardsCTA: 'Redeem Rewards',
  myHealthyActivitiesCTA: 'My Healthy Activities',
  rewardsHistoryCTA: 'Rewards History',
  vaska365DiscountProgramsCTA: 'Discount Programs',
};
