/** What the assistant asks for in forms, and what is wrong with the answers. */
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
  /** The card processor doesn't take the card or the account, or did not answer. */
  cardValidationNumberIncomplete: string;
}
