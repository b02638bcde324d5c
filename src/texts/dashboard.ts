import type { DashboardLinks } from './dashboardLinks';
import type { DestinationTexts } from './destinations';
import type { HomeTexts } from './home';

/** The home. */
export interface DashboardTexts extends DashboardLinks, DestinationTexts, HomeTexts {
  hello: string;
}
