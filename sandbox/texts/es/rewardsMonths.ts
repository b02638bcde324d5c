/*
 * Supplies the Spanish wording for the rewards-by-month page and for the care programs page. Both
 * objects start by spreading in a small set of links from the shared links module and then add
 * their texts, so an address is changed there and not in the translation.
 */
import type { CareProgramsTexts, RewardsMonthsTexts } from '../../../src/texts/rewardsMonths';
import { careProgramPages, walkingPage } from '../links';

/**
 * The spread comes first, so a text below with the same key as a link would replace that link.
 */
export const rewardsMonths: RewardsMonthsTexts = {
  ...walkingPage,
  rewardsByMonth: 'Sus recompensas por mes',
  month: 'Mes',
  rewardsBalance: 'Por canjear',
  totalEarnedNull: 'Todavía nada',
  rewardsMTD: 'Puntos en el mes',
  rewardsYTD: 'Puntos en el año',
  walkingTitle: 'Camine con Ardevo',
  rewardsEarning: 'Sus pasos también dan puntos. Ardevo los cuenta en su teléfono.',
  rewardsLink: 'Abrir Ardevo',
  rewardsLink2: 'Cómo funciona',
  emptyMonthTitle: 'Hasta entonces no había ganado nada',
  emptyMonthText: 'Los puntos pueden tardar unas semanas en llegar.',
};

/**
 * The bullets finish the sentence in cardSubTitle, which ends in a colon, so a new one has to be a
 * noun phrase that fits after "vive con".
 */
export const carePrograms: CareProgramsTexts = {
  ...careProgramPages,
  headerTitle: 'Ayuda para vivir con una enfermedad',
  headerBody:
    'El plan tiene personas que conocen estas enfermedades y tienen tiempo para hablar. No cuesta nada.',
  bodyTitle: 'Programe una llamada de enfermería',
  bodyContentPt1: 'Una enfermera puede llamarle cuando le venga bien.',
  bodyContentPt2: 'Elegir la hora',
  cardTitle: 'Programas de atención',
  cardSubTitle: 'Hay uno para quien vive con:',
  bullet1: 'Diabetes',
  bullet2: 'Asma o EPOC',
  bullet3: 'Una enfermedad del corazón',
  bullet4: 'Un dolor que no se va',
  bullet5: 'Una enfermedad de los riñones',
  buttonTitle: 'Ver los programas',
  footerLinkoutText: 'Más para cuidar su salud',
};
