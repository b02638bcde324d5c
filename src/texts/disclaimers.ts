/** What members read before a link leaves the app. The lines depend on where the link leads. */
export interface DisclaimerTexts {
  headerTitle: string;
  headerDescriptionOne: string;
  headerDescriptionTwo?: string;
  headerYesButton: string;
  headerNoButton: string;
  bodyTitle?: string;
  bodyDescriptionOne?: string;
  bodySubTitle?: string;
  /** One point per line. */
  bodyDescriptionTwo?: string;
  FooterContent?: string;
}
