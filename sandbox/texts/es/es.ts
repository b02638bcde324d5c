import type { LanguageContent } from '../../../src/texts/LanguageContent';
import { appNavigation } from './appNavigation';
import { careManagement, careTeam } from './care';
import { dashboard } from './dashboard';
import { general } from './general';
import { hamburgerMenu } from './hamburgerMenu';
import { interstitial } from './interstitial';
import { login } from './login';
import { registration } from './registration';
import { serviceMsgs } from './serviceMsgs';
import { tabBar } from './tabBar';
import { tou } from './tou';

export const es: LanguageContent = {
  appNavigation,
  careManagement,
  careTeam,
  dashboard,
  general,
  hamburgerMenu,
  interstitial,
  login,
  registration,
  serviceMsgs,
  tabBar,
  tou,
};
