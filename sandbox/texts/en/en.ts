import { builtInTexts } from '../../../src/texts/builtIn';
import type { LanguageContent } from '../../../src/texts/LanguageContent';
import { appNavigation } from './appNavigation';
import { careManagement, careTeam } from './care';
import { appeals, authorizations, claims, filter } from './claims';
import { dashboard } from './dashboard';
import { ardevo, generic, prime } from './disclaimers';
import { deductibles } from './deductibles';
import { hamburgerMenu } from './hamburgerMenu';
import { financialSummary } from './financialSummary';
import { idCard } from './idCard';
import { unBoxYourPlan } from './onboarding';
import { rewards } from './rewards';
import { serviceMsgs } from './serviceMsgs';
import { tabBar } from './tabBar';

/** The English texts. Those that a member may need without a connection come with the app. */
export const en: LanguageContent = {
  ...builtInTexts,
  appeals,
  appNavigation,
  ardevo,
  authorizations,
  careManagement,
  careTeam,
  claims,
  dashboard,
  filter,
  generic,
  hamburgerMenu,
  deductibles,
  idCard,
  prime,
  financialSummary,
  rewards,
  serviceMsgs,
  tabBar,
  unBoxYourPlan,
};
