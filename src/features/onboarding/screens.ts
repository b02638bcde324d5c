/*
 * Maps the screen names to functions that import their pages when called; `satisfies` checks the
 * map yet keeps its exact names for the exported type.
 */
import type { Layouts } from '@/module/FeatureModule';

export const layouts = {
  digital: {
    UnBoxYourPlan: () => import('./landing/UnBoxYourPlan'),
    Questionary: () => import('./survey/Questionary'),
    AccountSetup: () => import('./accountSetup/AccountSetup'),
    ExploreMyPlan: () => import('./tour/ExploreMyPlan'),
    HRA: () => import('./assessment/AssessmentEntry'),
    Disclaimer: () => import('@/components/outside/LeavingPage'),
  },
} satisfies Layouts;

export type OnboardingScreens = typeof layouts.digital;
