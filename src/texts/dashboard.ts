import type { DashboardLinks } from './dashboardLinks';
import type { DestinationTexts } from './destinations';

/** The home. */
export interface DashboardTexts extends DashboardLinks, DestinationTexts {
  hello: string;
  signOut: string;
}
