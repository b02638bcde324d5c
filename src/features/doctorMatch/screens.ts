import type { Layouts } from '@/module/FeatureModule';

/** Five questions, and the doctors who match. The comparison is the same as for other lists of doctors. */
export const layouts = {
  redesign: {
    findDoctors: () => import('./quiz/FindDoctors'),
    findLocation: () => import('./quiz/FindLocation'),
    findLanguagePref: () => import('./quiz/FindLanguagePref'),
    findGender: () => import('./quiz/FindGender'),
    findTimings: () => import('./quiz/FindTimings'),
    findDoctorMatch: () => import('./results/FindDoctorMatch'),
  },
} satisfies Layouts;
