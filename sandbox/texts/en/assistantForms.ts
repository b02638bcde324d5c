/*
 * Words the assistant's forms: paying, choosing an account type, looking up a member and accepting
 * the terms for automatic payments. Labels sit beside the error messages for the same field.
 */
import type { ChatFormTexts } from '../../../src/texts/assistantForms';
import { phones } from '../../../src/texts/phones';
import { company } from '../../members/brandOf';

/**
 * The other entries are plain strings, but body_termsAndConditions_text holds two HTML paragraphs
 * and needs a display that reads markup. The company name and the member services number are
 * filled in when the module loads.
 */
export const chatForms: ChatFormTexts = {
  submit: 'Submit',
  cancel: 'Cancel',
  amountLabel: 'Amount in dollars',
  amountError: 'Write an amount above $0 like this: 1250.00',
  payWith: 'What do you want to pay with?',
  accountType: 'Kind of account',
  checking: 'Checking',
  savings: 'Savings',
  memberNumberLabel: 'Member ID',
  memberNumberError: 'It’s on the front of the ID card.',
  memberNotFound: 'We can’t find a member with this ID and date of birth. Please check both.',
  memberNotChecked: 'We couldn’t look this up just now. Please try again.',
  title_termsAndConditions_accept: 'I accept the terms',
  body_termsAndConditions_text: `<p>${company} may take your premium from the card or bank account named above, on the day it is due, month after month.</p><p>You can change the card, skip a payment or end this at any time under Payments, or by calling ${phones.memberServices.number}.</p>`,
  label_termsAndConditions: 'Terms for automatic payments',
  readTerms: 'Read the terms',
  acceptTermsFirst: 'Check the box first if you accept the terms.',
  cardValidationNumberIncomplete: 'We couldn’t check this. Please look at what you entered, and try again.',
};
