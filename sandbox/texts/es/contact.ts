/*
 * Builds the Spanish wording of the contact page and joins it with data kept elsewhere: phone
 * numbers, opening hours, the postal address, the company name and plan links. Everything is read
 * once, when the module loads, and ends up as plain strings in one object, so a change to a number
 * or address belongs in its source module. The prose and two links are written here.
 */
import type { ContactTexts } from '../../../src/texts/contact';
import { phones } from '../../../src/texts/phones';
import { company } from '../../members/brandOf';
import { addresses } from '../addresses';
import { planPages } from '../links';

/**
 * Only the address for documents is used. It comes in three parts, box, place and zip, because the
 * page needs them both separately and joined.
 */
const { documents } = addresses;
/**
 * A `number` is read from all four entries, but `hours.es` only from `memberServices` and
 * `medicare`. Those hours follow "Contestamos", so their wording must read on from that verb.
 */
const { memberServices, medicare, advisors, tty } = phones;

/**
 * Order matters around `...planPages`: the two button links below it win over keys of the same
 * name in it, while keys above it would lose. Keys ending in `_M` carry the Medicare wording,
 * number or hours; `_D` exists for `representative` alone, so dental has no number of its own
 * here. The address appears twice, in separate labels and with place and zip joined in
 * `mailAddZip`. `[firstName]` is a slot that must stay spelled as it is.
 */
export const contact: ContactTexts = {
  title: 'Hable con una persona',
  titleDescription: 'Por teléfono, por mensaje o por carta, como prefiera.',

  lookingForPlanTitle: '¿Busca otro plan?',
  lookingForPlanDescription: 'Compare los planes aquí o pida consejo.',
  lookingForPlanPhoneNumber: advisors.number,
  lookingForPlanButtonOneLabel: 'Ver planes',
  lookingForPlanButtonTwoLabel: 'Buscar un agente',
  ...planPages,
  lookingForPlanButtonOneLink: 'https://example.com/es/planes',
  lookingForPlanButtonTwoLink: 'https://example.com/es/buscar-un-agente',

  waysToConnect: 'Ayuda con su plan',
  phone: 'Llame al plan',
  representative: 'Para preguntas sobre su plan, una factura o una reclamación.',
  representative_M: 'Para preguntas sobre su plan de Medicare, una factura o una reclamación.',
  representative_D: 'Para preguntas sobre su plan dental, un dentista o una factura.',
  callDayOfWeek: `Contestamos ${memberServices.hours.es}`,
  callDayOfWeek_M: `Contestamos ${medicare.hours.es}`,
  phoneNumber: memberServices.number,
  phoneNumber_M: medicare.number,
  contactNumber: memberServices.number,
  contactNumber_M: medicare.number,
  tyyPhoneNumber: `Audición o habla (TTY): ${tty.number}`,
  needHelp4: tty.number,
  assistantTitle: 'Pregunte al asistente',
  assistantNote: 'Contesta al momento, de día y de noche',
  messageTitle: 'Escríbanos un mensaje',
  messageNote: 'Para preguntas que pueden esperar',
  mailingAddress: 'Envíenos una carta',
  mailingAddressDescription: 'Para formularios y otros documentos.',
  companyName: company,
  poboxlabel: documents.box,
  cityStateLabel: documents.place,
  zipCodeLabel: documents.zip,

  noCallTitle: 'Servicio telefónico',
  noCallMessage: 'Lo sentimos, en este momento no se puede hacer la llamada',

  mailAddress: 'Por correo postal',
  mailDesc: 'Para formularios y otros documentos. Escriba su número de miembro en cada página.',
  pellarHelath: company,
  poBox: documents.box,
  mailAddZip: `${documents.place} ${documents.zip}`,
  online: 'En línea',
  secureQuestion: 'Escríbanos aquí. Solo usted y su plan pueden leerlo.',
  sendMessage: 'Enviar un mensaje',

  helpfulLinks: 'Enlaces útiles',

  medicaidTitle: 'Ayuda con sus costos',
  medicaidDescription:
    'Con pocos ingresos, quizás también pueda tener Medicaid. Puede pagar lo que Medicare le deja a usted.',
  medicaidButton: 'Ver quién puede tenerlo',
  needHelpChatbot: '¿Una pregunta rápida?',
  chatBubbleDescription: '¡Hola, [firstName]! Pregúnteme sobre su plan, su tarjeta o una factura.',
  startChatbot: 'Hablar con el asistente',
  importTitle: '¿Todo funciona?',
  importDescription: 'Si algo en la aplicación no está bien, avísenos y lo revisaremos.',
  importButton: 'Reportar un problema',

  partnerAppsNote: 'Unas trabajan con su plan; otras leen sus datos porque usted lo permitió.',
  partnerVisitsTitle: 'Zerozuz',
  partnerVisitsNote:
    'Hable con un médico por video. Abre la aplicación de Zerozuz o le muestra dónde obtenerla.',
  partnerVisitsButton: 'Abrir Zerozuz',
  sharedDataTitle: 'Quién lee sus datos',
  sharedDataNote: 'Vea a qué aplicaciones permitió leer sus datos de salud, y detenga la que quiera.',
  sharedDataButton: 'Ver estas aplicaciones',
};
