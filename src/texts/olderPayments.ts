/** What only the older payment pages say. */
export interface OlderPaymentsTexts {
  payAPremium: string;
  autopayNoteShort: string;
  howPayingWorks: string;
  otherWaysToPay: string;
  callUs: string;
  chooseAPlan: string;
  /** For members whose employer pays the premium. */
  listbillMessage: string;

  /** The dashboard of one plan. */
  quickPay: string;
  payAnotherAmount: string;
  planPayments: string;
  paymentOptionUnavailable: string;
  noPaymentsDue: string;
  nothingToPayTitle: string;

  /** Several payments at once. */
  paymentNumber: string;
  chooseAMethod: string;
  addPayment: string;
  removePayment: string;
  scheduledPaymentsReached: string;
  cancelOrRemovePayment: string;
  confirmToRemovePayment: string;
  confirm: string;

  serviceNotAvailable: string;

  /** Lists that are sorted by a column. */
  sortBy: string;
  newestFirst: string;
  oldestFirst: string;
  highestFirst: string;
  lowestFirst: string;

  /** Paying in a store. */
  payAtAStore: string;
  showBarcode: string;
  barcode: string;
  closeBarcode: string;
  noBarcode: string;
}
