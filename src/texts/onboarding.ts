import type { OnboardingTask } from '../services/member/onboarding';

/** What a new member can do to get started. */
export interface OnboardingTexts extends Record<`${OnboardingTask}_${'title' | 'text' | 'button'}`, string> {
  heading: string;
  lead: string;
  done: string;
  showMore: string;
  showLess: string;
  notRightNow: string;
  dontAskAgain: string;
  /** May hold <b>bold</b> words. */
  ubypUnavailableTitle: string;
}
