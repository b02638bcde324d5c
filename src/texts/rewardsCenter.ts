/*
 * Declares the wording of the rewards pages in three independent interfaces: the centre, joining
 * with its tips, and the list of activities. These are types only, so nothing here exists at run
 * time. A plain string needs no values, while With names the values that belong in the text, which
 * ties the wording to the code that shows it. No field is optional: a new key has to be added to
 * each object of that type before it compiles.
 */
import type { With } from './fill';

/** What the member has earned, and how to earn more. */
export interface RewardsCenterTexts {
  rewardsTitle: string;
  inActiveRewardsButtonOneLink: string;
  /** For plans without rewards. */
  noRewardsTitle: string;
  noRewardsText: string;
  /** For a plan that has ended. */
  noneEarnedTitle: string;
  noneEarnedText: string;
  noRewardsButton: string;

  yourPoints: string;
  /** For people who help with somebody else's plan. */
  pointsOf: With<'name'>;
  yourPointsTip: string;
  updatedOn: With<'date'>;
  pointsWorth: With<'amount'>;
  redeemButton: string;
  reloadButton: string;
  /** Below the points, if they can't be redeemed now. */
  redeemLater: With<'least'>;
  redeemUnderWay: With<'amount'>;
  rewardsUnderWay: string;
  redeemNotYours: string;
  seeRedemption: string;
  /**
   * Needs two values, earned and most; the next text needs only most, so it also works where there
   * is no earned figure to give.
   */
  pointsThisYear: With<'earned' | 'most'>;
  pointsToEarn: With<'most'>;

  /**
   * Needs a number of points. When that number isn't known, the plain text below can stand in,
   * because it has no gap to fill.
   */
  earnMore: With<'points'>;
  earnMoreUnknown: string;
  allEarned: string;
  seeAllActivities: string;

  rewardsActivityTitle: string;
  dollarsEarnedText: string;
  appliedtoGiftCard: string;
  onItsWay: string;
  appliedtoPremium: string;
  pointsEarnedText: string;
  redeemedAmountText: string;
  rewardsTransactionError: string;
  viewAllText: string;
  rewardsActivityDetailsTitle: string;
  rewardsDatePoints: string;
  rewardsAmountText: string;
  rewardsPointsEarned: string;

  yourRewardsHeader: string;
  yourRewardsCardOneTitle: string;
  yourRewardsCardOneDesc: string;
  yourRewardsCardOneButtonText: string;
  yourRewardsCardOneButtonLink: string;
  yourRewardsCardTwoTitle: string;
  yourRewardsCardTwoDesc: string;
  yourRewardsCardTwoButtonText: string;
  yourRewardsCardTwoButtonLink: string;
  yourRewardsCardThreeTitle: string;
  yourRewardsCardThreeDesc: string;
  yourRewardsCardThreeButtonText: string;
  yourRewardsCardThreeButtonLink: string;
  /**
   * Card three has two link keys, unlike cards one and two. Both are required, so filling in this
   * one doesn't make the one above optional.
   */
  yourRewardsCardThreeButtonNewLink: string;
  rideHeaderTitle: string;
  rideDescription: string;
  rideButtonText: string;
  rideButtonLink: string;
  groupTouFooterDesc: string;
  iu65TouFooterDesc: string;
  tutorialTermsAndCond: string;
  touButtonLink: string;

  /**
   * Needs the points; the next key is the variant for when there is no number.
   */
  celebration: With<'points'>;
  celebrationWithoutPoints: string;
  celebrationText: string;
  celebrationButton: string;
}

/** Joining, and five tips for getting started. */
export interface JoinRewardsTexts {
  inActiveRewardsTitle: string;
  inActiveRewardsDesc: string;
  inActiveEarnedPoints: string;
  inActiveRewardsButtonOne: string;
  inActiveRewardsButtonTwo: string;
  /** For people who may only view the plan. */
  joinNotYours: string;

  joinTitle: string;
  joinText: string;
  joinTerms: string;
  joinButton: string;
  notNowButton: string;
  rewardsAlertTitle: string;
  acceptTou: string;
  /**
   * Each tip is a title and a text, so another tip takes two more keys.
   */
  tipStartTitle: string;
  tipStartText: string;
  tipPointsTitle: string;
  tipPointsText: string;
  tipActivitiesTitle: string;
  tipActivitiesText: string;
  tipCardTitle: string;
  tipCardText: string;
  tipHistoryTitle: string;
  tipHistoryText: string;
  nextTip: string;
  previousTip: string;
  skipTips: string;
  tipsDone: string;
}

/** Everything that earns points. */
export interface RewardsActivitiesTexts {
  actvityTitle: string;
  sortBy: string;
  /** The order that the plan recommends. */
  select: string;
  /**
   * Four labels for two pairs of opposite orders: newest or oldest, larger or smaller.
   */
  rewardFilterNewestSorting: string;
  rewardFilterOldestSorting: string;
  rewardFilterLargerSorting: string;
  rewardFilterSmallerSorting: string;
  points: With<'points'>;
  /** Read by screen readers instead. */
  pointsSpoken: With<'points'>;
  worth: With<'amount'>;
  untilDay: With<'date'>;
  completedTitle: string;
  completedDone: string;
  earnedBy: With<'points'>;
  nothingToEarnTitle: string;
  nothingToEarnText: string;
  historyButton: string;
}
