/*
 * Loads each of the two document pages only when it opens.
 */
import type { Layouts } from '@/module/FeatureModule';

export const layouts = {
  papers: {
    list: () => import('./LegalSettings'),
    paper: () => import('./LegalSettingsDetailPage'),
  },
} satisfies Layouts;
