import type { With } from '../fill';

/** What the plan may send without paper, and for what it may write or call. */
export interface ConsentTexts {
  communicationSettings: string;
  preferredChannel: string;
  on: string;
  off: string;
  paperless: string;
  paperlessNote: string;
  confirmFirst: With<'address'>;
  confirmEmail: string;
  onlyLook: string;
  myPlanTitle: string;
  myPlanNote: string;
  emailTo: With<'address'>;
  textTo: string;
  whichNumber: string;
  selectOne: string;
  changeContactData: string;
  salesCalls: string;
  salesCallsNote: string;
  zerozuzCommunicationTitle: string;
  zerozuzCommunicationDesc: string;
  zerozuzToolTip: string;
  zerozuzPreferences: string;
  zerozuzPreferencesDesc: string;
  zerozuzEmail: string;
  zerozuzPhone: string;
  saveAndContinue: string;
  standardConsentTitle: string;
  contactPreferencesDesc: string;
  emailConsentFor: With<'address'>;
  phoneConsentFor: With<'number'>;
  agreement: string;
  agreementMissing: string;
  agreeAndSave: string;
  choicesSaved: string;
  choicesRefused: string;
  choicesUnknown: string;
  stillCalled: With<'number'>;
  noChoicesTitle: string;
  noChoices: string;
}
