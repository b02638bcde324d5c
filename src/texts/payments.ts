import type { With } from './fill';
import type { OlderPaymentsTexts } from './olderPayments';
import type { PaymentHelpTexts } from './paymentHelp';
import type { PaymentRecordsTexts } from './paymentRecords';

/** The texts of the payment pages. Words in braces are placeholders: {date}, {amount}. */
export interface PaymentsTexts extends PaymentHelpTexts, PaymentRecordsTexts, OlderPaymentsTexts {
  /** Above a form with invalid fields. */
  formValidationError: string;
  fieldRequiredMessage: string;
  invalidEmail: string;
  /** For an invalid phone number. */
  invalidContact: string;
  amountRequired: string;
  negativeAmount: string;
  amountTooHigh: With<'amount'>;
  amountUnclear: string;
  dateRequired: string;
  dateTooLate: With<'date'>;
  /** For a card that isn't saved. */
  paysTodayOnly: string;
  methodRequired: string;
  consentRequired: string;
  /** For a card or account that must be saved. */
  keepingRequired: string;

  allowedCharacters: string;
  nameTooLong: string;
  invalidCardNumber: string;
  invalidSecurityCode: string;
  invalidExpiry: string;
  expiredMonth: string;
  expiredYear: string;
  /** An account number has 4 to 17 digits, a routing number has nine. */
  characterLengthError: string;
  nineCharactersLengthError: string;
  /** By the card processor's error code. */
  incorrect_number: string;
  incorrect_cvc: string;
  expired_card: string;
  incorrect_routing: string;
  /** The card processor didn't respond, or its response doesn't give a reason. */
  methodNotChecked: string;
  bankAccountExists: string;
  cardExists: string;

  bankAccount: string;
  schedulePaymentEndingIn: string;
  paymentMethodExpDt: string;
  credit: string;
  debit: string;
  prepaid: string;

  /** Warnings before a payment that resembles another one. */
  recentPaymentAlert: With<'date' | 'amount'>;
  duplicatePaymentAlert: With<'amount' | 'nextScheduleDate'>;
  /** For several scheduled payments. */
  duplicatePaymentsAlert: With<'amount' | 'nextScheduleDate'>;
  /** The list of scheduled payments can't be loaded. */
  plannedNotKnown: string;
  /** A scheduled payment is made with a smaller amount. */
  replacesPlanned: With<'amount'>;
  duplicatePaymentSameDetailsAlert: string;
  moreThanDue: With<'due' | 'amount'>;
  nothingIsDue: With<'amount'>;
  /** What autopay will still charge on its day after a payment made today. */
  autopayTakesRest: With<'amount' | 'date'>;
  autopayTakesNothing: With<'date'>;

  /** The date is the due date. */
  paysLate: With<'date'>;
  paymentRefused: string;
  /** For a scheduled payment that should have been charged at once. */
  plannedRefused: string;
  paymentNotMade: string;
  billChanged: string;
  /** A scheduled payment could not be changed, because it was canceled elsewhere or made. */
  notPlanned: string;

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

  /** If the plan doesn't say what is owed. */
  amountMissing: string;
  amountMissingNote: string;
  nothingToPay: string;
  nothingToDo: string;
  /** Instead, if autopay takes something before there is a bill. */
  collectedNext: With<'amount' | 'date'>;
  /** The member has scheduled one payment, or several. */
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
  /** For a bill that autopay leaves to the member. */
  autopaySkipsBadge: string;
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
  /** Instead, if a part is already scheduled. */
  restAmount: With<'amount'>;
  anotherAmount: string;
  amountLabel: string;
  dateLabel: string;
  methodQuestion: string;
  noMethods: string;
  receiptEmail: string;
  reviewPayment: string;
  reviewTitle: string;
  reviewNote: string;
  /** While the payment is being made. */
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

  /** While it isn't known whether a payment arrived. */
  checkingTitle: string;
  dontPayAgain: string;
  dontPayAgainNote: string;
  mayClose: string;
  mayCloseNote: string;
  /** The plan hasn't found such a payment yet. */
  notFoundTitle: string;
  mayStillArrive: string;
  mayStillArriveNote: string;
  sendAgain: string;
  checkAgain: string;

  /** The confirmation, and past payments. */
  arrivedTitle: string;
  plannedTitle: string;
  /** Some of several payments were refused. */
  partlyTitle: string;
  partlyPlannedTitle: string;
  /** The same bill was paid from two pages. */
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

  /** Automatic monthly payments. */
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
  /** It couldn't be changed, because it has been turned off elsewhere. */
  autopayEnded: string;

  /** Payments scheduled by the member or by autopay. */
  noPlanned: string;
  seePlanned: string;
  changePlanned: string;
  cancelPlanned: string;
  /** The question before a payment is cancelled, in pieces: the amount, date and card are inserted between them. */
  cancelSchedulePayment: string;
  cancelPaymentPending: string;
  cancelPaymentPending1: string;
  cancelPaymentPending2: string;
  skipOnce: string;
  skipAutopay: string;
  autoPayAboutToCancel: With<'date'>;

  /** The cards and accounts that the plan may charge. */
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
