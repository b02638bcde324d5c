import type { PaymentsTexts } from '../../../src/texts/payments';

export const payments: PaymentsTexts = {
  formValidationError: 'Please update the fields below.',
  fieldRequiredMessage: 'Please fill this in.',
  invalidEmail: 'Enter an email address such as name@example.com.',
  invalidContact: 'Enter a phone number with all 10 digits.',
  amountRequired: 'Enter the amount you want to pay.',
  negativeAmount: 'Enter an amount above $0.00.',
  dateRequired: 'Choose the day of the payment.',
  dateTooLate: 'Choose a day no later than {date}.',
  methodRequired: 'Choose a card or a bank account.',
  consentRequired: 'Please tick the box to go on.',

  allowedCharacters: 'Use letters only, as on the card or account.',
  invalidCardNumber: 'Check the number: it has 13 to 16 digits.',
  invalidSecurityCode: 'Enter the 3 or 4 digits of the security code.',
  invalidExpiry: 'Enter month and year as on the card, such as 09/29.',
  expiredMonth: 'This card ran out earlier this year. Use another one.',
  expiredYear: 'This card has run out. Use another one.',
  characterLengthError: 'Enter the account number: 4 to 17 digits.',
  nineCharactersLengthError: 'Enter the routing number: 9 digits.',
  incorrect_number: 'This card number isn’t right. Please check it.',
  incorrect_cvc: 'This security code isn’t right. Please check it.',
  expired_card: 'This card has run out. Use another one.',
  incorrect_routing: 'This routing number isn’t right. Please check it.',
  methodNotChecked: 'We couldn’t check this right now. Nothing was saved. Please try again.',
  bankAccountExists: 'You’ve already saved this bank account.',

  bankAccount: 'Bank account',
  schedulePaymentEndingIn: 'ending in',
  addPaymentMethodEndingIn: 'ending in',
  paymentMethodExpDt: 'Expires',

  recentPaymentAlert:
    '<b>Payment Recently Made:</b> You made a payment on {date} for {amount}. If you make an extra payment now, it’ll be applied to your remaining annual balance.',
  duplicatePaymentAlert:
    '<b>Payment already planned:</b> {amount} will be paid on {nextScheduleDate}. Do you want to pay this as well?',
  duplicatePaymentSameDetailsAlert:
    '<b>Autopay is on:</b> it will pay this bill by itself. A payment for a later day would pay it twice.',

  paymentRefused: 'This payment wasn’t accepted. Nothing was charged.',
  paymentNotMade: 'Your payment didn’t reach us. You can try again: you won’t be charged twice.',
  paymentNotKnown: 'We don’t know yet whether your payment arrived. Please don’t pay again: we’ll find out.',

  emailSentNotification: 'We’ve sent your receipt by email.',
  textSentNotification: 'We’ve sent your receipt by text message.',
};
