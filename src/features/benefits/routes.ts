export const routes = {
  benefits: () => import('./BenefitsContainer'),
  dentalBenefits: () => import('./DentalBenefitsContainer'),
  benefitsVideo: () => import('./BenefitsVideoContainer'),
};
