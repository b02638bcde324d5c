import type { HamburgerMenuTexts } from '../../../src/texts/hamburgerMenu';

export const hamburgerMenu: HamburgerMenuTexts = {
  title: 'Menú',
  switchMember: 'Cambiar de plan o persona',
  version: 'Versión [version]',

  menu: 'Lo más usado',
  notifications: 'Notificaciones',
  support: 'Ayuda',
  settings: 'Ajustes',
  logOut: 'Cerrar sesión',

  idCard: 'Tarjeta de miembro',
  claims: 'Reclamaciones',
  benefits: 'Beneficios',
  deductibles: 'Gastos del plan',
  payments: 'Pagos',
  documents: 'Documentos y formularios',
  careTeam: 'Mi equipo médico',
  rewards: 'Recompensas',
  contactUs: 'Comuníquese con nosotros',
  chat: 'Chatear con nosotros',
  glossary: 'Palabras del seguro, explicadas',
  '3rdPartyApps': 'Aplicaciones que usan sus datos',
  pushNotification: 'Ajustes de notificaciones',
  geoLocation: 'Ajustes de ubicación',
  camera: 'Ajustes de la cámara',

  enableFaceId: 'Entrar con Face ID',
  enableTouchId: 'Entrar con su huella',
  faceIdEnable: 'Desde ahora puede entrar con Face ID.',
  touchIdEnable: 'Desde ahora puede entrar con su huella.',
  turnOffFaceId: '¿Seguro que desea desactivar Face ID?',
  turnOffTouchId: '¿Seguro que desea desactivar la huella?',

  needHelp: 'Estamos para ayudarle',
  needHelpMedicareNumber: 'Planes de Medicare: 1-800-555-0130',
  needHelpMedicare2Number: 'Audición o habla (TTY): 711-555-0111',
  needHelpDesc1: 'Su plan: 1-800-555-0100',
  needHelpDesc2: 'Enfermería 24 h: 1-800-555-0140',
  needHelpDesc3: 'Su plan contesta todos los días, de 8 a. m. a 8 p. m.',
  languageNotChanged: 'No pudimos cambiar el idioma. Vuelva a intentarlo en un momento.',
};
