import type { ProviderProgramTexts } from '../../../src/texts/providerPrograms';

export const providerPrograms: ProviderProgramTexts = {
  careProgramTitle: 'Programas de su plan',
  qualityProgramTitle: 'Reconocido por su calidad',
  qualityProgramDescription: 'Aquí los pacientes tienen mejores resultados, a un precio justo.',
  qualityProgramSubDescription: 'Cómo lo comprobamos',
  qualityLink: 'https://example.com/es/programas-de-calidad',
  eleProgramTitle: 'Atención coordinada',
  eleProgramDescription: 'Un solo equipo le atiende y comparte lo que sabe.',
};
