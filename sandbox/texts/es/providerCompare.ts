import type { ProviderCompareTexts } from '../../../src/texts/providerCompare';

export const providerCompare: ProviderCompareTexts = {
  compareProvider: 'Comparación',
  compareNow: 'Comparar los [count]',
  compareMore: 'Elija otro para comparar',
  takeOut: 'Quitar',
  notApplicable: 'No se sabe',
  distanceDesc2: 'mi',
  compareRating: 'Calificación de los pacientes',
  compareSpecialty: 'Especialidad',
  comparePatients: 'Pacientes nuevos',
  compareAddress: 'Dónde',
};
