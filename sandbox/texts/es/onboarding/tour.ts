import type { TourTexts } from '../../../../src/texts/onboarding/tour';

export const tour: TourTexts = {
  tour_welcome: 'Bienvenida',
  tour_benefits: 'Beneficios incluidos',
  tour_costs: 'Costo de la atención',
  tour_providers: 'Proveedores',
  tour_prescriptions: 'Medicinas recetadas',
  tourPage: '[page] de [count]',
};
