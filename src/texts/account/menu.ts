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

/** The account's menu: each category's name, what can be done there, and the name of its page. */
export type AccountMenuTexts = Record<`${Category}${'Label' | 'Desc' | 'MenuLabel'}`, string> & {
  /** What waits for the member there. */
  personalInformationMenuSubDescription: string;
  communicationPreferenceMenuSubDescription: string;
  notSupported: string;
  memberNumber: With<'number'>;
  linkUnavailable: string;

  /** The tabs beside the menu, and the settings. */
  idCard: string;
  settings: string;
  inThisApp: string;
  appLanguage: string;
  /** In the other language: who reads this one needs no other. */
  otherLanguage: string;
  yourNotifications: string;
  yourNotificationsNote: string;
  inPhoneSettings: string;
  allowNotifications: string;
  allowNotificationsNote: string;
  allowLocation: string;
  allowLocationNote: string;
};
