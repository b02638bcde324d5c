import type { TourTexts } from '../../../../src/texts/onboarding/tour';

export const tour: TourTexts = {
  tour_welcome: 'Welcome',
  tour_benefits: 'Included benefits',
  tour_costs: 'Cost of care',
  tour_providers: 'Providers',
  tour_prescriptions: 'Prescriptions',
  tourPage: '[page] of [count]',
};
