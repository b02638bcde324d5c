import type { ProviderFacts } from '@/care/selectors';
import { coming } from '@/module/coming';

interface FeedbackParams {
  /** "verifyScreenshot" reports a problem; without it, a provider's data are put right. */
  screen?: 'verifyScreenshot';
  /** The address of the picture, empty where there is none. */
  imageData?: string;
  providerDeatails?: ProviderFacts;
  /** The number that the provider's page shows, where their record has none. */
  telephoneNumber?: string;
}

export const routes = { feedbackTool: coming<FeedbackParams>() };
