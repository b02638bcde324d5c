/*
 * Puts the sections of the app's texts together into one type, so a tree that lacks a section or a
 * text doesn't compile where it is checked against it. The imports are types only and leave
 * nothing at run time. The keys matter beyond this interface: the replacement texts for people who
 * help somebody else are derived from them, section by section, and offer only the entries that
 * are strings.
 */
import type { AppNavigationTexts } from './appNavigation';
import type { BenefitsTexts } from './benefits';
import type { CareManagementTexts } from './careManagement';
import type { CareTeamTexts } from './careTeam';
import type { AppealsTexts, AuthorizationsTexts, ClaimsTexts, FilterTexts } from './claims';
import type { DashboardTexts } from './dashboard';
import type { DeductiblesTexts } from './deductibles';
import type { DisclaimerTexts } from './disclaimers';
import type { DentalEducationTexts, PharmacyEducationTexts } from './education';
import type { FinancialSummaryTexts } from './financialSummary';
import type { GeneralTexts } from './general';
import type { HamburgerMenuTexts } from './hamburgerMenu';
import type { IdCardTexts } from './idCard';
import type { InterstitialTexts } from './interstitial';
import type { LoginTexts } from './login';
import type { OnboardingTexts } from './onboarding';
import type { PagesTexts } from './pages';
import type { PaymentsTexts } from './payments';
import type { PendingEmailTexts } from './pendingEmailVerification';
import type { RegistrationTexts } from './registration';
import type { RewardsTexts } from './rewards';
import type { ServiceMessageTexts } from './serviceMsgs';
import type { TabBarTexts } from './tabBar';
import type { TermsTexts } from './tou';

/** Every text of the app by section. The back end sends one such tree for each language. */
export interface LanguageContent {
  appNavigation: AppNavigationTexts;
  tabBar: TabBarTexts;
  hamburgerMenu: HamburgerMenuTexts;
  pages: PagesTexts;
  rewards: RewardsTexts;
  /** Before links to the pharmacy partner, to the rewards programme, and to everybody else. */
  prime: DisclaimerTexts;
  ardevo: DisclaimerTexts;
  generic: DisclaimerTexts;
  general: GeneralTexts;
  login: LoginTexts;
  interstitial: InterstitialTexts;
  tou: TermsTexts;
  registration: RegistrationTexts;
  pendingEmailVerification: PendingEmailTexts;
  dashboard: DashboardTexts;
  payments: PaymentsTexts;
  claims: ClaimsTexts;
  deductibles: DeductiblesTexts;
  financialSummary: FinancialSummaryTexts;
  /**
   * Appeals, authorizations and the filter are described in the same module as the claims.
   */
  appeals: AppealsTexts;
  authorizations: AuthorizationsTexts;
  filter: FilterTexts;
  benefits: BenefitsTexts;
  dentalEducation: DentalEducationTexts;
  pharmacyEducation: PharmacyEducationTexts;
  idCard: IdCardTexts;
  /**
   * The key differs from the name of its type, and it is the key that replacement texts must use.
   */
  unBoxYourPlan: OnboardingTexts;
  careManagement: CareManagementTexts;
  careTeam: CareTeamTexts;
  serviceMsgs: ServiceMessageTexts;
}
