import type { InvitationTexts } from '../../../../src/texts/registration/invitation';

export const invitation: InvitationTexts = {
  enterAllInfo: 'Revise este dato.',
  invitationTitle: 'Aceptar la invitación',
  invitationLead: 'Escriba el número de miembro de [name]. Está en la tarjeta de miembro.',
  memberNumber: 'Número de miembro',
  memberNumberHint: 'Dos letras y cuatro números, como KX1234',
  accept: 'Aceptar',
  notNow: 'Ahora no',
  linkFailed: 'No funcionó. Inténtelo otra vez.',
};
