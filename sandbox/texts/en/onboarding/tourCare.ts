import type { TourCareTexts } from '../../../../src/texts/onboarding/tourCare';

export const tourCare: TourCareTexts = {
  closestInNetwork: 'The closest pharmacy',
};
