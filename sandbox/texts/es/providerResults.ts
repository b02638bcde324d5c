import type { ProviderResultTexts } from '../../../src/texts/providerResults';

export const providerResults: ProviderResultTexts = {
  allCare: 'Médicos y lugares de atención',
  outsideHospitals: 'Médicos y centros',
  inHospitals: 'Hospitales',
  next: 'Siguiente',
  ownHome: 'Su casa',
  ownPosition: 'Usted está aquí',
};
