import type { ChatCardTexts } from '../../../src/texts/assistantCard';

export const chatCard: ChatCardTexts = {
  healthStatement: 'Estado de salud',
  healthStatementDesc: 'De su conversación con el asistente',
  downloadPermission: '¿Podemos guardar este archivo?',
  downloadPermissionMsg: 'Usted pidió un documento. Permita que la aplicación lo guarde en su dispositivo.',
  askMeLater: 'Pregúnteme después',
  ok: 'Aceptar',
};
