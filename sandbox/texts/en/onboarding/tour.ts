import type { TourTexts } from '../../../../src/texts/onboarding/tour';

export const tour: TourTexts = {
  tour_welcome: 'Welcome',
  tour_benefits: 'Included Benefits',
  tour_costs: 'Cost of Care',
  tour_providers: 'Providers',
  tour_prescriptions: 'Prescriptions',
  tourPage: 'page [page] of [count]',
  forWhom: 'For [name], in your network',

  personalVideo: 'Your plan in a video',
  videoFailed: 'Your video can’t be played right now. You can read about your plan instead.',
  checkingintoTopics: 'What would you like to know first?',
  topic: 'Topic',
  selectTopic: 'Choose a topic',

  onlineServiceTitle: 'Make the most of your plan',

  quenlarPCP: 'Visit to a Quenlar doctor',
  copayTitle: 'What is a copay?',
  costShareExplaination:
    'A fixed price for a visit or a medicine, such as $20. You pay it each time, and your plan pays the rest.',
  L1PrimaryTitle: 'What counts as primary care?',
  L1PrimaryPopUpDesc:
    'Visits to the doctor you see first: for check-ups, new symptoms and prescriptions. Specialists have a price of their own.',

  payFirst: 'You pay this first: your deductible',
  noDeductible: 'You pay this first: you have no deductible',
  payAtMost: 'The most in a year: your out-of-pocket maximum',
  deductibleTitleText: 'Deductible',
  deductibleHeaderText: 'Your deductible with Medicare',
  outOfPocketMaximum: 'Out-of-pocket maximum',
  benefitServiceSPSub2:
    'For care without a fixed price, you first pay your deductible. After that, you and your plan share the cost. Once you have paid your out-of-pocket maximum, your plan pays all covered care for the rest of the year.',
  benefitServiceSPSub2M:
    'What you pay for care each year before your Medicare plan starts to pay. Some plans have none.',
  outOfPocketMaximumSubHeader:
    'The most you pay for care that Medicare covers in a year. Premiums and most medicines don’t count.',

  whatWouldYouPay: 'What would you pay?',
  careYouNeed: 'The care you need',
  alreadyPaid: 'You have already paid',
  deductiblePaid: 'My [amount] deductible',
  outOfPocketPaid: 'My [amount] out-of-pocket maximum',
  nothingPaid: 'Nothing yet',
  pleaseSelect: 'Please choose',
  calculate: 'Calculate',
  youPayAbout: 'You pay about',
  noEstimate: 'We don’t know yet',
  planPaysRest: 'Your plan pays the rest.',
  costShareBrief: 'What is coinsurance?',
  coinsuranceDescription:
    'Your part of a bill once your deductible is paid. If it is 20%, you pay $20 of a $100 bill and your plan pays $80.',
};
