import type { OlderPaymentsTexts } from '../../../src/texts/olderPayments';

export const olderPayments: OlderPaymentsTexts = {
  payAPremium: 'Pay your premium',
  seePremium: 'See your premium',
  autopayNoteShort: 'Let us collect it each month',
  keepYourPlan: 'Your plan next year',
  keepYourPlanNote: 'What it will cost, and how to keep it',
  otherWaysToPay: 'Other ways to pay',
  callUs: 'Call us',
  chooseAPlan: 'Which plan is it about?',
  listbillMessage:
    'Note: If your employer pays your premiums, you will not be able to make a payment. Please contact your group for questions regarding payments. For all other contracts, you will be able to make a payment by selecting that contract.',

  chooseHowToPay: 'Choose how to pay',
  payAnotherAmount: 'Pay another amount',
  planPayments: 'Schedule payments',
  paymentOptionUnavailable:
    'Autopay is on and pays this premium. To pay it yourself, skip or turn off autopay first.',
  noPaymentsDue: 'You have nothing to pay for this plan.',
  nothingToPayTitle: 'Nothing to pay',

  paymentNumber: 'Payment {number}',
  chooseAMethod: 'Choose a card or account',
  addPayment: 'Add another payment',
  removePayment: 'Remove',
  scheduledPaymentsReached: 'You can make up to 5 payments at once.',
  cancelOrRemovePayment: 'Remove this payment?',
  confirmToRemovePayment: 'The amount, day and card that you chose for it will be gone.',
  confirm: 'Confirm',

  serviceNotAvailable: 'We can’t show your autopay right now.',

  sortBy: 'Sort by',
  newestFirst: 'Newest first',
  oldestFirst: 'Oldest first',
  highestFirst: 'Highest amount first',
  lowestFirst: 'Lowest amount first',

  payAtAStore: 'Pay at a store',
  showBarcode: 'Show my barcode',
  barcode: 'Barcode for your premium',
  closeBarcode: 'close',
  noBarcode: 'There is no barcode for you right now.',

  billedTogether: 'The latest bills, whoever pays them',
  pastDue: 'Past due: {amount}',
  amountDue: 'Amount due: {amount}',
  automaticDeduction: 'This premium is taken from your pension, so there is nothing to pay here.',
  contact: 'How it works',

  payInAdvance: 'Pay ahead',
  payInAdvanceNote: 'Several months at once',
  payInAdvanceTitle: 'Which plans do you want to pay ahead?',
  eachMonth: '{amount} a month',
  howManyMonths: 'For how long?',
  chooseMonths: 'Choose the months',
  priceMayChange: 'Your price can change on January 1. If it goes up, we’ll bill you for the difference.',
  monthsFor: '{months} {months:month|months}: {amount}',
  monthsAhead: '{months} Month(s) Advance',
  paysForAll: '{method} pays for all the plans you choose.',
  chooseForEach: 'Choose for each plan',
  totalAhead: 'You pay in all',
  paidOnSubmission: 'Will be paid on {date} when you press the button.',
  noPlanOn: 'Switch on the plans that you want to pay ahead.',
  planIncomplete: 'Choose for how long you want to pay, and with what.',
  errorNote: 'Nothing is due',
  noDueMessage:
    'There is nothing to pay for one of these plans right now. Do you want to pay ahead all the same?',

  accountAddedSuccessfully: 'It was saved. You can pay with it now.',
  autopayChanged: 'Autopay now uses the card or account you just added.',
};
