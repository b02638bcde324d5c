import type { DashboardTexts } from '../../../src/texts/dashboard';
import { dashboardLinks } from '../links';

export const dashboard: DashboardTexts = {
  ...dashboardLinks,
  hello: 'Hello',
  signOut: 'Sign out',
};
