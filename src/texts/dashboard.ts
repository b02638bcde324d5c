/*
 * Merges four groups of texts with `hello` into one flat type, so keys they share need compatible
 * types.
 */
import type { DashboardLinks } from './dashboardLinks';
import type { DestinationTexts } from './destinations';
import type { HomeTexts } from './home';
import type { OlderHomeTexts } from './olderHomes';

/** The home screen. */
export interface DashboardTexts extends DashboardLinks, DestinationTexts, HomeTexts, OlderHomeTexts {
  hello: string;
}
