import type { RedemptionTexts } from '../../../src/texts/rewardsRedemption';
import { giftCardPage } from '../links';

export const redemption: RedemptionTexts = {
  ...giftCardPage,
  wex: 'Wex',

  redemTitle: 'Put your rewards on a gift card',
  redemTitleOf: 'Put [name]’s rewards on a gift card',
  redeemAvailable: 'For your first card',
  redeemAvailableReload: 'Ready for the card you have',
  cardGoesTo: 'By mail to',
  cardMailGoesTo: 'Mail about the card goes to',
  noMailingAddress: 'We don’t know your address yet.',
  keepCardTitle: 'This card comes once. Keep it.',
  keepCardText: 'Later rewards go on it too.',
  redemReloadPar1: 'The money is usually on the card by the next day. No new card comes.',
  redemParagraph1:
    'You can pay with the card in most shops and online. It isn’t cash, and can’t be changed back into points.',
  redeemNowButton: 'Order a card with [amount]',
  redemReloadCard: 'Put [amount] on the card',
  redemBtnBackTo: 'Back to rewards',

  redeemTooLittle: 'You have [amount] to redeem. You need [least] to put it on a gift card.',
  redeemNothing: 'There is nothing to redeem right now. What you earn next can go on a gift card.',
  redeemJoinFirst: 'Join the rewards program first. What you have earned this year counts.',

  redeemDone: 'Your rewards are on their way to the gift card.',
  redeemFailed: 'We couldn’t redeem your rewards. You still have all of them. Please try again.',
  redeemNotKnown:
    'We don’t know yet whether this worked. Check again in a moment: nothing is redeemed twice.',
  redeemChanged:
    'Something has changed since you opened this page. Please check the amount and the address, then press again.',

  redeemed: 'Redeemed',
  redeemedEarlier: 'On its way',
  redemedJust: 'Your card is on its way',
  redemJustReload: 'Your rewards are going on your card',
  onTheCard: 'On the card',
  cardTakesTime: 'It takes about two weeks. Not there? <link="lost">Tell us</link>',
  whatIsLeft: 'What is left',
  pointsToRedeem: 'Points to redeem now',

  checkBalance: 'See what’s on your card',
  redemLostCard: 'Lost your card?',

  changeAddress: 'Change',
  changeAddressTitle: 'Change address',
  changeAddressText: 'This is where we send mail, your gift card too.',
};
