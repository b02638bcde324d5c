import type { DashboardTexts } from '../../../src/texts/dashboard';
import { dashboardLinks } from '../links';

export const dashboard: DashboardTexts = {
  ...dashboardLinks,
  hello: 'Hola',
  signOut: 'Cerrar sesión',
};
