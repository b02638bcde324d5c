import type { With } from './fill';
/** What only the older payment pages say. */
export interface OlderPaymentsTexts {
  payAPremium: string;
  /** In its place while there is nothing to pay. */
  seePremium: string;
  autopayNoteShort: string;
  /** While next year's plan is offered. */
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

  /** The plans to choose from, with what is due for each. */
  billedTogether: string;
  pastDue: With<'amount'>;
  amountDue: With<'amount'>;
  /** For premiums that are taken from a pension. */
  automaticDeduction: string;
  contact: string;

  /** Several months at once. */
  payInAdvance: string;
  payInAdvanceNote: string;
  payInAdvanceTitle: string;
  eachMonth: With<'amount'>;
  howManyMonths: string;
  chooseMonths: string;
  /** With months of another year: each has its own price. */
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
