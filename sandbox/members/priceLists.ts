import { holdsIn, law } from '../../src/texts/law';
import { type Words, words } from '../words';
import type { KindName, Rate } from './kindsOfCare';

/** A fixed amount, a percentage once the deductible is met, or "no" if the plan doesn't pay. */
export type Price = `$${number}` | `${number}%` | 'no';

export interface PriceList {
  /** Where members go, or who pays. */
  columns: readonly Words[];
  /** One price for each column. Care without prices isn't covered. */
  prices: Readonly<Partial<Record<Rate, readonly Price[]>>>;
  /** Not covered, although other care with the same rate is. */
  unpaid?: readonly KindName[];
  /** Care from `unpaid` that is free for children under 19. */
  freeForChildren?: readonly KindName[];
  /** How often the plan covers it in a year. */
  visits?: Readonly<Partial<Record<KindName, number>>>;
  /** After how many months on the plan it is covered. */
  waits?: Readonly<Partial<Record<KindName, number>>>;
  /** What members must know in addition to the price. */
  notes?: Readonly<Partial<Record<KindName, Words>>>;
}

const inNetwork = words('In network', 'Dentro de la red');
const outOfNetwork = words('Out of network', 'Fuera de la red');

const VISITS = { therapy: 30, chiropractor: 12, acupuncture: 20, homeNurse: 100, eyeExam: 1 };

const NEVER_PAID: readonly KindName[] = [
  'cosmetic',
  'eyeLaser',
  'massage',
  'travelShot',
  'fertility',
  'whitening',
];

/** Notes for care where a plain yes or no would be misleading. */
const HOW_FAR = {
  skilledNursing: words(
    'For up to 100 days, while you recover from an illness or an operation, not to live there.',
    'Hasta 100 días, mientras se recupera de una enfermedad o una operación, no para vivir allí.',
  ),
  fertility: words(
    'It does pay for the tests that find the cause.',
    'Sí paga las pruebas que buscan la causa.',
  ),
  cosmetic: words(
    'It does pay for surgery that repairs what an accident, an illness or a birth defect has left.',
    'Sí paga la cirugía que repara lo que dejó un accidente, una enfermedad o un defecto de nacimiento.',
  ),
};
const WEIGHT_LOSS = {
  weightLoss: words(
    'Only if your weight puts your health in danger, and nothing else has helped.',
    'Solo si su peso pone en peligro su salud y nada más le ha ayudado.',
  ),
};
const GLASSES = {
  glasses: words(
    'For children under 19, your plan pays for one pair a year.',
    'A los menores de 19 años el plan les paga un par al año.',
  ),
};

export const individual: PriceList = {
  columns: [inNetwork, outOfNetwork],
  prices: {
    free: ['$0', '50%'],
    visit: ['$20', '50%'],
    specialist: ['$45', '50%'],
    urgent: ['$60', '$60'],
    emergency: ['20%', '20%'],
    abroad: ['20%', '20%'],
    test: ['$15', '50%'],
    scan: ['20%', '50%'],
    therapy: ['$25', '50%'],
    hospital: ['20%', '50%'],
    home: ['20%', '50%'],
    generic: ['$10', 'no'],
    brand: ['$35', 'no'],
    specialty: ['20%', 'no'],
    injected: ['20%', '50%'],
    cleaning: ['$0', '50%'],
    filling: ['20%', '50%'],
    crown: ['50%', 'no'],
  },
  unpaid: ['glasses', 'hearingAids', 'weightLoss', ...NEVER_PAID],
  freeForChildren: ['glasses'],
  notes: { ...GLASSES, ...HOW_FAR },
  visits: VISITS,
};

export const group: PriceList = {
  columns: [
    words('Preferred doctors', 'Médicos preferidos'),
    words('Other doctors in network', 'Otros médicos de la red'),
    outOfNetwork,
  ],
  prices: {
    free: ['$0', '$0', '40%'],
    visit: ['$20', '$40', '40%'],
    specialist: ['$35', '$60', '40%'],
    urgent: ['$50', '$50', '40%'],
    emergency: ['10%', '10%', '10%'],
    abroad: ['10%', '10%', '10%'],
    test: ['$15', '$30', '40%'],
    scan: ['10%', '20%', '40%'],
    therapy: ['$25', '$40', '40%'],
    hospital: ['10%', '20%', '40%'],
    home: ['10%', '20%', '40%'],
    generic: ['$10', '$15', '40%'],
    brand: ['$35', '$50', '40%'],
    specialty: ['20%', '20%', '40%'],
    injected: ['10%', '20%', '40%'],
    cleaning: ['$0', '$0', '40%'],
    filling: ['10%', '20%', '40%'],
    crown: ['50%', '50%', 'no'],
  },
  unpaid: ['glasses', 'hearingAids', ...NEVER_PAID],
  freeForChildren: ['glasses'],
  notes: { ...GLASSES, ...HOW_FAR, ...WEIGHT_LOSS },
  visits: VISITS,
};

export const medicare: PriceList = {
  columns: [inNetwork],
  prices: {
    free: ['$0'],
    visit: ['$0'],
    specialist: ['$15'],
    urgent: ['$25'],
    emergency: ['$90'],
    abroad: ['$90'],
    test: ['$0'],
    scan: ['$0'],
    therapy: ['$0'],
    hospital: ['$295'],
    home: ['$0'],
    generic: ['$0'],
    brand: ['$25'],
    specialty: ['33%'],
    injected: [`${holdsIn(law.mostPercentOfInjections)}%`],
    cleaning: ['$0'],
    filling: ['$0'],
    crown: ['50%'],
  },
  unpaid: ['braces', ...NEVER_PAID],
  notes: { ...HOW_FAR, ...WEIGHT_LOSS },
  // Medicare has no limit for therapy, so its plans may not have one either.
  visits: { eyeExam: 1 },
};

const PART_D = words(
  'Medicare Part D pays for medicine from the pharmacy. It is a plan of its own, with its own card.',
  'Las medicinas de la farmacia las paga la Parte D de Medicare. Es otro plan, con su propia tarjeta.',
);

/**
 * Pays what Medicare leaves to its members. This doesn't include dental care, and medicine from the pharmacy needs a
 * plan of its own.
 */
export const supplement: PriceList = {
  columns: [words('With this plan', 'Con este plan')],
  prices: {
    free: ['$0'],
    visit: ['$0'],
    specialist: ['$0'],
    urgent: ['$0'],
    emergency: ['$0'],
    abroad: ['20%'],
    test: ['$0'],
    scan: ['$0'],
    therapy: ['$0'],
    hospital: ['$0'],
    home: ['$0'],
    injected: ['$0'],
  },
  unpaid: ['medicineShot', 'birthControl', 'eyeExam', 'glasses', 'hearingExam', 'hearingAids', ...NEVER_PAID],
  notes: {
    ...HOW_FAR,
    ...WEIGHT_LOSS,
    generic: PART_D,
    brand: PART_D,
    specialty: PART_D,
    medicineShot: words(
      'Medicare Part D pays for this shot: your plan for medicines.',
      'Esta vacuna la paga la Parte D de Medicare: su plan de medicinas.',
    ),
    abroad: words(
      'Only in part, and up to a limit. See your plan documents before you travel.',
      'Solo una parte, y hasta un límite. Lea los documentos de su plan antes de viajar.',
    ),
    acupuncture: words(
      'Only for lower back pain that has lasted 12 weeks or more.',
      'Solo para el dolor lumbar que dura 12 semanas o más.',
    ),
  },
};

/** Only covers dental care. */
export const dental: PriceList = {
  columns: [inNetwork, outOfNetwork],
  prices: { cleaning: ['$0', '50%'], filling: ['20%', '50%'], crown: ['50%', 'no'] },
  unpaid: NEVER_PAID,
  waits: { crown: 6 },
};
