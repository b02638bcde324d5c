import type { CareManagementTexts } from './careManagement';
import type { CareTeamTexts } from './careTeam';
import type { DashboardTexts } from './dashboard';
import type { GeneralTexts } from './general';
import type { InterstitialTexts } from './interstitial';
import type { LoginTexts } from './login';
import type { RegistrationTexts } from './registration';
import type { ServiceMessageTexts } from './serviceMsgs';
import type { TermsTexts } from './tou';

/** Every text of the app by section. The back end sends one such tree for each language. */
export interface LanguageContent {
  general: GeneralTexts;
  login: LoginTexts;
  interstitial: InterstitialTexts;
  tou: TermsTexts;
  registration: RegistrationTexts;
  dashboard: DashboardTexts;
  careManagement: CareManagementTexts;
  careTeam: CareTeamTexts;
  serviceMsgs: ServiceMessageTexts;
}
