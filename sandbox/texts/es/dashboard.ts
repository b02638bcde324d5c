import type { DashboardTexts } from '../../../src/texts/dashboard';
import { dashboardLinks } from '../links';
import { destinations } from './destinations';

export const dashboard: DashboardTexts = {
  ...dashboardLinks,
  ...destinations,
  hello: 'Hola',
  signOut: 'Cerrar sesión',
};
