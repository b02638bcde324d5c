import { builtInTexts } from '../../../src/texts/builtIn';
import type { LanguageContent } from '../../../src/texts/LanguageContent';
import { aboutSomebody } from './aboutSomebody';
import { ageInData } from './ageIn';
import { appNavigation } from './appNavigation';
import { appointmentScheduling } from './appointmentScheduling';
import { assessments } from './assessments';
import { chatBot } from './assistant';
import { benefits } from './benefits';
import { careManagement } from './care';
import { behavioralhealth, pharmacy } from './careGuide';
import { careLaunchContent } from './careLaunch';
import { findcareBanners, rxspecialty } from './careNotices';
import { careTeam } from './careTeam';
import { guidelines, guidelines2026, templatePageContent } from './careWellness';
import { appeals, authorizations, claims, filter } from './claims';
import { dashboard } from './dashboard';
import { deductibles } from './deductibles';
import { amwell, ardevo, generic, lucet, mequilibrium, prime, zerozuz } from './disclaimers';
import { doctorMatch } from './doctorMatch';
import { documentAndForms, healthStatements, taxStatements } from './documents';
import { dentalEducation, pharmacyEducation } from './education';
import { feedback } from './feedback';
import { financialSummary } from './financialSummary';
import { hamburgerMenu } from './hamburgerMenu';
import { idCard } from './idCard';
import { messageCenter } from './messageCenter';
import { myAccount } from './myAccount';
import { myCare, myCareErrors } from './myCare';
import { unBoxYourPlan } from './onboarding/onboarding';
import { payments } from './payments';
import { pendingEmailVerification } from './pendingEmailVerification';
import { pcpFailErrors } from './physicians';
import { prebill } from './prebill';
import { providerPrograms } from './providerPrograms';
import { providerRatingAndReviews } from './providerRating';
import { providerSearch } from './providerSearch';
import { registration, usernameAndPassword } from './registration/registration';
import { rewards } from './rewards';
import { serviceMsgs } from './serviceMsgs';
import { setsOfServicesCompare } from './setsOfServicesCompare';
import { support } from './support';
import { tabBar } from './tabBar';
import { videos } from './videos';
import { virtualHealth } from './virtualHealth';

/** The English texts. Those that members may need without a connection are built into the app. */
export const en: LanguageContent = {
  ...builtInTexts,
  aboutSomebody,
  appeals,
  appNavigation,
  appointmentScheduling,
  doctorMatch,
  assessments,
  feedback,
  ardevo,
  authorizations,
  behavioralhealth,
  benefits,
  careLaunchContent,
  templatePageContent,
  guidelines,
  guidelines2026,
  careManagement,
  careTeam,
  rxspecialty,
  findcareBanners,
  chatBot,
  ageInData,
  support,
  videos,
  claims,
  dashboard,
  dentalEducation,
  deductibles,
  filter,
  financialSummary,
  generic,
  amwell,
  zerozuz,
  virtualHealth,
  hamburgerMenu,
  idCard,
  pharmacy,
  pharmacyEducation,
  prime,
  mequilibrium,
  lucet,
  providerSearch,
  providerPrograms,
  providerRatingAndReviews,
  messageCenter,
  myAccount,
  myCare,
  myCareErrors,
  payments,
  prebill,
  pcpFailErrors,
  pendingEmailVerification,
  rewards,
  serviceMsgs,
  documentAndForms,
  healthStatements,
  taxStatements,
  setsOfServicesCompare,
  tabBar,
  registration,
  usernameAndPassword,
  unBoxYourPlan,
};
