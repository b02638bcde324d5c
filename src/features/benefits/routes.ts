import { withScreen } from '@/module/withScreen';

export const routes = {
  benefits: withScreen(
    () => import('./BenefitsContainer'),
    () => import('./current/Coverage'),
    () => import('./older/OlderPlatformCoverage'),
  ),
  dentalBenefits: () => import('./DentalBenefitsContainer'),
  benefitsVideo: () => import('./BenefitsVideoContainer'),
};
