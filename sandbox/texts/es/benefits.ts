import type { BenefitsTexts } from '../../../src/texts/benefits';
import { everydayWords } from '../everydayWords';
import { benefitPapers } from '../links';

export const benefits: BenefitsTexts = {
  whatsCovered: 'Lo que cubre su plan',
  searchPlaceholder: 'Busque, por ejemplo, radiografía',
  noResults: 'No encontramos nada',
  noResultsMessage: 'Pruebe con otra palabra o mire las categorías. Su plan quizás lo cubra: pregúntenos.',
  coveredMedicines: 'Ver qué medicinas están cubiertas',
  everydayWords: everydayWords.es,
  wholeCategory: 'Todo lo de esta categoría',

  coverageBannerTitle: 'Su año de cobertura',
  coveragePeriod: 'Del [from] al [to]',
  deductiblesLabel: 'Se paga primero (deducible)',
  outOfNetworkLabel: 'Lo máximo que se paga al año',
  limitReached: 'Ya se llegó a ese límite: la atención que cuenta para él no cuesta nada en la red.',
  coinsuranceLabel: 'Se paga después del deducible',
  deductibleFirst: 'Le quedan [amount] de su deducible. Primero paga eso; después, [share].',
  deductibleMet: 'Ya pagó su deducible. Solo paga [share].',
  maximumPaysThis:
    'Ya llegó a su gasto máximo de bolsillo. Hasta fin de año no paga nada por esto en su red. Después vuelve a pagar el precio que ve abajo.',
  maximumReached:
    'Ya llegó a su gasto máximo de bolsillo. Hasta fin de año no paga nada por la atención en su red que cuenta para ese máximo.',
  maximumLeavesOut:
    'Ya llegó a su gasto máximo de bolsillo, pero esta atención no cuenta para ese máximo. Usted sigue pagando el precio que ve abajo.',
  yearOf: {
    deductibleFirst: 'A [name] le quedan [amount] del deducible. Primero se paga eso; después, [share].',
    deductibleMet: 'El deducible de [name] ya está pagado. Solo se paga [share].',
    maximumPaysThis:
      '[name] ya llegó al gasto máximo de bolsillo. Hasta fin de año, esto no cuesta nada en la red. Después vuelve a valer el precio que ve abajo.',
    maximumReached:
      '[name] ya llegó al gasto máximo de bolsillo. Hasta fin de año, la atención en la red que cuenta para ese máximo no cuesta nada.',
    maximumLeavesOut:
      '[name] ya llegó al gasto máximo de bolsillo, pero esta atención no cuenta para ese máximo. Se sigue pagando el precio que ve abajo.',
  },
  shareBelow: 'la parte que ve abajo',

  selectTitle: 'Categoría',
  findWhoDoesIt: 'Buscar atención cerca de usted',
  nothingListed: 'No hay beneficios que mostrar',
  nothingListedMessage: 'Aquí verá qué cubre su plan y cuánto cuesta, en cuanto tengamos la información.',
  vision: 'Vista',
  dental: 'Dental',
  forChildren: 'Para niños hasta que cumplan 19 años.',
  forEverybody: 'Para niños y adultos.',
  pediatricVision: 'Atención de la vista para niños',
  pediatricDental: 'Atención dental para niños',
  adultDental: 'Atención dental para adultos',
  viewCareBenefits: 'Vea qué está cubierto (PDF)',
  currentEffectiveYr: '',

  weydHeader: 'Atención de la vista más allá de Medicare',
  weydVisionDesc: 'Su plan le ayuda a pagar los exámenes de la vista y los lentes.',
  weydHearingHeader: 'Audífonos',
  weydHearingDesc: 'Su plan le da un monto para comprar audífonos.',
  weydDentalHeader: 'Atención dental más allá de Medicare',
  weydDentalDesc: 'Su plan paga las limpiezas y ayuda con los empastes y las coronas.',
  weydDwnldButnText: 'Leer el resumen (PDF)',
  ...benefitPapers,

  dentalIntroduction: 'Lo que su plan paga por sus dientes y quién puede atenderle.',
  dentalPaper: 'Qué está cubierto (PDF)',
  findADentist: 'Buscar un dentista',
  dentalQuestions: 'Preguntas frecuentes',
  dentalIdCard: 'Su tarjeta de miembro',

  videoTitle: 'Su plan de un vistazo',
  videoDetail: 'Qué está cubierto, cuánto cuesta y por dónde empezar.',
  goToBenefits: 'Ver todos los beneficios',

  popularSectionTitle: 'Más sobre su plan',
  popularSectionDocumentAndFormsTitle: 'Documentos y formularios',
  documentAndFormsDescription: 'Todos los detalles de su plan',
  careProgramTitle: 'Programas de atención',
  careProgramDescription: 'Ayuda con una enfermedad, de una enfermera que le conoce',
  downloadOverview: 'Descargar un resumen (PDF)',
  medSuppBenefitsPlan: 'Su plan suplementario (PDF)',
  cancelPlan: '¿Necesita cancelar su plan?',
  cancelPlanSteps:
    'Si compró su plan en el mercado de seguros, cancélelo allí. Nosotros no podemos hacerlo por usted.\nSi nos lo compró a nosotros, llame al número de su tarjeta de miembro.\nAsegúrese de que su próximo plan haya empezado. Después de cancelar, quizás tenga que esperar hasta la próxima inscripción.',
};
