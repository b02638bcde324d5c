import type { With } from './fill';
import type { OlderPaymentsTexts } from './olderPayments';
import type { PaymentHelpTexts } from './paymentHelp';
import type { PaymentRecordsTexts } from './paymentRecords';

/** What the payment pages say by rule. Words in braces are filled in: {date}, {amount}. */
export interface PaymentsTexts extends PaymentHelpTexts, PaymentRecordsTexts, OlderPaymentsTexts {
  /** Above a form with marked fields. */
  formValidationError: string;
  fieldRequiredMessage: string;
  invalidEmail: string;
  /** A phone number that is not one. */
  invalidContact: string;
  amountRequired: string;
  negativeAmount: string;
  amountUnclear: string;
  dateRequired: string;
  dateTooLate: With<'date'>;
  /** For a card that is not saved. */
  paysTodayOnly: string;
  methodRequired: string;
  consentRequired: string;
  /** Of a card or account that has to be saved. */
  keepingRequired: string;

  allowedCharacters: string;
  nameTooLong: string;
  invalidCardNumber: string;
  invalidSecurityCode: string;
  invalidExpiry: string;
  expiredMonth: string;
  expiredYear: string;
  /** An account number of 4 to 17 digits, and a routing number of nine. */
  characterLengthError: string;
  nineCharactersLengthError: string;
  /** By the card processor's code. */
  incorrect_number: string;
  incorrect_cvc: string;
  expired_card: string;
  incorrect_routing: string;
  /** No answer came from the card processor, or one that says nothing. */
  methodNotChecked: string;
  bankAccountExists: string;
  cardExists: string;

  bankAccount: string;
  schedulePaymentEndingIn: string;
  paymentMethodExpDt: string;
  credit: string;
  debit: string;
  prepaid: string;

  /** Warnings before a payment like another one. */
  recentPaymentAlert: With<'date' | 'amount'>;
  duplicatePaymentAlert: With<'amount' | 'nextScheduleDate'>;
  /** Of several that are planned. */
  duplicatePaymentsAlert: With<'amount' | 'nextScheduleDate'>;
  duplicatePaymentSameDetailsAlert: string;
  moreThanDue: With<'due' | 'amount'>;
  nothingIsDue: With<'amount'>;
  /** What autopay does on its day after a payment of today. */
  autopayTakesRest: With<'amount' | 'date'>;
  autopayTakesNothing: With<'date'>;

  /** {date}: the due day. */
  paysLate: string;
  paymentRefused: string;
  /** A planned payment that was to be taken at once. */
  plannedRefused: string;
  paymentNotMade: string;
  billChanged: string;

  /** The payment center and its views. */
  center: string;
  view: string;
  viewsLabel: string;
  viewsHint: string;
  paymentCenterTab: string;
  schedulePaymentTab: string;
  PaymentHistoryTab: string;
  PaymentSettingsTab: string;
  helpAndFAQsTab: string;
  totalDue: With<'amount'>;
  plannedThisMonth: With<'count'>;
  historyNote: string;
  settingsNote: string;
  helpNote: string;

  /** Where the plan doesn't tell what is owed. */
  amountMissing: string;
  amountMissingNote: string;
  nothingToPay: string;
  nothingToDo: string;
  /** One payment of the member's own is planned, and several. */
  plannedFrom: With<'amount' | 'date'>;
  plannedInAll: With<'amount'>;
  tooMuchPlanned: string;
  amountToPay: With<'amount'>;
  payBy: With<'date'>;
  payNowPastDue: With<'date'>;
  premiumOpen: string;
  premiumWasDueOn: With<'date'>;
  premiumDueOn: With<'date'>;
  premiumPaid: string;
  collectedOn: With<'date'>;
  plannedFor: With<'amount' | 'date'>;
  autopayOnBadge: string;
  autopayOffBadge: string;
  paidByEmployer: string;
  paidByPension: string;
  pensionLink: string;
  payNow: string;
  payInstead: string;
  viewBill: string;
  schedulePayment: string;
  autopaySettings: string;
  stillChecked: string;
  /** For helpers without the right to pay. */
  lookOnly: string;
  payAsGuest: string;

  /** The form, and the review that ends in one button. */
  makePayment: string;
  amountQuestion: string;
  fullAmount: With<'amount'>;
  anotherAmount: string;
  amountLabel: string;
  dateLabel: string;
  methodQuestion: string;
  noMethods: string;
  receiptEmail: string;
  reviewPayment: string;
  reviewTitle: string;
  reviewNote: string;
  /** While the money moves. */
  payingTitle: string;
  payingNote: string;
  youPay: string;
  payFor: string;
  payOn: string;
  payFrom: string;
  receiptTo: string;
  changeSomething: string;
  payToday: With<'amount'>;
  payLater: With<'amount' | 'date'>;
  payAsPlanned: With<'amount'>;

  /** While nobody knows whether a payment arrived. */
  checkingTitle: string;
  dontPayAgain: string;
  dontPayAgainNote: string;
  mayClose: string;
  mayCloseNote: string;
  /** The plan knows of no such payment so far. */
  notFoundTitle: string;
  mayStillArrive: string;
  mayStillArriveNote: string;
  sendAgain: string;
  checkAgain: string;

  /** The confirmation, and past payments. */
  arrivedTitle: string;
  plannedTitle: string;
  /** Of several payments, some were refused. */
  partlyTitle: string;
  partlyPlannedTitle: string;
  /** Two pages have paid the same bill. */
  earlierArrived: With<'amount' | 'other'>;
  confirmationNumber: string;
  backToPayments: string;
  paymentHistory: string;
  noPayments: string;
  refusedTitle: string;

  /** Adding a card or a bank account. */
  addMethod: string;
  methodAdded: With<'method'>;
  methodKind: string;
  card: string;
  numberNote: string;
  nameOnCard: string;
  cardNumber: string;
  expiry: string;
  securityCode: string;
  keepCard: string;
  accountHolder: string;
  routingNumber: string;
  accountNumber: string;
  keepAccount: string;
  add: string;

  /** Paying by itself each month. */
  autopay: string;
  autopayNote: string;
  autopayIsOff: string;
  autopayOverPlanned: With<'amount' | 'date'>;
  autopayOverSeveral: With<'amount'>;
  autopayLeavesOut: With<'amount' | 'date'>;
  autopayConsent: string;
  turnOnAutopay: string;
  changeAutopay: string;
  saveChanges: string;
  turnOffAutopay: string;
  turnOffQuestion: string;
  /** Nothing was changed, or nobody knows yet. */

  /** Payments that are planned, by the member or by autopay. */
  noPlanned: string;
  seePlanned: string;
  changePlanned: string;
  cancelPlanned: string;
  /** The question before that, in pieces: amount, day and card stand between them. */
  cancelSchedulePayment: string;
  cancelPaymentPending: string;
  cancelPaymentPending1: string;
  cancelPaymentPending2: string;
  skipOnce: string;
  skipAutopay: string;
  autoPayAboutToCancel: With<'date'>;

  /** What the plan may charge. */
  savedMethods: string;
  preferredMethod: string;
  makePreferred: string;
  preferNone: string;
  removeMethod: string;
  removePayOption: string;
  removeMethodQuestion: With<'method'>;
  methodInUse: With<'method'>;
  methodSaved: string;
  keepAsPreferred: string;
}
