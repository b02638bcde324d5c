import type { PrebillTexts } from '../../../src/texts/prebill';
import { newYear } from '../../members/days';

const [thisYear, nextYear] = [newYear(), newYear(1)].map(day => day.slice(0, 4));

export const prebill: PrebillTexts = {
  offerHeader: 'Your plan next year',
  offerTitle: `Keep your plan in ${nextYear}`,
  renewsByItself: 'Your plan renews by itself. You can confirm it here.',
  renewedTitle: `You’re keeping your plan in ${nextYear}`,
  nothingToDo: 'You don’t have to do anything.',
  renew: 'Keep my plan',
  renewFor: 'Keep it for [amount] a month',
  comparePlans: 'Compare the two plans',
  callAgent: 'Questions? Call [phone]',
  noOffer: 'There is nothing to renew right now.',

  currentPlan: `Your current ${thisYear} Plan`,
  newPlan: `Your New ${nextYear} Plan`,
  eachMonth: '/mo.',
  inNetwork: 'In-Network Comparison',
  outOfNetwork: 'Out-of-Network comparison is unavailable at this time.',
  priceMissing: 'We can’t show what you’d pay right now.',
  noValue: 'N/A',
  loading: 'Loading Please Wait ',
  noComparison: 'NO DATA AVAILABLE',
  alertTitle: 'Prebill',
  notAvailable: "Oops! Looks like this service is not available right now or it's not part of your plan.",

  sending: 'Telling your plan that you want to keep it',
  thankYou: 'Thank you for staying with us',
  notRenewed:
    'Your plan hasn’t confirmed that you want to keep it. Please send it again: it counts only once.',
  sendAgain: 'Send again',
};
