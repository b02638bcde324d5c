import { coming } from '@/module/coming';

interface VideoParams {
  /** Which film: "claims", "onboardingVideo". An unknown one has a page of words in its place. */
  screen: string;
  /** Where the member pressed, as it is counted. */
  cta_location: string;
  showWebView: true;
}

export const routes = { dedicatedVideoPage: coming<VideoParams>() };
