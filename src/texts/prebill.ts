import type { With } from './fill';
/** Keeping the plan for another year. */
export interface PrebillTexts {
  offerHeader: string;
  offerTitle: string;
  renewsByItself: string;
  renewedTitle: string;
  nothingToDo: string;
  renew: string;
  /** The same for members who pay the premium themselves. */
  renewFor: With<'amount'>;
  comparePlans: string;
  callAgent: With<'phone'>;
  noOffer: string;

  /** Above the two plans. The plan's editors update the years in them. */
  currentPlan: string;
  newPlan: string;
  eachMonth: string;
  inNetwork: string;
  outOfNetwork: string;
  /** Replaces the prices while it isn't known who pays them. */
  priceMissing: string;
  noValue: string;
  loading: string;
  noComparison: string;
  alertTitle: string;
  notAvailable: string;

  sending: string;
  thankYou: string;
  notRenewed: string;
  sendAgain: string;
}
