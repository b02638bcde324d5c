import type { CaregiverTexts } from '../../../../src/texts/registration/caregivers';

export const caregivers: CaregiverTexts = {
  whoRegisters: '¿Para quién es la cuenta?',
  asMember: 'Para mí, que soy miembro',
  asMemberNote: 'Tengo un plan y un número de miembro.',
  asCaregiver: 'Para un cuidador',
  asCaregiverNote: 'Ayudo a un miembro que me invitó.',
};
