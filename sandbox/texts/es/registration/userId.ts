import { phones } from '../../../../src/texts/phones';
import type { UserIdTexts } from '../../../../src/texts/registration/userId';

const { number } = phones.memberServices;

export const userId: UserIdTexts = {
  findUserId: 'Encuentre su usuario',
  findUserIdNote: 'Con dos datos se lo mostramos.',
  forCaregivers: 'Ayudo a un miembro y no tengo tarjeta',
  findCaregiver: 'Encontrar el usuario de quien ayuda a un miembro',
  findCaregiverNote: 'Para quienes ayudan a un miembro y no tienen número de miembro propio.',
  lastFour: 'Últimos cuatro dígitos de su número de Seguro Social',
  lastFourNote: 'Solo los comparamos. No se guardan en este dispositivo.',
  lastFourMissing: 'Escriba los últimos cuatro dígitos.',

  userIdIs: 'Este es su usuario',
  userIdFilledIn: 'Anótelo. En la página siguiente ya aparece escrito.',
  noAccountTitle: 'Todavía no tiene una cuenta',
  noAccount: 'Encontramos su plan, pero no un usuario. Puede crearlo ahora.',
  notFoundTitle: 'No le encontramos',
  notFound: `Compare lo que escribió con su tarjeta de miembro o llámenos al ${number}.`,
  delegateNotFound: `Compare lo que escribió con la invitación que recibió o llámenos al ${number}.`,
  checkAgain: 'Revisar otra vez',
};
