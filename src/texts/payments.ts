/** What the payment pages say by rule. Words in braces are filled in: {date}, {amount}. */
export interface PaymentsTexts {
  /** Above a form with marked fields. */
  formValidationError: string;
  fieldRequiredMessage: string;
  invalidEmail: string;
  /** A phone number that is not one. */
  invalidContact: string;
  amountRequired: string;
  negativeAmount: string;
  dateRequired: string;
  dateTooLate: string;
  methodRequired: string;
  consentRequired: string;

  allowedCharacters: string;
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

  bankAccount: string;
  schedulePaymentEndingIn: string;
  addPaymentMethodEndingIn: string;
  paymentMethodExpDt: string;

  /** Warnings before a payment like another one. */
  recentPaymentAlert: string;
  duplicatePaymentAlert: string;
  duplicatePaymentSameDetailsAlert: string;

  paymentRefused: string;
  paymentNotMade: string;
  paymentNotKnown: string;

  emailSentNotification: string;
  textSentNotification: string;
}
