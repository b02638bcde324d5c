import type { CaregiverTexts } from '../../../src/texts/caregivers';

export const caregivers: CaregiverTexts = {
  myAccountHeader: 'Mi cuenta',
  caregiverSubHeader: 'Personas que le ayudan',
  caregiverLandingDescription:
    'Le ayudan con su plan. Usted decide qué pueden hacer, y puede terminarlo cuando quiera.',
  noCaregivers: 'Todavía nadie le ayuda con su plan.',
  invitationSent: 'La invitación va en camino a [name].',
  caregiverRemoved:
    '[name] ya no puede ver su plan ni ayudar con él. Los adultos que están en el plan siguen viendo todas las reclamaciones del plan.',
  defaultErrorMessage: 'No funcionó, y nada cambió. Inténtelo de nuevo.',
  ImpNote: 'Tenga en cuenta',

  addCaregiver: 'Invitar a alguien',
  changeCaregiver: 'Cambiar o quitar',
  personStep: 'Persona',
  personTitle: '¿Quién le va a ayudar?',
  changeTitle: 'Datos de [name]',
  allMissing: 'Todos los datos son necesarios',
  fieldMissing: 'Falta este dato.',
  preferredLanguage: 'Idioma de la invitación',
  languages: { ENGLISH: 'Inglés', SPANISH: 'Español' },
  delete: 'Quitar a esta persona',

  accessStep: 'Acceso',
  accessTitle: '¿Qué puede hacer [name]?',
  accessNote: 'Puede cambiar de opinión cuando quiera.',
  accessMissing: 'Elija qué puede hacer [name].',
  caregiverAccessRadioHeader1: 'Ver',
  caregiverAccessRadioSubHeader1: 'Solo puede mirar.',
  caregiverAccessRadioHeader2: 'Editar',
  caregiverAccessRadioSubHeader2: 'Puede mirar y actuar por usted.',
  willLook: 'Podrá mirar.',
  willAct: 'Podrá mirar y actuar por usted.',
  seesPlan:
    'En cualquier caso, verá todos sus planes, con reclamaciones, médicos, pagos, ahorros, recompensas, documentos legales y aplicaciones conectadas, y cómo y en qué idioma nos comunicamos con usted. También las reclamaciones y los médicos de sus hijos menores de 18 años, pero de ningún otro adulto.',
  changesNothing:
    'No puede cambiar su médico ni pagar con sus tarjetas, ni ver lo que usted nos dijo sobre su persona y sus hijos',
  changesPlan:
    'Puede cambiar su médico, pagar con sus tarjetas y cambiar el pago automático, y ve sus medicinas y lo que usted nos dijo sobre su persona y sus hijos',
  enoughEditors: 'Pueden actuar por usted dos personas como máximo, y ya lo hacen [names].',
  howLong: 'Por cuánto tiempo',
  untilEnded: 'Hasta que yo lo termine',
  untilDay: 'Hasta el día que yo elija',
  lastDay: 'Último día',
  accessUntil: 'Hasta el [date].',
  accessEnded: 'Terminó el [date]',
  lastDayMissing: 'Elija el último día, o “Hasta que yo lo termine”.',
  toTerms: 'Seguir a los términos',

  termsStep: 'Términos',

  invitedTitle: 'Ha invitado a [name]',
  invitedText:
    'Enviamos un correo electrónico. Dele también a [name] el número de su tarjeta de miembro: lo necesita para aceptar. Hasta entonces, [name] no puede ver su plan. Encontrará la respuesta en “Personas que le ayudan”.',
  changedTitle: 'Sus cambios están guardados',
  changedText: 'Desde ahora se aplican a [name].',
  done: 'Listo',
};
