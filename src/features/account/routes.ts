import { coming } from '@/module/coming';

interface LegalDocument {
  documentName?: string;
  legalType?: string;
}

export const routes = {
  pendingEmailVerification: () => import('./PendingEmailVerification'),
  myAccount: () => import('./AccountContainer'),
  legalSettings: coming(),
  legalSettingsDetailPage: coming<{ data: LegalDocument }>(),
};
