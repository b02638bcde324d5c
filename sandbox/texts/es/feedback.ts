/*
 * Holds the Spanish texts of two report forms, one for wrong provider details and one for problems
 * in the app, with the picture, sending and thank-you texts that follow. Only the nurse line
 * number comes from outside.
 */
import type { FeedbackTexts } from '../../../src/texts/feedback';
import { phones } from '../../../src/texts/phones';

/**
 * `providerTitle` needs a name for its slot; `anyProvider` asks the same without one. `notSent`
 * and `maybeSent` are not interchangeable: the first is for a known failure, the second for a
 * missing reply, when the report may have arrived. The second also promises that a repeat is
 * recorded once, so use it only where sending twice cannot create two reports.
 */
export const feedback: FeedbackTexts = {
  header: 'Cuéntenos',
  providerTitle: '¿Qué dato de [name] está mal?',
  anyProvider: '¿Qué está mal aquí?',
  wrongDetails: 'Un dato no es correcto',
  providerDetails: 'Datos del proveedor:',
  addressWrong: 'Dirección',
  phoneWrong: 'Número de teléfono',
  specialtyWrong: 'Especialidad',
  nameWrong: 'Nombre',
  hoursWrong: 'Horario de atención',
  notThere: 'Ya no trabaja allí',
  notInNetwork: 'No acepta mi plan',
  noNewPatients: 'No acepta pacientes nuevos',
  otherwise: 'Otra cosa, sin necesidad de respuesta',
  choose: 'Elija qué está mal.',
  chooseDetails: 'Elija al menos uno.',

  problemTitle: '¿Qué salió mal?',
  radioOption1: 'Una página no funciona',
  radioOption2: 'Un dato no es correcto',
  radioOption3: 'No encuentro algo',
  radioOption4: 'Otra cosa',
  whatElse: '¿Qué es?',
  whatElseMissing: 'Escriba una o dos palabras.',

  pictureTitle: '¿Enviar una imagen de la página?',
  pictureNote:
    'Nos ayuda a ver lo que usted vio. Puede mostrar datos de su salud y de su plan; solo nosotros la recibimos.',
  pictureName: 'La página de la que viene',
  usePicture: 'Usar esta imagen',
  noPicture: 'No enviar la imagen',
  pictureGoesToo: 'La imagen de la página va con el informe.',

  emergency: `En una emergencia, llame al 911. Si tiene una pregunta de salud, una enfermera responde de día y de noche: ${phones.nurseLine.number}.`,
  inYourWords: 'Con sus palabras (opcional)',
  answerComes: 'La respuesta llega a sus mensajes.',
  send: 'Enviar',
  notSent: 'No se envió. Todo lo que escribió sigue aquí. Inténtelo de nuevo.',
  maybeSent: 'No llegó respuesta. Inténtelo de nuevo: su aviso se registra una sola vez.',
  sentTitle: 'Gracias por avisarnos',
  sent: 'Recibimos su aviso y nos ocupamos de él.',
  sentNumber: 'Su número es [number].',
  toMessages: 'Ir a mis mensajes',
  done: 'Listo',
};
