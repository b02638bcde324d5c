import type { TourCareTexts } from '../../../../src/texts/onboarding/tourCare';
import { educationLinks } from '../../links';

export const tourCare: TourCareTexts = {
  whoseDoctors: '¿Los médicos de quién?',
  careCentersZerozuz:
    'Su plan tiene centros de atención propios, los Zerozuz Care Centers. Allí también puede elegir médico.',
  careCentersVaskaConnect: 'Su plan tiene centros de atención propios. Allí también puede elegir médico.',
  urgentCareCost: 'en un centro de atención urgente',
  emergencyRoomCost: 'en una sala de emergencias',
  urgentCareNear: 'Atención urgente cerca de su casa',
  noUrgentCareNear: 'Cerca de su casa no hay ningún centro de atención urgente de su red.',
  findUrgentCare: 'Buscar más lejos',
  closestInNetwork: 'Cerca de usted',
  inNetworkpharmacy: 'Farmacia de su red',
  distanceFromPrimaryAddress: 'desde su casa',
  preventiveDrugsDesc: 'Lo que previene enfermedades, como las vacunas: $0',
  coveredDrugs: 'Ver qué medicinas están cubiertas',
  drugEstimatorLink: educationLinks.pharmacy.drugListLink,
  compareDrugPrices: 'Comparar precios de medicinas',
  standardPharmacy: 'En una farmacia estándar',
  preferredPharmacy: 'En una farmacia preferida',
  medicineTier: 'Lo que paga por sus medicinas',
  noMedicinePrices: 'Su plan no paga medicinas de farmacia.',
  phaseNote: 'El final de “[phase]”',
};
