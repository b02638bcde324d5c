export const routes = {
  pendingEmailVerification: () => import('./PendingEmailVerification'),
  myAccount: () => import('./AccountContainer'),
  legalSettings: () => import('./papers/LegalSettingsContainer'),
  legalSettingsDetailPage: () => import('./papers/LegalSettingsDetailContainer'),
};
