import type { With } from '../fill';

type Category =
  | 'personalInformation'
  | 'contactInformation'
  | 'preferedLanguage'
  | 'demographicInformation'
  | 'dependents'
  | 'communicationPreference'
  | 'dataSharing'
  | 'privacySecurity'
  | 'caregivers'
  | 'planOverview'
  | 'otherInsurance'
  | 'taxStatements'
  | 'documentsAndForms'
  | 'legalSettings';

/** The account's menu: for each category, its name, what can be done there, and the title of its page. */
export type AccountMenuTexts = Record<`${Category}${'Label' | 'Desc' | 'MenuLabel'}`, string> & {
  /** What the member still has to do there. */
  personalInformationMenuSubDescription: string;
  communicationPreferenceMenuSubDescription: string;
  notSupported: string;
  memberNumber: With<'number'>;
  linkUnavailable: string;

  /** The tabs next to the menu, and the settings. */
  idCard: string;
  settings: string;
  inThisApp: string;
  appLanguage: string;
  /** In the other language, since people who can read this one don't need it. */
  otherLanguage: string;
  yourNotifications: string;
  yourNotificationsNote: string;
  inPhoneSettings: string;
  allowNotifications: string;
  allowNotificationsNote: string;
  allowLocation: string;
  allowLocationNote: string;
};
