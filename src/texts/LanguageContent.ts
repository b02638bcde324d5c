import type { DashboardTexts } from './dashboard';
import type { GeneralTexts } from './general';
import type { LoginTexts } from './login';

/** Every text of the app by section. The back end sends one such tree for each language. */
export interface LanguageContent {
  general: GeneralTexts;
  login: LoginTexts;
  dashboard: DashboardTexts;
}
