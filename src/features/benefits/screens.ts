import type { Layouts } from '@/module/FeatureModule';

/** The screens about what the plan covers, by generation. */
export const layouts = {
  frognew: {
    coverage: () => import('./current/Coverage'),
    coverageDetail: () => import('./current/CoverageDetail'),
    benefitsVideo: () => import('./current/BenefitsVideo'),
    dentalEducation: () => import('./current/DentalEducation'),
    pharmacyResources: () => import('./current/PharmacyEducation'),
    Disclaimer: () => import('@/components/outside/LeavingPage'),
  },
  frog: {
    coverage: () => import('./older/Coverage'),
    benefitsDetail: () => import('./older/BenefitsDetail'),
    dentalBenefits: () => import('./older/DentalBenefits'),
    dentalPdf: () => import('./older/DentalBenefitsDetails'),
  },
  legacy: {
    coverage: () => import('./older/OlderPlatformCoverage'),
    benefitsDetail: () => import('./older/BenefitsDetail'),
  },
} satisfies Layouts;
