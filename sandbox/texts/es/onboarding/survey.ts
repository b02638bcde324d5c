import type { SurveyTexts } from '../../../../src/texts/onboarding/survey';
import { phones } from '../../../../src/texts/phones';

const { nurseLine, medicare } = phones;

export const survey: SurveyTexts = {
  surveyQuestion: 'Pregunta [step] de [count]',
  aboutYourHealth: 'Su salud',
  whyWeAskHealth: 'Así le sugerimos la ayuda que le conviene.',
  onlyTheirs: 'Solo [name] puede responder. Usted puede leer las preguntas.',
  skipQuestions: 'Omitir las preguntas',
  surveyChooseOne: 'Elija la respuesta que mejor le describe, u omita las preguntas.',
  surveyChooseAny: 'Marque lo que le interesa, u omita las preguntas.',
  surveyRefused: 'Su respuesta no se guardó. Inténtelo de nuevo.',
  surveyUnknown: 'Aún no sabemos si su respuesta se guardó. Inténtelo de nuevo y lo comprobamos.',
  surveySent: 'Su respuesta se guardó.',

  topReviewHeader: 'Nos alegra saberlo',
  topReviewDesc: 'Su plan le ayuda a',
  topReviewDesc1: 'seguir bien',
  topReviewDesc2: 'sin costo.',
  topReviewLink: 'Ver los programas',
  bottomReviewHeader: 'No tiene que pasar por esto sin ayuda',
  bottomReviewDesc: 'Nuestro equipo de enfermería puede ayudarle.',
  bottomReviewEmail: 'Vea qué hace',
  bottomReviewDesc1: '',
  bottomReviewCallDesc: 'Llame a enfermería',
  bottomReviewCall: nurseLine.number,
  bottomReviewCallDesc1: nurseLine.hours.es,

  assessmentStep: 'Algo más para usted',
  assessmentTitle: 'Su evaluación personal de salud',
  letsGo: '¡Vamos!',
  notNow: 'Ahora no',

  hraTitle: 'Diez minutos para su salud',
  hraDescription:
    'Una vez al año preguntamos a los miembros de su plan cómo están. Se llama evaluación de riesgos de salud.',
  accordionTitle1: '¿De qué me sirve?',
  accordionText1:
    'Sus respuestas muestran qué puede necesitar: transporte al médico, ayuda en casa o una enfermera que le acompañe.',
  accordionTitle2: '¿Qué me van a preguntar?',
  accordionText2:
    'Cómo se siente, qué medicinas toma y qué le cuesta en el día a día. Puede dejar preguntas sin responder.',
  accordionTitle3: '¿Quién ve mis respuestas?',
  accordionText3:
    'Su equipo médico, para planear con usted. Sus respuestas nunca cambian lo que su plan cubre ni lo que cuesta.',
  hraCallText: 'Llamar al',
  hraCallNumber: medicare.number,
  hraCallHours: `Atendemos ${medicare.hours.es}, y le hacemos las preguntas por teléfono.`,
};
