import type { With } from './fill';
/** Keeping the plan for another year. */
export interface PrebillTexts {
  offerHeader: string;
  offerTitle: string;
  renewsByItself: string;
  renewedTitle: string;
  nothingToDo: string;
  renew: string;
  /** The same, for whoever pays the premium. */
  renewFor: With<'amount'>;
  comparePlans: string;
  /** {phone} */
  callAgent: With<'phone'>;
  noOffer: string;

  /** Above the two plans. The plan's editors change the years in them. */
  currentPlan: string;
  newPlan: string;
  eachMonth: string;
  inNetwork: string;
  outOfNetwork: string;
  /** In place of prices, while nobody knows who pays them. */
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
