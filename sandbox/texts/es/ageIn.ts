import type { AgeInTexts } from '../../../src/texts/ageIn';
import { phones } from '../../../src/texts/phones';
import { ageInStartLinks } from '../ageInLinks';
import { ageInChecklist } from './ageInChecklist';
import { ageInEducation } from './ageInEducation';
import { ageInQuiz } from './ageInQuiz';

export const ageInData: AgeInTexts = {
  ...ageInStartLinks,
  ...ageInChecklist,
  ...ageInEducation,
  ...ageInQuiz,
  signUpBy: 'Inscríbase a más tardar el [deadline]',
  signUpFrom: 'Inscríbase a partir del [opens]',
  youTurn65: 'Usted cumple 65 años el [day].',
  youWere65: 'Usted cumplió 65 años el [day].',
  helpedTurns65: '[name] cumple 65 años el [day].',
  helpedWas65: '[name] cumplió 65 años el [day].',
  aheadText: 'Inscríbase en Medicare entre el [opens] y el [deadline], y la cobertura empezará el [cover].',
  openText: 'Inscríbase ya en Medicare y la cobertura empezará el [cover].',
  inTimeNote: 'La inscripción cierra el [closes], pero si espera, la cobertura empieza más tarde.',
  lateText: 'Inscríbase este mes en Medicare y la cobertura empezará el [cover].',
  lateNote: 'Cada mes de espera retrasa un mes el comienzo. La inscripción termina el [closes].',
  missedText:
    'La próxima inscripción en Medicare va del [opens] al [closes]. La cobertura empieza al mes siguiente.',
  missedNote:
    'Esperar puede encarecer la Parte B para siempre. Si ha tenido cobertura por un empleo, quizá no tenga que esperar: llámenos.',
  againNote:
    'La inscripción termina el [closes]. La siguiente es en enero, y esperar puede encarecer la Parte B para siempre.',
  noBirthdayTitle: 'Inscríbase antes de cumplir 65',
  noBirthdayText:
    'La inscripción en Medicare se abre tres meses antes del mes en que cumple 65 años. Si se inscribe en esos tres meses, la cobertura empieza con ese mes.',
  noBirthdayNote: '¿Nació un día primero? Entonces todo es un mes antes.',
  coveredTitle: 'Usted ya tiene Medicare',
  coveredText: 'No tiene que inscribirse otra vez. Si tiene una pregunta sobre su plan, llámenos.',

  medicareMadeEasierTitle: 'Medicare en tres pasos',
  medicareMadeEasierSubText: 'Informarse, elegir, inscribirse: cada cosa a su tiempo.',
  stepWithTime: '[when]: [step]',
  now: 'Ahora',
  next: 'Después',
  last: 'Por último',
  from: 'Desde el [day]',
  by: 'A más tardar el [day]',
  workTitle: '¿Tiene cobertura por un empleo?',
  workText:
    'Si usted o su cónyuge todavía trabajan y tienen un plan de ese empleo, quizá pueda esperar sin pagar más después. <b>Pregunte antes de su fecha límite:</b> en una empresa pequeña, Medicare tiene que pagar primero.',

  advisorTitle: 'Hable con alguien',
  advisorText:
    'Nuestros asesores conocen las fechas, los costos y los planes. Es gratis y no tiene que comprar nada.',
  agencyText: 'Su propia agencia le ayuda con Medicare.',
  advisorHours: `Contestan ${phones.advisors.hours.es}`,
  tty: `Audición o habla (TTY): ${phones.tty.number}`,
};
