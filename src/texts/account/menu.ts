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
  notSupported: string;
};
