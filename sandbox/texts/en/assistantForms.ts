import type { ChatFormTexts } from '../../../src/texts/assistantForms';

export const chatForms: ChatFormTexts = {
  submit: 'Submit',
  cancel: 'Cancel',
  title_termsAndConditions_accept: 'I accept the terms',
  body_termsAndConditions_text:
    '<p>Calvera Vaska may take your premium from the card or bank account that you enter here, on the day it is due, month after month.</p><p>You can change the card, skip a payment or end this at any time under Payments, or by calling 800-555-0142.</p>',
  label_termsAndConditions: 'Terms for automatic payments',
  acceptTermsFirst: 'Tick the box first if you accept the terms.',
  cardValidationNumberIncomplete:
    'Please check what you entered. Your bank doesn’t know this card or account.',
};
