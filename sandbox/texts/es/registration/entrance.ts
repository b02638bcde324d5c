import { phones } from '../../../../src/texts/phones';
import type { EntranceTexts } from '../../../../src/texts/registration/entrance';

const { number, hours } = phones.memberServices;

export const entrance: EntranceTexts = {
  next: 'Siguiente',
  yes: 'Sí',
  no: 'No',
  callNow: 'Llamar ahora',
  toSignIn: 'Ir a iniciar sesión',

  needHelp: 'Pedir ayuda por teléfono',
  needHelpTitle: 'Con gusto le ayudamos',
  needHelpDesc: `Llámenos al ${number}, ${hours.es} Si puede, tenga a mano su tarjeta de miembro.`,

  sampleName: 'Su nombre',
  sampleTitle: 'Su tarjeta de miembro',
  sampleFront: 'Frente de la tarjeta',
  sampleBack: 'Reverso de la tarjeta',
  memberId: 'Número de miembro',
  memberIdPlace: 'Está en el frente de su tarjeta.',
  seeBothSides: 'Ver los dos lados',
  noCard: `¿Sin tarjeta? Llame al ${number}.`,

  notCheckedTitle: 'No pudimos comprobarlo',
  notReached:
    'Parece que no tiene conexión. Lo que escribió sigue aquí. Revise su conexión. En cuanto vuelva, seguiremos sin que haga nada.',
  offline:
    'Parece que no tiene conexión. Lo que escribió sigue aquí. Revise su conexión e inténtelo otra vez.',
  notChecked: 'Algo falló de nuestra parte. Lo que escribió sigue aquí. Inténtelo de nuevo en un momento.',
  lockedTitle: 'Demasiados intentos',
  lockedUntil:
    `Para proteger las cuentas, hay que esperar un poco. Podrá intentarlo de nuevo a [time:la|las] [time]. También puede llamarnos al ${number}.` as const,
  locked: `Para proteger las cuentas, esto está cerrado por ahora. Llámenos al ${number} o inténtelo otro día.`,
  tokenExpiredTitle: 'Empiece de nuevo, por favor',
  tokenExpired: 'Para proteger sus datos, esta página se cierra después de un rato. No se cambió nada.',
  otherAppTitle: 'Su plan es de [app]',
  otherApp: `Esta aplicación es para otros planes. Descargue la de [app] o llámenos al ${number}.` as const,

  question: 'Pregunta [number]',
  chooseQuestion: 'Elija una pregunta',
  ownQuestion: 'Escribir mi propia pregunta',
  yourQuestion: 'Su pregunta',
  answer: 'Su respuesta',
  answerHint: 'Elija respuestas que solo usted sepa.',
  questionLength: 'Escriba una pregunta de 4 a 255 caracteres.',
  questionTwice: 'Ya tiene esta pregunta.',
  answerLength: 'Escriba una respuesta de 3 a 30 caracteres.',
  answerTwice: 'Escriba una respuesta distinta de la pregunta y de las otras respuestas.',
  securityGuidelines: 'Reglas para las preguntas',
  securityRules: [
    'Preguntas: de 4 a 255 caracteres',
    'Preguntas: cada una distinta de las otras',
    'Respuestas: de 3 a 30 caracteres',
    'Respuestas: distintas de su pregunta y de las otras respuestas',
  ],
  securityExamples: ['Pregunta: ¿Cuál era su color favorito?', 'Respuesta: Verde'],
  readyQuestions: [
    '¿Cómo se llamaba su primera mascota?',
    '¿En qué ciudad nació?',
    '¿Cuál fue su primer trabajo?',
    '¿Cómo se llamaba su primera escuela?',
    '¿Cuál era su comida favorita en la infancia?',
    '¿Cuál fue su primer auto?',
  ],
};
