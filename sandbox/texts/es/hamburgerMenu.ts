/*
 * Holds the Spanish texts of the side menu: its entries, the messages about signing in by face or
 * fingerprint, and the help lines. Phone numbers and hours are inserted when the module loads, so
 * the help lines follow the shared phone list.
 */
import type { HamburgerMenuTexts } from '../../../src/texts/hamburgerMenu';
import { phones } from '../../../src/texts/phones';

/**
 * `'3rdPartyApps'` needs quotes because it starts with a digit, and must be read with brackets.
 * The Face ID and fingerprint texts come in pairs; change both together, and keep the warning that
 * anyone the device recognizes can sign in. `fromNextSignIn` serves both methods and says that the
 * password is needed once more. The hours sit inside sentences in `needHelpDesc2` and
 * `needHelpDesc3`, so they must read naturally there.
 */
export const hamburgerMenu: HamburgerMenuTexts = {
  title: 'Menú',
  switchMember: 'Cambiar de plan o persona',
  version: 'Versión [version]',

  menu: 'Lo más usado',
  notifications: 'Notificaciones',
  support: 'Ayuda',
  settings: 'Configuración',
  logOut: 'Cerrar sesión',

  idCard: 'Tarjeta de miembro',
  claims: 'Reclamaciones',
  benefits: 'Beneficios',
  deductibles: 'Gastos del plan',
  payments: 'Pagos',
  documents: 'Documentos y formularios',
  careTeam: 'Mi equipo médico',
  rewards: 'Recompensas',
  account: 'Mi cuenta',
  contactUs: 'Comuníquese con nosotros',
  chat: 'Asistente virtual',
  messages: 'Mensajes',
  glossary: 'Palabras del seguro, explicadas',
  '3rdPartyApps': 'Aplicaciones de otras empresas',
  pushNotification: 'Configurar las notificaciones',
  geoLocation: 'Configurar la ubicación',
  camera: 'Configurar la cámara',

  enableFaceId: 'Iniciar sesión con Face ID',
  enableTouchId: 'Iniciar sesión con su huella',
  faceIdEnable:
    'Desde ahora puede iniciar sesión con Face ID. También podrá hacerlo cualquier persona cuya cara reconozca este dispositivo.',
  touchIdEnable:
    'Desde ahora puede iniciar sesión con su huella. También podrá hacerlo cualquier persona cuya huella reconozca este dispositivo.',
  fromNextSignIn:
    'La próxima vez todavía necesitará su contraseña. Después bastará con su cara o su huella, o con las de cualquier otra persona que este dispositivo reconozca.',
  turnOffFaceId: '¿Seguro que desea desactivar Face ID?',
  turnOffTouchId: '¿Seguro que desea desactivar la huella?',

  needHelp: 'Estamos para ayudarle',
  needHelpMedicareNumber: `Su plan de Medicare: ${phones.medicare.number}`,
  needHelpMedicare2Number: `Audición o habla (TTY): ${phones.tty.number}`,
  needHelpDesc1: `Su plan: ${phones.memberServices.number}`,
  needHelpDesc2: `Enfermería, ${phones.nurseLine.hours.es}: ${phones.nurseLine.number}`,
  needHelpDesc3: `Su plan contesta ${phones.memberServices.hours.es}`,
  moreHelp: 'Más formas de recibir ayuda',
  languageNotChanged: 'No pudimos cambiar el idioma. Vuelva a intentarlo en un momento.',
};
