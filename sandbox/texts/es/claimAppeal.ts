import type { ClaimAppealTexts } from '../../../src/texts/claimAppeal';
import { law } from '../../../src/texts/law';

export const claimAppeal: ClaimAppealTexts = {
  appealRulesMissing: 'No pudimos cargar la manera de apelar esta reclamación.',
  appealDate: 'Fecha de su apelación',
  claimServiceDate: 'Fecha del servicio',
  claimPatient: 'Paciente',
  conditionsDiagnosis: 'Diagnóstico',
  appealReason: '¿Por qué debemos revisarla?',
  appealReasonHint: 'Cuéntenos qué pasó y qué cree que no tuvimos en cuenta.',
  appealReasonMissing: 'Díganos por qué no está de acuerdo.',

  attachment: 'Fotos y documentos',
  attachmentDesc: 'Agregue hasta tres que lo respalden: cartas, facturas, fotos.',
  takePhoto: 'Tomar una foto',
  attachPhoto: 'Elegir una foto',
  attachFile: 'Elegir un documento',

  goPaperless: '¿Cómo le enviamos la respuesta?',
  paperlessNote:
    'Le enviaremos una carta, salvo que aquí haya una casilla marcada. Al tocar una, se abre su información de contacto, donde puede activarla o desactivarla. Su apelación se queda aquí.',
  paperlessPhone: 'Por mensaje de texto, en vez de una carta',
  paperlessEmail: 'Por correo electrónico, en vez de una carta',

  sendAppeal: 'Enviar la apelación',
  appealSubmittedMsg: `Recibimos su apelación y le responderemos en un plazo de ${law.daysToAnswer} días. Reclamación `,
  appealUnknown:
    'Todavía no sabemos si su apelación nos llegó. Inténtelo otra vez: no puede llegar dos veces.',
  appealLastDay: 'Último día para apelar',
  backToAppeal: 'Volver a mi apelación',
  appealNotSent: 'Su apelación no se envió',
  appealNotSentMessage: 'Todo lo que escribió y agregó sigue aquí. Inténtelo de nuevo en un momento.',
  addFilesAgain: 'Sus palabras siguen aquí. Agregue otra vez sus fotos y documentos.',
  appealedBefore: 'Ya tenemos una apelación de esta reclamación. La encontrará entre sus apelaciones.',
};
