import type { Load } from '@/native/page/useCode';

/** The account's pages for the member's own details, by the key of their category. */
export const detailPages: Readonly<Record<string, Load>> = {
  contactInformation: () => import('./contact/ContactInformation'),
  preferedLanguage: () => import('./aboutMe/PreferredContactLanguage'),
  demographicInformation: () => import('./aboutMe/DemographicInformation'),
};

/** Part of the page about another person on the plan. */
export const aboutDependent = () => import('./older/AboutDependent');

const aboutMember = () => import('./older/AboutMember');
const languages = () => import('./older/Languages');

/** Screens that accounts of older plans open, by the names that links use. */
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
