import type { With } from './fill';
/** The people who help with the member's plan. */
export interface CaregiverTexts {
  myAccountHeader: string;
  caregiverSubHeader: string;
  caregiverLandingDescription: string;
  noCaregivers: string;
  /** "[name]" is the person that the text is about, here and below. */
  invitationSent: With<'name'>;
  caregiverRemoved: With<'name'>;
  defaultErrorMessage: string;
  /** The beginning of a notice. */
  ImpNote: string;

  /** The steps for inviting a caregiver. */
  addCaregiver: string;
  changeCaregiver: string;
  personStep: string;
  personTitle: string;
  changeTitle: With<'name'>;
  allMissing: string;
  fieldMissing: string;
  preferredLanguage: string;
  languages: Readonly<Record<'ENGLISH' | 'SPANISH', string>>;
  delete: string;

  accessStep: string;
  accessTitle: With<'name'>;
  accessNote: string;
  accessMissing: With<'name'>;
  caregiverAccessRadioHeader1: string;
  caregiverAccessRadioSubHeader1: string;
  caregiverAccessRadioHeader2: string;
  caregiverAccessRadioSubHeader2: string;
  /** The same for somebody who hasn't accepted yet. */
  willLook: string;
  willAct: string;
  /** What people see with either right. */
  seesPlan: string;
  /** What else applies if they may only view the plan, or if they may act for the member. */
  changesNothing: string;
  changesPlan: string;
  /** Why nobody else can act for the member: "[names]" already do. */
  enoughEditors: With<'names'>;
  howLong: string;
  untilEnded: string;
  untilDay: string;
  lastDay: string;
  accessUntil: With<'date'>;
  accessEnded: With<'date'>;
  lastDayMissing: string;
  toTerms: string;

  termsStep: string;

  invitedTitle: With<'name'>;
  invitedText: With<'name'>;
  changedTitle: string;
  changedText: With<'name'>;
  done: string;
}
