/*
 * Gathers the Spanish sections into the one object that stands for the language. Each section is
 * written in its own module and passed on unchanged, by reference, under its export name; `care`,
 * `claims` and `disclaimers` supply several sections each.
 */
import type { LanguageContent } from '../../../src/texts/LanguageContent';
import { appNavigation } from './appNavigation';
import { careManagement, careTeam } from './care';
import { appeals, authorizations, claims, filter } from './claims';
import { dashboard } from './dashboard';
import { ardevo, generic, prime } from './disclaimers';
import { deductibles } from './deductibles';
import { general } from './general';
import { financialSummary } from './financialSummary';
import { hamburgerMenu } from './hamburgerMenu';
import { idCard } from './idCard';
import { interstitial } from './interstitial';
import { login } from './login';
import { unBoxYourPlan } from './onboarding';
import { pages } from './pages';
import { registration } from './registration';
import { rewards } from './rewards';
import { serviceMsgs } from './serviceMsgs';
import { tabBar } from './tabBar';
import { tou } from './tou';

/**
 * Shorthand keys tie each export name to a key of `LanguageContent`, so renaming an export means
 * writing `key: value` here. Nothing is spread, so sections cannot overwrite each other.
 */
export const es: LanguageContent = {
  appeals,
  appNavigation,
  ardevo,
  authorizations,
  careManagement,
  careTeam,
  claims,
  dashboard,
  filter,
  general,
  generic,
  deductibles,
  hamburgerMenu,
  idCard,
  financialSummary,
  interstitial,
  login,
  pages,
  registration,
  prime,
  rewards,
  serviceMsgs,
  tabBar,
  tou,
  unBoxYourPlan,
};
