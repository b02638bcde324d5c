import type { ProviderProgramTexts } from '../../../src/texts/providerPrograms';

export const providerPrograms: ProviderProgramTexts = {
  careProgramTitle: 'Programs of your plan',
  qualityProgramTitle: 'Recognized for quality',
  qualityProgramDescription: 'Patients here do better than elsewhere, at a fair price.',
  qualityProgramSubDescription: 'How we find out',
  qualityLink: 'https://example.com/quality',
  eleProgramTitle: 'Care that works together',
  eleProgramDescription: 'One team looks after you and shares what it knows.',
};
