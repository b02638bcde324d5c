import type { Layouts } from '@/module/FeatureModule';

/** The health center. The screens are the same for all members. */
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
