import { createSelector } from 'reselect';
import type { Shortcut } from '@/services/member/configuration';
import { dashboard } from '../dashboard';

export interface MainShortcut {
  key: string | null;
  title: string;
  link: string;
  type: string;
  disclaimer: boolean;
  isMandatory: boolean;
  isShortcut: boolean;
}

/** Back ends write the same destination with and without hyphens. */
export const MainShortCuts = (shortcut: Shortcut): MainShortcut => ({
  key: shortcut.key?.replaceAll('-', '') || null,
  title: shortcut.title || '',
  link: shortcut.link || shortcut.url || '',
  type: shortcut.type || shortcut.linkType || '',
  disclaimer: shortcut.disclaimer ?? false,
  isMandatory: shortcut.isMandatory ?? false,
  isShortcut: shortcut.isShortcut ?? false,
});

export const getMainDashboardShortcuts = createSelector(
  [(root: object) => dashboard.read(root).config?.data?.springboard],
  (shortcuts = []) => shortcuts.map(MainShortCuts),
);
