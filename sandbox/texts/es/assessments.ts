import type { AssessmentsTexts } from '../../../src/texts/assessments';

export const assessments: AssessmentsTexts = {
  headerTitle: 'Cuéntenos cómo está',
  headerDesc: 'Sus respuestas nos ayudan a ayudarle. Nadie está obligado a responder.',
  assessments: 'Preguntas de salud',
  HRAButtonText: 'Responder las preguntas',
  PPVSurveyButtonText: 'Contar cómo fue su cita',
  look: 'Ver',
  noSurveysDescOne: 'Por ahora no hay preguntas para usted',
  noSurveysDescTwo: 'En su lista de cuidados está lo que le conviene este año.',
  noSurveysButtonText: 'Abrir mi lista',
  toolTipHeader: '¿Quién ve mis respuestas?',
  toolTipDesc: 'Su equipo médico y las enfermeras de su plan. No cambian lo que paga su plan.',
};
