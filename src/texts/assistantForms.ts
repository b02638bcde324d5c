/** What the assistant asks for in forms, and what is wrong with the answers. */
export interface ChatFormTexts {
  submit: string;
  cancel: string;
  /** Accepting terms. */
  title_termsAndConditions_accept: string;
  body_termsAndConditions_text: string;
  label_termsAndConditions: string;
  acceptTermsFirst: string;
  /** The card processor takes no such card or account. */
  cardValidationNumberIncomplete: string;
}
