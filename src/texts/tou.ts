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
  /** Shown before a link leaves the app, and before a card goes into the phone's wallet. */
  thirdPartyLink: string;
  wallet: string;
  /** Before the device keeps a user ID or a sign-in. Each "•" starts a paragraph. */
  biometricsDisclaimerIOS: string;
}
