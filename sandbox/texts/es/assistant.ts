import type { ChatBotTexts } from '../../../src/texts/assistant';
import { phones } from '../../../src/texts/phones';
import { chatCard } from './assistantCard';
import { chatClaims } from './assistantClaims';
import { chatForms } from './assistantForms';
import { chatPayments } from './assistantPayments';
import { chatPhysicians } from './assistantPhysicians';
import { chatStatements } from './assistantStatements';

export const chatBot: ChatBotTexts = {
  ...chatForms,
  ...chatCard,
  ...chatClaims,
  ...chatPayments,
  ...chatPhysicians,
  ...chatStatements,
  typing: 'El asistente está escribiendo',
  placeHolder: 'Haga una pregunta',
  disableInputBarMessage: 'Primero envíe o cancele arriba',
  send: 'Enviar',
  you: 'Usted',
  chatBubble: 'Asistente virtual',
  chatError: `No recibimos respuesta. Pregunte otra vez: no se le cobrará dos veces. En una emergencia, llame al ${phones.emergency.number}.`,
  noRight:
    'No puede hacer esto por la persona a la que ayuda. Esa persona puede darle acceso en “Mi equipo médico”.',
  askAgain: 'Preguntar otra vez',
  loadEarlier: 'Ver mensajes anteriores',
  openPage: 'Abrir la página',
  greeting: 'Hola, ¿en qué puedo ayudarle? Pregúnteme por sus reclamaciones, sus pagos o su tarjeta.',
  cannotShow: 'La aplicación todavía no puede mostrar esto aquí.',
  downloadConversation: 'Descargar la conversación',
  label_loadMore: 'Ver más',
  beforeYouGo: 'Antes de irse',
  downloadRecords: '¿Quiere descargar esta conversación para guardarla?',
  leaving: 'Cerrando esta conversación',
  no: 'No',
  yes: 'Sí',
  feedbackDesc: '¿Le ayudé hoy?',
  positive: 'Sí, me ayudó',
  nagative: 'No, no me ayudó',
};
