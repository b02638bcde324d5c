import type { ProviderCompareTexts } from '../../../src/texts/providerCompare';

export const providerCompare: ProviderCompareTexts = {
  compareProvider: 'Side by side',
  compareNow: 'Compare [count]',
  compareMore: 'Pick another one to compare',
  takeOut: 'Remove',
  notApplicable: 'Not known',
  distanceDesc2: 'mi away',
  compareRating: 'Patient rating',
  compareSpecialty: 'Specialty',
  comparePatients: 'New patients',
  compareAddress: 'Where',
};
