/*
 * Holds the Spanish texts for getting help, with the contact entries spread in first, so a key
 * written after them wins over one of the same name.
 */
import type { SupportTexts } from '../../../src/texts/support';
import { contact } from './contact';

export const support: SupportTexts = {
  ...contact,
  needAssistance: '¿Necesita ayuda?',
  lumoChatTittle: 'Pregúnteme sobre su plan, su tarjeta o una factura. Estoy aquí día y noche.',
  lumoChatButton: 'Hablar con el asistente',
  feedbackDesc: '¿Algo en la aplicación no funciona? Avísenos y lo revisaremos.',
  feedbackButton: 'Reportar un problema',
  getHelpDesc: 'Números de teléfono y respuestas a preguntas frecuentes.',
  getHelpButton: 'Ir a ayuda',
};
