import type { Layouts } from '@/module/FeatureModule';
import { destinationScreens } from './destinations/screens';

// Starts loading the icons for the home's links before their data.
void import('@/themes/Svgs').catch(() => {});

/** The homes, by generation. */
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
