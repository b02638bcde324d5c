import type { AgeInTexts } from '../../../src/texts/ageIn';
import { law } from '../../../src/texts/law';
import { phones } from '../../../src/texts/phones';
import { ageInStartLinks } from '../ageInLinks';
import { ageInChecklist } from './ageInChecklist';
import { ageInEducation } from './ageInEducation';
import { ageInQuiz } from './ageInQuiz';

const { medicare } = law;

export const ageInData: AgeInTexts = {
  ...ageInStartLinks,
  ...ageInChecklist,
  ...ageInEducation,
  ...ageInQuiz,
  signUpBy: 'Inscríbase a más tardar el [deadline]',
  signUpFrom: 'Parte B: inscríbase a partir del [opens]',
  signUpButton: 'Inscribirse en Medicare',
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
    'Inscríbase hoy en la Parte A, la del hospital: si no le cuesta nada, le cubre desde el [partA]. En la Parte B, la de los médicos, inscríbase del [opens] al [closes]. La cobertura empieza al mes siguiente.',
  missedNote:
    'Esperar puede encarecer la Parte B para siempre. Si ha tenido cobertura por un empleo, quizá no tenga que esperar: llámenos.',
  againNote:
    'La inscripción termina el [closes]. La siguiente es en enero, y esperar puede encarecer la Parte B para siempre.',
  noBirthdayTitle: 'Inscríbase antes de cumplir 65',
  noBirthdayText:
    'La inscripción en Medicare se abre tres meses antes del mes en que cumple 65 años. Si se inscribe en esos tres meses, la cobertura empieza con ese mes.',
  noBirthdayNote: '¿Nació un día primero? Entonces todo es un mes antes.',
  askBy: 'Pregunte en el trabajo a más tardar el [deadline]',
  askText:
    `Su plan viene de un empleo. Mientras usted o su cónyuge trabajen allí, quizá pueda inscribirse en Medicare más tarde sin pagar más. En una empresa de menos de ${medicare.peopleInCompany} personas no se puede: inscríbase a más tardar ese día y la cobertura empezará el [cover].` as const,
  anyDayTitle: 'Quizá no tenga que esperar',
  anyDayText: `Su plan viene de un empleo. Mientras usted o su cónyuge trabajen allí, puede inscribirse en Medicare cualquier día, y también durante los ${medicare.monthsAfterWork} meses siguientes. En una empresa de menos de ${medicare.peopleInCompany} personas Medicare tiene que pagar primero: llámenos ya.`,
  signedUpTitle: 'Ya se inscribió',
  signedUpText:
    'La tarjeta de Medicare le llega por correo postal, con el día en que empieza la cobertura. Díganos ese día antes de cancelar su plan con nosotros: así ni paga dos veces ni se queda sin cobertura.',
  coveredTitle: 'Usted ya tiene Medicare',
  coveredText: 'No tiene que inscribirse otra vez. Si tiene una pregunta sobre su plan, llámenos.',

  medicareMadeEasierTitle: 'Medicare en tres pasos',
  medicareMadeEasierSubText: 'Informarse, elegir, inscribirse: cada cosa a su tiempo.',
  stepWithTime: '[when]: [step]',
  now: 'Ahora',
  next: 'Después',
  last: 'Por último',
  by: 'A más tardar el [day]',
  workTitle: '¿Tiene cobertura por un empleo?',
  workText: `Si usted o su cónyuge todavía trabajan y tienen un plan de ese empleo, quizá pueda esperar sin pagar más después. <b>Pregunte antes de su fecha límite:</b> en una empresa de menos de ${medicare.peopleInCompany} personas, Medicare tiene que pagar primero. <b>Al dejar el trabajo</b> tiene ${medicare.monthsAfterWork} meses para la Parte B y ${medicare.monthsForPlans} para un plan de medicinas. Cuentan desde que termina el empleo o su cobertura, lo que ocurra primero. Ni COBRA ni un plan de jubilados alargan el plazo.`,
  datesTitle: 'Fechas que le ahorran dinero',
  datesText: 'Se aplican si se inscribe a más tardar el [deadline].',
  creditBy: 'Antes del [day]: avise al mercado de seguros',
  creditNow: 'Ahora: avise al mercado de seguros',
  creditText:
    'Si recibe un crédito fiscal para su plan, termina en cuanto pueda tener Medicare, aunque no se inscriba. Lo que reciba después tendrá que devolverlo con sus impuestos.',
  savingsBy: 'Antes del [day]: deje de aportar a su cuenta de ahorros para la salud',
  savingsNow: 'Ahora: deje de aportar a su cuenta de ahorros para la salud',
  savingsText: `Con Medicare no se permiten esos aportes. Si se inscribe después de cumplir 65, deje de aportar ${medicare.monthsPartAReachesBack} meses antes de inscribirse, porque la Parte A cubre también hacia atrás.`,
  plansUntil: 'A más tardar el [day]: elija un plan de medicinas',
  plansSoon: 'Lo antes posible: elija un plan de medicinas',
  plansText: `O un plan Medicare Advantage que las incluya. Después quizá tenga que esperar al otoño, y pasar más de ${medicare.daysWithoutMedicines} días sin cobertura de medicinas lo encarece para siempre.`,
  supplementUntil: 'A más tardar el [day]: compre un plan suplementario, si lo quiere',
  supplementSoon: `En los primeros ${medicare.monthsForSupplement} meses de la Parte B: compre un plan suplementario, si lo quiere`,
  supplementText: `Paga la parte que le toca a usted con Medicare Original. Durante ${medicare.monthsForSupplement} meses desde que empieza la Parte B nadie puede negárselo. Después, en la mayoría de los estados las aseguradoras sí pueden.`,

  advisorTitle: 'Hable con alguien',
  advisorText:
    'Nuestros asesores conocen las fechas, los costos y los planes. Es gratis y no tiene que comprar nada.',
  agencyText: 'Su propia agencia le ayuda con Medicare.',
  agencyWithoutNumber:
    'Su propia agencia le ayuda con Medicare. Encontrará su número en las cartas que le envió.',
  advisorHours: `Contestan ${phones.advisors.hours.es}`,
  tty: `Audición o habla (TTY): ${phones.tty.number}`,
};
