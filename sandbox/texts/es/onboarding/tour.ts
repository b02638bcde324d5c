import type { TourTexts } from '../../../../src/texts/onboarding/tour';

export const tour: TourTexts = {
  tour_welcome: 'Para empezar',
  tour_benefits: 'Beneficios incluidos',
  tour_costs: 'Costo de la atención',
  tour_providers: 'Proveedores',
  tour_prescriptions: 'Medicinas recetadas',
  tourPage: 'página [page] de [count]',
  forWhom: 'Para [name], dentro de su red',

  personalVideo: 'Su plan en un video',
  videoFailed: 'Su video no se puede ver en este momento. Mientras tanto, puede leer sobre su plan.',
  checkingintoTopics: '¿Qué le gustaría saber primero?',
  topic: 'Tema',
  selectTopic: 'Elija un tema',

  onlineServiceTitle: 'Aproveche mejor su plan',

  quenlarPCP: 'Consulta con un médico Quenlar',
  copayTitle: '¿Qué es un copago?',
  costShareExplaination:
    'Un precio fijo por una consulta o una medicina, por ejemplo $20. Usted lo paga cada vez y su plan paga el resto.',
  L1PrimaryTitle: '¿Qué es la atención primaria?',
  L1PrimaryPopUpDesc:
    'Las consultas con el médico que ve primero: para chequeos, síntomas nuevos y recetas. Los especialistas tienen su propio precio.',

  payFirst: 'Esto lo paga usted primero: su deducible',
  noDeductible: 'Esto lo paga usted primero: no tiene deducible',
  payAtMost: 'Lo máximo en un año: su gasto máximo de bolsillo',
  deductibleTitleText: 'Deducible',
  deductibleHeaderText: 'Su deducible con Medicare',
  outOfPocketMaximum: 'Gasto máximo de bolsillo',
  benefitServiceSPSub2:
    'Si la atención no tiene un precio fijo, usted paga primero su deducible. Después, usted y su plan comparten el costo. Cuando haya pagado su gasto máximo de bolsillo, su plan paga toda la atención cubierta por el resto del año.',
  benefitServiceSPSub2M:
    'Lo que usted paga cada año por su atención antes de que su plan de Medicare empiece a pagar. Algunos planes no lo tienen.',
  outOfPocketMaximumSubHeader:
    'Lo máximo que paga en un año por la atención que cubre Medicare. Las primas y la mayoría de las medicinas no cuentan.',

  whatWouldYouPay: '¿Cuánto pagaría usted?',
  careYouNeed: 'La atención que necesita',
  alreadyPaid: 'Ya ha pagado',
  deductiblePaid: 'Mi deducible de [amount]',
  outOfPocketPaid: 'Mi gasto máximo de [amount]',
  nothingPaid: 'Nada todavía',
  pleaseSelect: 'Elija una opción',
  calculate: 'Calcular',
  youPayAbout: 'Usted paga unos',
  noEstimate: 'Aún no lo sabemos',
  planPaysRest: 'Su plan paga el resto.',
  costShareBrief: '¿Qué es el coseguro?',
  coinsuranceDescription:
    'Su parte de una factura cuando ya ha pagado el deducible. Si es el 20%, de una factura de $100 usted paga $20 y su plan $80.',
};
