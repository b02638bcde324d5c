import type { Layouts } from '@/framework/module/FeatureModule';

/** What the plan covers, by generation. */
export const layouts: Layouts = {
  frognew: {
    coverage: () => import('./frognew/Coverage'),
    coverageDetail: () => import('./frognew/CoverageDetail'),
    benefitsVideo: () => import('./frognew/BenefitsVideo'),
    dentalEducation: () => import('./frognew/DentalEducation'),
    pharmacyResources: () => import('./frognew/PharmacyEducation'),
    Disclaimer: () => import('@/components/LeavingPage'),
  },
  frog: {
    coverage: () => import('./frog/Coverage'),
    benefitsDetail: () => import('./frog/BenefitsDetail'),
    dentalBenefits: () => import('./frog/DentalBenefits'),
    dentalPdf: () => import('./frog/DentalBenefitsDetails'),
  },
  legacy: {
    coverage: () => import('./legacy/Coverage'),
    benefitsDetail: () => import('./frog/BenefitsDetail'),
  },
};
