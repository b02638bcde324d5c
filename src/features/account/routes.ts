import { coming } from '@/module/coming';
import type { LinkedLayout } from '@/module/FeatureHost';

interface AccountParams extends LinkedLayout {
  /** What "myAccountDetailPages" shows, by the key of its category. Rights come with the member's configuration. */
  data?: { key: string; access?: boolean };
  title?: string;
  /** The category above it, which names the page where it has no title. */
  parentLabel?: string;
  /** Somebody acts for the member: their page is about the data they share. */
  perRepKey?: 'personalRep';
  comingFromMessageCenter?: boolean;
  /** The contact that the older "emailAndMobileVerification" asks to confirm. */
  selectedChildData?: { type: string; value?: string; verified?: boolean };
}

interface LegalDocument {
  documentName?: string;
  legalType?: string;
}

export const routes = {
  pendingEmailVerification: () => import('./PendingEmailVerification'),
  myAccount: coming<AccountParams>(),
  legalSettingsDetailPage: coming<{ data: LegalDocument }>(),
};
