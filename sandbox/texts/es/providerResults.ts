import type { ProviderResultTexts } from '../../../src/texts/providerResults';

export const providerResults: ProviderResultTexts = {
  allCare: 'Médicos y lugares de atención',
  next: 'Siguiente',
  ownHome: 'Su casa',
  ownPosition: 'Usted está aquí',
};
