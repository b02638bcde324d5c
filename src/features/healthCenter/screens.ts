import type { Layouts } from '@/module/FeatureModule';

/** The health center. Every member has the same generation. */
export const layouts = {
  digital: {
    careLaunchpad: () => import('./landing/CareLaunchpad'),
    careAndCondition: () => import('./condition/CareAndCondition'),
    healthAndWellness: () => import('./wellness/HealthAndWellness'),
    careChecklist: () => import('./checklist/CareChecklist'),
    Disclaimer: () => import('@/components/outside/LeavingPage'),
  },
} satisfies Layouts;

export type HealthCenterScreens = typeof layouts.digital;
