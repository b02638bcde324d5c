import type { Load } from '@/native/page/useCode';

/** The pages of the account on which members keep their own details, by the key of their category. */
export const detailPages: Readonly<Record<string, Load>> = {
  contactInformation: () => import('./contact/ContactInformation'),
  preferedLanguage: () => import('./aboutMe/PreferredContactLanguage'),
  demographicInformation: () => import('./aboutMe/DemographicInformation'),
};

/** For the page about somebody else on the plan. */
export const aboutDependent = () => import('./older/AboutDependent');

const aboutMember = () => import('./older/AboutMember');
const languages = () => import('./older/Languages');

/** What accounts of older plans open, each by the name that links know. */
export const olderScreens = {
  emailAndMobileVerification: () => import('./verification/EmailAndMobileVerification'),
  editAddress: () => import('./older/EditAddress'),
  ethnicity: aboutMember,
  race: aboutMember,
  disability: aboutMember,
  educationLevel: aboutMember,
  languagePreference: languages,
  spokenLanguage: languages,
  writtenLanguage: languages,
  socialSecurity: () => import('./older/SocialSecurity'),
};
