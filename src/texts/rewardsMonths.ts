/** Rewards month by month. */
export interface RewardsMonthsTexts {
  rewardsByMonth: string;
  month: string;
  rewardsBalance: string;
  /** For members who have nothing to redeem. */
  totalEarnedNull: string;
  rewardsMTD: string;
  rewardsYTD: string;
  walkingTitle: string;
  rewardsEarning: string;
  rewardsLink: string;
  rewardsLink2: string;
  walkingInfoLink: string;
  emptyMonthTitle: string;
  emptyMonthText: string;
}

/** The plan's programmes for members with a condition. */
export interface CareProgramsTexts {
  headerTitle: string;
  headerBody: string;
  bodyTitle: string;
  bodyContentPt1: string;
  /** Opens the nurse's calendar. */
  bodyContentPt2: string;
  cardTitle: string;
  cardSubTitle: string;
  bullet1: string;
  bullet2: string;
  bullet3: string;
  bullet4: string;
  bullet5: string;
  buttonTitle: string;
  rewardsLinkout: string;
  footerLinkoutText: string;
  programsLinkout: string;
}
