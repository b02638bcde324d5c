import { withScreen } from '@/module/withScreen';

export const routes = {
  benefits: withScreen(
    () => import('./BenefitsContainer'),
    () => import('./current/Coverage'),
  ),
  dentalBenefits: () => import('./DentalBenefitsContainer'),
  benefitsVideo: () => import('./BenefitsVideoContainer'),
};
