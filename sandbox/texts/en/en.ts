import { builtInTexts } from '../../../src/texts/builtIn';
import type { LanguageContent } from '../../../src/texts/LanguageContent';
import { appNavigation } from './appNavigation';
import { careManagement, careTeam } from './care';
import { dashboard } from './dashboard';
import { hamburgerMenu } from './hamburgerMenu';
import { serviceMsgs } from './serviceMsgs';
import { tabBar } from './tabBar';

/** The English texts. Those that a member may need without a connection come with the app. */
export const en: LanguageContent = {
  ...builtInTexts,
  appNavigation,
  careManagement,
  careTeam,
  dashboard,
  hamburgerMenu,
  serviceMsgs,
  tabBar,
};
