import type { Layouts } from '@/module/FeatureModule';
import { destinationScreens } from './destinations/screens';

// The drawings of its links are on their way before its data.
void import('@/themes/Svgs').catch(() => {});

/** The generations of the home. */
export const layouts = {
  frog: {
    dashboard: () => import('./older/ShortcutsHome'),
    addEditShortcuts: () => import('./older/AddEditShortcuts'),
  },
  digital: { Dashboard: () => import('./older/PellarDashboard') },
  dashboard: { Dashboard: () => import('./older/OlderHome') },
  navredesign: {
    Dashboard: () => import('./CurrentHome'),
    ...destinationScreens,
    MedicareOTC: () => import('./otc/MedicareOTC'),
  },
} satisfies Layouts;
