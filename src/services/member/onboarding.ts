import type { Envelope } from '../response';

/** One task of a new member. */
export interface OnboardingModule {
  key: string;
  name?: string;
  visible: boolean;
  status?: string;
  lastVisitedPage?: string;
  subModules?: { name: string; visible?: boolean }[];
}

/** What the onboarding must know before it opens. */
export type OnboardingInit = Envelope<{
  UbypVisibilityAndDisplayResponse?: { modules: OnboardingModule[] };
  benefitsUsageType?: string;
  hideSundaySkyVideo?: boolean;
}>;
