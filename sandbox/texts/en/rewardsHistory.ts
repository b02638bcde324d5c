import type { RewardsHistoryTexts } from '../../../src/texts/rewardsHistory';

export const rewardsHistory: RewardsHistoryTexts = {
  historyTitle: 'Rewards so far',
  healthyTitle: 'What your healthy steps earned',
  healthydescription: 'All that you and your family have earned, and where it went.',
  healthyGrpdescription: 'All that you have earned in your employer’s plan, and where it went.',

  rewardsSummary: 'Summary',
  myCompletedActivities: 'Earned',
  myRedeemedRewards: 'Redeemed',

  totalEarned: 'Points earned this year',
  remainingBalance: 'Left to redeem',
  completedActivityHeader: 'Latest activities',

  myCompletedActivitiesTitle: 'Completed activities',
  completedActivitiesContent: 'Activities that earned something: <b>[count]</b>',
  selectFamilyMember: 'Whose',
  everybody: 'Everybody’s',
  filterTitle: 'Filter and sort',
  memberTitle: 'Person',
  activityTypeTitle: 'Earned in',
  activityPoints: 'Points',
  activityDollars: 'Dollars',

  redeemptionHistoryTitle: 'Redeemed rewards',
  rewardsRedeemedSubHeader: 'What went to your gift card.',
  rewardsRedeemedSubHeaderGrp: 'What went to your gift card. It may count as income.',
  redeemMethod: 'Redeemed for',
  redeemDate: 'Date',
  redeemAmount: 'Amount',
  nothingRedeemed: 'Nothing has been redeemed yet.',

  earnMorePoints: 'There is more to earn',
  earnMorePointsDesc: 'See what else is good for you and brings points.',
  keepEarningButton: 'See activities',
};
