/*
 * Types the texts for choosing how the plan may get in touch and for agreeing to it. Texts
 * declared with an address or a number have a gap for it that must be filled before they are
 * shown.
 */
import type { With } from '../fill';

/** What the plan may send electronically, and for which purposes it may write or call. */
export interface ConsentTexts {
  communicationSettings: string;
  /** For members with Medicare. */
  communicationSettingTitleM: string;
  preferredChannel: string;
  notes: string;
  optInDescription: string;
  on: string;
  off: string;
  paperless: string;
  paperlessNote: string;
  confirmFirst: With<'address'>;
  addFirst: string;
  confirmForEmails: With<'address'>;
  noEmail: string;
  noNumber: string;
  confirmEmail: string;
  onlyLook: string;
  myPlanTitle: string;
  myPlanNote: string;
  emailTo: With<'address'>;
  /**
   * Takes no number, unlike the email text above, which names its address.
   */
  textTo: string;
  whichNumber: string;
  selectOne: string;
  changeContactData: string;
  salesCalls: string;
  salesCallsNote: string;
  alsoCalled: With<'number'>;
  zerozuzCommunicationTitle: string;
  zerozuzCommunicationDesc: string;
  zerozuzToolTip: string;
  zerozuzPreferences: string;
  zerozuzPreferencesDesc: string;
  zerozuzEmail: string;
  zerozuzPhone: string;
  saveAndContinue: string;
  standardConsentTitle: string;
  zerozuzConsentTitle: string;
  contactPreferencesDesc: string;
  emailConsentFor: With<'address'>;
  phoneConsentFor: With<'number'>;
  agreement: string;
  agreementMissing: string;
  agreeAndSave: string;
  choicesSaved: string;
  choicesRefused: string;
  /**
   * For a save whose end isn't known, so it can claim neither that the choices were saved nor that
   * they were refused.
   */
  choicesUnknown: string;
  stillCalled: With<'number'>;
  noChoicesTitle: string;
  noChoices: string;
}
