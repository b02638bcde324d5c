import { coming } from '@/module/coming';

interface VerificationParams {
  /** The contact to confirm. Nothing until the account has loaded, or where the member has none of the kind. */
  data?: { type: string; value?: string; verified?: boolean };
}

export const routes = { emailAndMobileVerification: coming<VerificationParams>() };
