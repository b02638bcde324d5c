import type { DashboardLinks } from './dashboardLinks';

/** The home. */
export interface DashboardTexts extends DashboardLinks {
  hello: string;
  signOut: string;
}
