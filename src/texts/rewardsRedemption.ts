import type { With } from './fill';

/** Turning rewards into a gift card. */
export interface RedemptionTexts {
  /** Who keeps the gift cards. */
  wex: string;
  visitWexHealthLink: string;

  redemTitle: string;
  /** For who looks after somebody's plan. */
  redemTitleOf: With<'name'>;
  redeemAvailable: string;
  redeemAvailableReload: string;
  cardGoesTo: string;
  /** Where the member has a card already. */
  cardMailGoesTo: string;
  noMailingAddress: string;
  keepCardTitle: string;
  keepCardText: string;
  redemReloadPar1: string;
  redemParagraph1: string;
  redeemNowButton: With<'amount'>;
  redemReloadCard: With<'amount'>;
  redemBtnBackTo: string;

  /** Instead of a button that redeems. */
  redeemTooLittle: With<'amount' | 'least'>;
  redeemNothing: string;
  redeemJoinFirst: string;

  redeemDone: string;
  redeemFailed: string;
  redeemNotKnown: string;
  /** Amount or address are no longer what the member has read. */
  redeemChanged: string;

  redeemed: string;
  redeemedEarlier: string;
  redemedJust: string;
  redemJustReload: string;
  onTheCard: string;
  /** With a link for those who wait in vain. */
  cardTakesTime: string;
  whatIsLeft: string;
  pointsToRedeem: string;

  checkBalance: string;
  redemLostCard: string;

  changeAddress: string;
  changeAddressTitle: string;
  changeAddressText: string;
}
