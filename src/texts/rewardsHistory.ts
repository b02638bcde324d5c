/*
 * Declares the labels of the rewards history as one flat interface, from the summary through
 * completed activities to redemptions. It is erased when compiled, and its fields are all
 * required.
 */
import type { With } from './fill';

/** What was earned, and what it was used for. */
export interface RewardsHistoryTexts {
  historyTitle: string;
  healthyTitle: string;
  healthydescription: string;
  healthyGrpdescription: string;

  rewardsSummary: string;
  myCompletedActivities: string;
  myRedeemedRewards: string;

  totalEarned: string;
  remainingBalance: string;
  completedActivityHeader: string;

  myCompletedActivitiesTitle: string;
  /**
   * The only text here that takes a value, so it can't be used like the plain labels around it.
   */
  completedActivitiesContent: With<'count'>;
  selectFamilyMember: string;
  everybody: string;
  filterTitle: string;
  memberTitle: string;
  activityTypeTitle: string;
  activityPoints: string;
  activityDollars: string;

  redeemptionHistoryTitle: string;
  rewardsRedeemedSubHeader: string;
  rewardsRedeemedSubHeaderGrp: string;
  redeemMethod: string;
  redeemDate: string;
  redeemAmount: string;
  nothingRedeemed: string;

  earnMorePoints: string;
  earnMorePointsDesc: string;
  keepEarningButton: string;
}
