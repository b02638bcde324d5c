import type { HealthyRewardsTexts } from '../../../src/texts/healthyRewards';
import { phones } from '../../../src/texts/phones';
import { shortName } from '../../members/brandOf';
import { healthyPages } from '../links';

export const healthyRewards: HealthyRewardsTexts = {
  ...healthyPages,
  healthyHeader: `Healthy ${shortName} Rewards`,
  healthyLead: 'Cuide su salud y reciba dólares a cambio.',
  healthyIntro: `Llegan a su tarjeta ${shortName} Dollars. Con ella paga alimentos y productos de salud.`,
  healthyJoin: 'Unirme ahora',
  healthyGo: 'Ver lo que llevo ganado',
  healthyNotYours: 'Usted puede ver estas recompensas. Solo el miembro puede unirse y cobrarlas.',

  healthyClaimTitle: 'Cómo recibir sus recompensas',
  healthyClaimFirst: 'Únase al programa.',
  healthyClaimLink: 'Unirme en línea',
  healthyClaimSteps: [
    'Elija lo que convenga, como la consulta anual de bienestar.',
    'Vaya a la cita. El médico nos avisa.',
    'Ponemos los dólares en la tarjeta. Puede tardar unas semanas.',
    'Pague con la tarjeta, en la tienda o en línea.',
  ],

  healthyValueTitle: 'Una tarjeta para todo lo que gane',
  healthyValueText: 'Le llega por correo postal una sola vez. Lo que gane va siempre a la misma.',
  healthyValueMore: 'Gaste a más tardar el 31 de diciembre lo que gane este año.',
  healthyValueButton: 'Empezar a ganar',

  healthyProgramTitle: 'Qué cuenta',
  healthyProgramText: 'Su plan cubre todo.',
  healthyProgramLinkText: 'Ver la lista completa',
  healthyVisits: [
    { title: 'Consulta anual de bienestar', subTitle: 'Hable de cómo está y de lo que necesita' },
    { title: 'Vacuna contra la gripe', subTitle: 'Con su médico o en una farmacia' },
    { title: 'Preguntas de salud', subTitle: 'Diez minutos, por teléfono o en línea' },
  ],
  healthyTests: [
    { title: 'Examen de la vista', subTitle: 'Cada año, si tiene diabetes' },
    { title: 'Densidad de los huesos', subTitle: 'Descubre huesos débiles antes de que se rompan' },
    { title: 'Prueba de cáncer de colon', subTitle: 'Hay una que puede hacer en casa' },
  ],
  healthyClosing: 'Pregunte a su médico cuáles le convienen.',

  healthyContactTitle: '¿Tiene preguntas?',
  healthyContactText: `Llame al ${phones.medicare.number}, ${phones.medicare.hours.es}`,
  healthyTerms: 'Las recompensas no se cambian por efectivo. Nunca cambian lo que cubre su plan.',
  healthyTermsLinkText: 'Términos del programa',
  healthyRightsLinkText: 'Sus derechos',
};
