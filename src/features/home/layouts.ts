import type { Layouts } from '@/framework/module/FeatureModule';
import { destinationScreens } from './destinations/screens';

// The drawings of its links are on their way before its data.
void import('@/themes/Svgs').catch(() => {});

/** The generations of the home. */
export const layouts: Layouts = {
  frog: {
    dashboard: () => import('./frog/FrogHome'),
    addEditShortcuts: () => import('./frog/AddEditShortcuts'),
  },
  digital: { Dashboard: () => import('./frog/PellarDashboard') },
  dashboard: { Dashboard: () => import('./OlderHome') },
  navredesign: {
    Dashboard: () => import('./CurrentHome'),
    ...destinationScreens,
    MedicareOTC: () => import('./otc/MedicareOTC'),
  },
};
