import type { CareProgramsTexts, RewardsMonthsTexts } from '../../../src/texts/rewardsMonths';
import { careProgramPages, walkingPage } from '../links';

export const rewardsMonths: RewardsMonthsTexts = {
  ...walkingPage,
  rewardsByMonth: 'Your rewards by month',
  month: 'Month',
  rewardsBalance: 'To redeem',
  totalEarnedNull: 'Nothing yet',
  rewardsMTD: 'Points this month',
  rewardsYTD: 'Points in the year',
  walkingTitle: 'Walk with Ardevo',
  rewardsEarning: 'Your steps earn points too. Ardevo counts them on your phone.',
  rewardsLink: 'Open Ardevo',
  rewardsLink2: 'How it works',
  emptyMonthTitle: 'Nothing earned by then',
  emptyMonthText: 'Points can take a few weeks to arrive.',
};

export const carePrograms: CareProgramsTexts = {
  ...careProgramPages,
  headerTitle: 'Help for living with a condition',
  headerBody: 'The plan has people who know these conditions, and time to talk. It costs nothing.',
  bodyTitle: 'Schedule a nurse call',
  bodyContentPt1: 'A nurse can call you when it suits you.',
  bodyContentPt2: 'Choose a time',
  cardTitle: 'Care programs',
  cardSubTitle: 'There’s one for everybody who lives with:',
  bullet1: 'Diabetes',
  bullet2: 'Asthma or COPD',
  bullet3: 'A heart condition',
  bullet4: 'Pain that doesn’t go away',
  bullet5: 'Kidney disease',
  buttonTitle: 'See the programs',
  footerLinkoutText: 'More about staying well',
};
