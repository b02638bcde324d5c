/** Keeping the plan for another year. */
export interface PrebillTexts {
  offerHeader: string;
  offerTitle: string;
  /** {date} is the last day. */
  renewBy: string;
  renewedTitle: string;
  nothingToDo: string;
  renew: string;
  comparePlans: string;
  /** {phone} */
  callAgent: string;
  noOffer: string;

  /** Above the two plans. The plan's editors change the years in them. */
  currentPlan: string;
  newPlan: string;
  eachMonth: string;
  inNetwork: string;
  outOfNetwork: string;
  noValue: string;
  loading: string;
  noComparison: string;
  alertTitle: string;
  notAvailable: string;

  thankYou: string;
  notRenewed: string;
  sendAgain: string;
}
