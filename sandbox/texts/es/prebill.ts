import type { PrebillTexts } from '../../../src/texts/prebill';
import { newYear } from '../../members/days';

const [thisYear, nextYear] = [newYear(), newYear(1)].map(day => day.slice(0, 4));

export const prebill: PrebillTexts = {
  offerHeader: 'Su plan el próximo año',
  offerTitle: `Conserve su plan en ${nextYear}`,
  renewsByItself: 'Su plan se renueva solo. Aquí puede confirmarlo.',
  renewedTitle: `Conserva su plan en ${nextYear}`,
  nothingToDo: 'No tiene que hacer nada.',
  renew: 'Conservar mi plan',
  renewFor: 'Conservarlo por [amount] al mes',
  comparePlans: 'Comparar los dos planes',
  callAgent: '¿Preguntas? Llame al [phone]',
  noOffer: 'Ahora no hay nada que renovar.',

  currentPlan: `Su plan actual de ${thisYear}`,
  newPlan: `Su nuevo plan de ${nextYear}`,
  eachMonth: '/mes',
  inNetwork: 'Comparación dentro de la red',
  outOfNetwork: 'La comparación fuera de la red no está disponible en este momento.',
  priceMissing: 'Ahora no podemos mostrar cuánto pagaría usted.',
  noValue: 'N/D',
  loading: 'Cargando, espere por favor ',
  noComparison: 'NO HAY DATOS DISPONIBLES',
  alertTitle: 'Renovación',
  notAvailable: 'Este servicio no está disponible en este momento o no forma parte de su plan.',

  sending: 'Avisando a su plan de que quiere conservarlo',
  thankYou: 'Gracias por seguir con nosotros',
  notRenewed: 'Su plan no ha confirmado que quiere conservarlo. Envíelo otra vez: cuenta una sola vez.',
  sendAgain: 'Enviar de nuevo',
};
