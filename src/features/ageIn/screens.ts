/*
 * Maps screen names to lazy imports; useModule takes the type for its navigation.
 */
import type { Layouts } from '@/module/FeatureModule';

export const layouts = {
  digital: {
    AgeInStartup: () => import('./start/AgeInStartup'),
    medicareEducationPage: () => import('./education/EducationPage'),
    ageInQuiz: () => import('./quiz/AgeInQuiz'),
  },
} satisfies Layouts;
