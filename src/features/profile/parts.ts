import type { Load } from '@/module/Loaded';

/** The pages of the account on which members keep their own details, by the key of their category. */
export const detailPages: Readonly<Record<string, Load>> = {
  contactInformation: () => import('./contact/ContactInformation'),
  preferedLanguage: () => import('./aboutMe/PreferredContactLanguage'),
  demographicInformation: () => import('./aboutMe/DemographicInformation'),
};

/** The page that confirms one address or number, as a screen of another feature. */
export const verification = () => import('./verification/EmailAndMobileVerification');
