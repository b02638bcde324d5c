import type { TourCareTexts } from '../../../../src/texts/onboarding/tourCare';
import { educationLinks } from '../../links';

export const tourCare: TourCareTexts = {
  whoseDoctors: 'Whose doctors?',
  careCentersZerozuz:
    'Your plan has care centers of its own, the Zerozuz Care Centers. You can choose a doctor there.',
  careCentersVaskaConnect: 'Your plan has care centers of its own. You can choose a doctor there.',
  urgentCareCost: 'at an urgent care center',
  emergencyRoomCost: 'at an emergency room',
  urgentCareNear: 'Urgent care near your home',
  noUrgentCareNear: 'There is no urgent care center in your network near your home.',
  findUrgentCare: 'Search farther away',
  closestInNetwork: 'Close to you',
  inNetworkpharmacy: 'Pharmacy in your network',
  distanceFromPrimaryAddress: 'from your home',
  preventiveDrugsDesc: 'Medicine that prevents illness, such as vaccines: $0',
  coveredDrugs: 'See which medicines are covered',
  drugEstimatorLink: educationLinks.pharmacy.drugListLink,
  compareDrugPrices: 'Compare prices of medicines',
  standardPharmacy: 'At a standard pharmacy',
  preferredPharmacy: 'At a preferred pharmacy',
  medicineTier: 'What you pay for medicines',
  noMedicinePrices: 'Your plan doesn’t pay for medicines from a pharmacy.',
  phaseNote: 'The end of “[phase]”',
};
