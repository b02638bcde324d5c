import type { HealthyRewardsTexts } from '../../../src/texts/healthyRewards';
import { phones } from '../../../src/texts/phones';
import { shortName } from '../../members/brandOf';
import { healthyPages } from '../links';

export const healthyRewards: HealthyRewardsTexts = {
  ...healthyPages,
  healthyHeader: `Healthy ${shortName} Rewards`,
  healthyLead: 'Take care of your health, and get dollars for it.',
  healthyIntro: `They come on your ${shortName} Dollars card. You pay with it for groceries and health products.`,
  healthyJoin: 'Join now',
  healthyGo: 'See what I have earned',
  healthyNotYours: 'You can look at these rewards. Only the member can join and claim them.',

  healthyClaimTitle: 'How to get your rewards',
  healthyClaimFirst: 'Join the program.',
  healthyClaimLink: 'Join online',
  healthyClaimSteps: [
    'Choose what fits, such as the yearly wellness visit.',
    'Go there. The doctor tells us about it.',
    'We put the dollars on the card. This can take a few weeks.',
    'Pay with the card, in a store or online.',
  ],

  healthyValueTitle: 'One card for all you earn',
  healthyValueText: 'It comes by mail once. New rewards go on the same one.',
  healthyValueMore: 'Spend what you earn this year by December 31.',
  healthyValueButton: 'Start earning',

  healthyProgramTitle: 'What counts',
  healthyProgramText: 'All of it is covered by your plan.',
  healthyProgramLinkText: 'See the whole list',
  healthyVisits: [
    { title: 'Yearly wellness visit', subTitle: 'Talk about how you are and what you need' },
    { title: 'Flu shot', subTitle: 'At your doctor’s or at a pharmacy' },
    { title: 'Health questions', subTitle: 'Ten minutes, by phone or online' },
  ],
  healthyTests: [
    { title: 'Eye exam', subTitle: 'Every year if you have diabetes' },
    { title: 'Bone density test', subTitle: 'Finds weak bones before they break' },
    { title: 'Colon cancer screening', subTitle: 'There is a test that you can do at home' },
  ],
  healthyClosing: 'Ask your doctor which of these are right for you.',

  healthyContactTitle: 'Questions?',
  healthyContactText: `Call ${phones.medicare.number}, ${phones.medicare.hours.en}`,
  healthyTerms: 'Rewards can’t be turned into cash. They never change what your plan covers.',
  healthyTermsLinkText: 'Terms of the program',
  healthyRightsLinkText: 'Your rights',
};
