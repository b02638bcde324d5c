import type { AccountCategory } from '../../../src/services/member/account';
import type { Asking } from '../../answering';
import { seesIntimate } from '../../members/openPlan';

/** The names of the icons in the plan's content. */
const ICONS: Readonly<Record<string, string>> = {
  personalInformation: 'accountProfile',
  communicationPreference: 'Mailicon',
  dataSharing: 'ThirdParty',
  privacySecurity: 'PrivacyPolicyLinkImage',
  caregivers: 'HeartHands',
  otherInsurance: 'HealthSheild',
  planOverview: 'notePadCheck',
  taxStatements: 'CsvLogo',
  documentsAndForms: 'TextLogo',
  legalSettings: 'NonDiscriminationLinkImage',
};

const category = (key: string, ...children: AccountCategory[]): AccountCategory => ({
  key,
  icon: ICONS[key],
  access: true,
  children,
});

/** The account's menu, in this order. */
export const accountCategories = (asking: Asking): AccountCategory[] => [
  category(
    'personalInformation',
    category('contactInformation'),
    category('preferedLanguage'),
    { ...category('demographicInformation'), access: seesIntimate(asking) },
    category('dependents'),
  ),
  category('communicationPreference'),
  category('dataSharing'),
  category('privacySecurity'),
  category('caregivers'),
  category('otherInsurance'),
  category('planOverview'),
  category('taxStatements'),
  category('documentsAndForms'),
  category('legalSettings'),
];
