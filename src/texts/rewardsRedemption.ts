import type { With } from './fill';

/** Turning rewards into a gift card. */
export interface RedemptionTexts {
  /** The company that manages the gift cards. */
  wex: string;
  visitWexHealthLink: string;

  redemTitle: string;
  /** For people who help with somebody else's plan. */
  redemTitleOf: With<'name'>;
  redeemAvailable: string;
  redeemAvailableReload: string;
  cardGoesTo: string;
  /** For members who already have a card. */
  cardMailGoesTo: string;
  noMailingAddress: string;
  keepCardTitle: string;
  keepCardText: string;
  redemReloadPar1: string;
  redemParagraph1: string;
  redeemNowButton: With<'amount'>;
  redemReloadCard: With<'amount'>;
  redemBtnBackTo: string;

  /** Replaces the button for redeeming. */
  redeemTooLittle: With<'amount' | 'least'>;
  redeemNothing: string;
  redeemJoinFirst: string;

  redeemDone: string;
  redeemFailed: string;
  redeemNotKnown: string;
  /** The amount or the address has changed since the member read it. */
  redeemChanged: string;

  redeemed: string;
  redeemedEarlier: string;
  redemedJust: string;
  redemJustReload: string;
  onTheCard: string;
  /** With a link for members whose card hasn't arrived. */
  cardTakesTime: string;
  whatIsLeft: string;
  pointsToRedeem: string;

  checkBalance: string;
  redemLostCard: string;

  changeAddress: string;
  changeAddressTitle: string;
  changeAddressText: string;
}
