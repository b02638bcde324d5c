import type { With } from './fill';
/** Texts that only the older payment pages have. */
export interface OlderPaymentsTexts {
  payAPremium: string;
  /** Replaces it while there is nothing to pay. */
  seePremium: string;
  autopayNoteShort: string;
  /** Shown while next year's plan is offered. */
  keepYourPlan: string;
  keepYourPlanNote: string;
  otherWaysToPay: string;
  callUs: string;
  chooseAPlan: string;
  /** For members whose employer pays the premium. */
  listbillMessage: string;

  /** The dashboard of one plan. */
  chooseHowToPay: string;
  payAnotherAmount: string;
  planPayments: string;
  paymentOptionUnavailable: string;
  noPaymentsDue: string;
  nothingToPayTitle: string;

  /** Several payments at once. */
  paymentNumber: With<'number'>;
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

  /** The plans to choose from, with the amount due for each. */
  billedTogether: string;
  pastDue: With<'amount'>;
  amountDue: With<'amount'>;
  /** For premiums that are deducted from a pension. */
  automaticDeduction: string;
  contact: string;

  /** Paying for several months at once. */
  payInAdvance: string;
  payInAdvanceNote: string;
  payInAdvanceTitle: string;
  eachMonth: With<'amount'>;
  howManyMonths: string;
  chooseMonths: string;
  /** For months in another year, which may have a different price. */
  priceMayChange: string;
  monthsFor: With<'months' | 'amount'>;
  monthsAhead: With<'months'>;
  paysForAll: With<'method'>;
  chooseForEach: string;
  totalAhead: string;
  paidOnSubmission: With<'date'>;
  noPlanOn: string;
  planIncomplete: string;
  errorNote: string;
  noDueMessage: string;

  accountAddedSuccessfully: string;
  autopayChanged: string;
}
