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
  compareTeam: 'En su equipo médico',
  compareVisits: 'Cómo le atienden',
  staffSpeaks: 'El personal habla',
  noOffice: 'No atiende en consultorio',
  compareDescription:
    'Actualizamos estos datos cada noche, y los de las farmacias una vez al mes. Antes de pedir una cita, llame y pregunte si siguen en su red. El folleto de beneficios dice qué cubre su plan.',
};
