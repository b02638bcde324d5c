/*
 * Maps the account's route names to functions that import their pages on demand; `myAccount`
 * combines two such imports.
 */
import { withScreen } from '@/module/withScreen';

export const routes = {
  pendingEmailVerification: () => import('./PendingEmailVerification'),
  myAccount: withScreen(
    () => import('./AccountContainer'),
    () => import('./menu/AccountMenu'),
  ),
  legalSettings: () => import('./papers/LegalSettingsContainer'),
  legalSettingsDetailPage: () => import('./papers/LegalSettingsDetailContainer'),
};
