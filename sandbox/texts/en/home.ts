import type { HomeTexts } from '../../../src/texts/home';

export const home: HomeTexts = {
  memberId: 'Member ID [id]',
  actingFor: 'Acting on behalf of:',
  switchContract: 'Switch contract',

  messages: 'Messages',
  newMessage: 'New from [sender], [date]',
  newMessageAlone: 'New message',
  noNewMessages: 'Nothing new',
  planNews: 'Plan news',

  premiumDue: 'Your premium is due on [date]',
  premiumPastDue: 'Your premium was due on [date]',
  premiumsDue: 'Premiums of [count] [count:plan|plans], due on [date]',
  premiumsPastDue: 'Premiums of [count] [count:plan|plans], due since [date]',
  amountOn: '[amount] on [date]',
  premiumAutopay: 'We’ll collect your premium. You don’t have to do anything.',
  premiumPlanned: 'Your payment is scheduled. You don’t have to do anything.',
  premiumChecked: 'We’re checking whether your last payment arrived.',
  premiumCheckedNote: 'Please don’t pay again yet.',
  nothingDue: 'Nothing to pay today',
  nothingDueNote: 'You have no unpaid bills.',
  payNow: 'Pay now',
  makePaymentTitle: 'Would you like to pay the premium?',
  makePayment: 'Make a payment',
  learnMore: 'Learn more',
  learnMoreSpouse:
    'The bill is in the name of the person who signed up for the plan. You can pay it too: our assistant takes your payment. Both of you see the bills and what was paid under Payments.',
  learnMoreCaregiver:
    'You can pay as a guest, without signing in. You need the member ID and the date of birth of the person you help.',

  planOf: '[name]’s plan',
  planStarts: 'This plan starts on [date]',
  planStartsNote: 'It pays for care from that day on.',
  planEnded: 'This plan ended on [date]',
  planEndedNote: 'It doesn’t pay for care after that day.',
  findPlan: 'Find a new plan',
  planEndedPage:
    'This page is for members with a plan that pays for care. You can still see your claims, payments and documents in the app.',

  nurseCall: 'A nurse will call you',
  nurseCallFor: 'A nurse will call [name]',
  nurseCallText: '<b>[date], [time]</b>\nWe’ll call [number].',
  addToCalendar: 'Add to calendar',
  editCall: 'Change or cancel',
  careManagement: 'Schedule a nurse call',
  careManagementDesc: 'Our nurses help you make sense of a diagnosis, a treatment or a hospital stay.',
  careManagementLink: 'See how it works',

  idCard: 'ID card',
  linkIDCard: 'ID card',
  linkBenefits: 'Benefits',
  linkClaims: 'Claims',
  linkRewards: 'Rewards',
  linkAccount: 'My account',
  myZerozuz: 'My Zerozuz',
  thirdPartySharing: 'Third-Party Data Sharing',

  forYourHealth: 'For your health',
  seeAll: 'See all',
  seeOne: 'See one by one',
  disclaimerKey: 'Please note:',

  taxStatements: 'Tax statements',
  taxStatementsDesc: 'They show that you had health coverage.',
  taxStatementsLink: 'See my statements',
  otcHeader: 'Over-the-counter benefits',
  otcDesc: 'Your plan pays for health products such as vitamins and bandages.',
  otcLink: 'See how to use it',
  behavioralHealthCta2: 'Remind me later',
  watchVideo: 'Watch the video',
  staticLink: 'See how it works',

  missingPremium: 'We can’t show your premium right now.',
  missingCall: 'We can’t show your call with a nurse right now.',
  missingCards: 'We can’t show your health tips right now.',
};
