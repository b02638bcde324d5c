/** The people who help with the member's plan. */
export interface CaregiverTexts {
  myAccountHeader: string;
  caregiverSubHeader: string;
  caregiverLandingDescription: string;
  noCaregivers: string;
  /** "[name]" stands for whom it is about, here and below. */
  invitationSent: string;
  caregiverRemoved: string;
  defaultErrorMessage: string;
  /** Begins a notice. */
  ImpNote: string;

  /** The way to a new caregiver, in steps. */
  addCaregiver: string;
  changeCaregiver: string;
  personStep: string;
  personTitle: string;
  changeTitle: string;
  allMissing: string;
  fieldMissing: string;
  preferredLanguage: string;
  languages: Readonly<Record<'ENGLISH' | 'SPANISH', string>>;
  delete: string;

  accessStep: string;
  accessTitle: string;
  accessNote: string;
  accessMissing: string;
  caregiverAccessRadioHeader1: string;
  caregiverAccessRadioSubHeader1: string;
  caregiverAccessRadioHeader2: string;
  caregiverAccessRadioSubHeader2: string;
  /** What somebody can do who may only look, or who may act. */
  seesPlan: string;
  changesNothing: string;
  changesPlan: string;
  /** Why nobody else may act for the member: "[names]" do. */
  enoughEditors: string;
  howLong: string;
  untilEnded: string;
  untilDay: string;
  lastDay: string;
  lastDayMissing: string;
  toTerms: string;

  termsStep: string;

  invitedTitle: string;
  invitedText: string;
  changedTitle: string;
  changedText: string;
  done: string;
}
