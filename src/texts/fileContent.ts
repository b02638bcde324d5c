/** Built-in English texts for those that are missing from the downloaded texts, by section. */
export const fileContent = {
  rewards: {
    inactiveSubtitlePartTwo: 'Join Rewards',
    inactiveSubtitlePartThree: 'below to enroll!',
    myRedeemedRewards: 'Redeemed Rewards',
    redeemDate: 'Date',
    redeemMethod: 'Method',
    redeemAmount: 'Amount Redeemed',
    dateCompleted: 'Date Completed',
    activityDetail: 'Activity',
    healthyTitle: 'Complete healthy activities and earn rewards!',
    healthydescription: 'Earn $10 for every 1,000 rewards points.',
    healthyGrpdescription: 'Earn $1 for every 100 rewards points.',
    ardevoTitle: 'Ardevo Rewards',
  },
};
