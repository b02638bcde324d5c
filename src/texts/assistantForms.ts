/** The assistant's forms and their error messages. */
export interface ChatFormTexts {
  submit: string;
  cancel: string;
  amountLabel: string;
  amountError: string;
  payWith: string;
  accountType: string;
  checking: string;
  savings: string;
  /** Paying for somebody else. */
  memberNumberLabel: string;
  memberNumberError: string;
  memberNotFound: string;
  memberNotChecked: string;
  /** Accepting terms. */
  title_termsAndConditions_accept: string;
  body_termsAndConditions_text: string;
  label_termsAndConditions: string;
  readTerms: string;
  acceptTermsFirst: string;
  /** The card processor refused the card or account, or didn't respond. */
  cardValidationNumberIncomplete: string;
}
