import type { Layouts } from '@/module/FeatureModule';

export const layouts = { frog: { notifications: () => import('./Notifications') } } satisfies Layouts;
