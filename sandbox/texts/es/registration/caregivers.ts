import { phones } from '../../../../src/texts/phones';
import type { CaregiverTexts } from '../../../../src/texts/registration/caregivers';

const { number } = phones.memberServices;

export const caregivers: CaregiverTexts = {
  whoRegisters: '¿Para quién es la cuenta?',
  asMember: 'Para mí, que soy miembro',
  asMemberNote: 'Tengo un plan y un número de miembro.',
  asCaregiver: 'Para mí, que ayudo a un miembro',
  asCaregiverNote: 'Un miembro me invitó a ayudarle con su plan.',

  invitation: 'Invitación',
  welcomeTitle: 'Le invitaron a ayudar',
  welcomeNote: 'El código de bienvenida está en el correo electrónico o la carta de su invitación.',
  welcomeId: 'Código de bienvenida',
  welcomeIdShort: 'El código de bienvenida tiene al menos 6 caracteres.',
  welcomeIdUnknown: 'No encontramos este código. Compárelo con su invitación.',
  invitationLostTitle: 'Sin una invitación, la cuenta no le muestra ningún plan',
  invitationLost: `Pida al miembro a quien ayuda que se la envíe otra vez: en su aplicación, en “Personas que le ayudan”. O llámenos al ${number}.`,
  withoutInvitation: 'Sí me invitaron, y sigo sin el código',
  noInvitation: 'No encuentro mi invitación',
  invitationExpiredTitle: 'Su invitación venció',
  invitationExpired:
    'Pida a quien le invitó que la envíe de nuevo desde la aplicación, en “Mi equipo médico”.',

  caregiverNote: 'Estos datos son de usted, no de la persona a quien ayuda.',
  caregiverNotFound: `Compare lo que escribió con sus documentos o llámenos al ${number}.`,

  whomYouHelp: 'A quién ayuda',
  whoInvited: '¿Quién le invitó?',
  whoInvitedNote: 'El número de miembro está en su tarjeta de miembro.',
  memberEmail: 'Correo electrónico del miembro',
  isGuardian: 'Tengo la tutela legal del miembro',
  notInvitedTitle: 'No encontramos esa invitación',
  notInvited: `Compare lo que escribió con la tarjeta del miembro o llámenos al ${number}.`,
};
