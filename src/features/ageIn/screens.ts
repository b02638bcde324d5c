import type { Layouts } from '@/module/FeatureModule';

export const layouts = {
  digital: { AgeInStartup: () => import('./start/AgeInStartup') },
} satisfies Layouts;
