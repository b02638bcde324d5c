import type { TourCareTexts } from '../../../../src/texts/onboarding/tourCare';

export const tourCare: TourCareTexts = {
  closestInNetwork: 'La farmacia más cercana',
};
