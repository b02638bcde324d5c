/** Terms that a member agrees to. */
export interface TermsTexts {
  termsOfUseHeader: string;
  iAgree: string;
  clicktheCheckbox: string;
  readToTheEnd: string;
  notSaved: string;
  declineTitle: string;
  declineMessage: string;
  leaveApp: string;
  backToTerms: string;
  /** Shown before a link leaves the app, and before a card is added to the phone's wallet. */
  thirdPartyLink: string;
  wallet: string;
  /** Shown before the device stores a user ID or a sign-in. Each "•" starts a paragraph. */
  biometricsDisclaimerIOS: string;
}
