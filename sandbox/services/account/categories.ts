import type { AccountCategory } from '../../../src/services/member/account';
import type { Asking } from '../../answering';

const category = (key: string, ...children: AccountCategory[]): AccountCategory => ({
  key,
  access: true,
  children,
});

/** The account's menu, in the plan's order. */
export const accountCategories = (_call: Asking): AccountCategory[] => [
  category(
    'personalInformation',
    category('contactInformation'),
    category('preferedLanguage'),
    category('demographicInformation'),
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
