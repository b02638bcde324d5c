/*
 * Defines which benefits each type of plan lists, in what order, and which kind of care sets the
 * price of each. Small helpers pair names with costs to make groups, and the groups make up
 * categories. Health, Medicare and supplement plans share most categories and differ in their
 * keys, messages and pharmacy list, while dental plans take just one category. No prices are here:
 * readers look them up by kind of care. Everything is built once, when the module loads, and
 * shared from then on.
 */
import { procedures } from '../../care/procedures';
import { type Words, words } from '../../words';
import { type KindName, kindOfCare } from '../kindsOfCare';
import * as names from './names';

/** One kind of care, or one for each place where members can get it. */
export type Costs = KindName | readonly (readonly [Words, KindName])[];

/**
 * Benefits that cost the same. Readers work out prices once per group, so names with different
 * costs belong in different groups.
 */
interface Group {
  benefits: readonly Words[];
  costs: Costs;
}

export interface Category {
  /**
   * Also the beginning of the keys of the benefits inside, so changing it changes theirs.
   */
  key: string;
  name: Words;
  groups: readonly Group[];
  message?: Words;
}

const category = (key: string, name: Words, groups: readonly Group[], message?: Words): Category => ({
  key,
  name,
  groups,
  message,
});

/**
 * Many names with one cost. `one` is the short form for a single name that is written out on the
 * spot.
 */
const all = (benefits: readonly Words[], costs: Costs): Group => ({ benefits, costs });
const one = (en: string, es: string, costs: Costs): Group => all([words(en, es)], costs);
/** Kinds of care with their own names. */
const kinds = (...list: KindName[]): Group[] => list.map(kind => all([kindOfCare(kind).name], kind));

/**
 * The first three places are priced as the given kind, but a hospital stay always as `hospital`.
 * So `places('xray')` gives three X-ray prices and one hospital price.
 */
const places = (kind: KindName): Costs => [
  [words('At a doctor’s office', 'En el consultorio'), kind],
  [words('At an outpatient center', 'En un centro ambulatorio'), kind],
  [words('At a hospital, for the day', 'En un hospital, durante el día'), kind],
  [words('During a hospital stay', 'Durante una hospitalización'), 'hospital'],
];
/**
 * A video meeting is priced as `video`, whatever the kind is in person.
 */
const meetings = (kind: KindName): Costs => [
  [words('In person', 'En persona'), kind],
  [words('By video', 'Por video'), 'video'],
];
/**
 * All three supplies have the same kind, so only their labels tell them apart.
 */
const supplies = (kind: KindName): Costs => [
  [words('30 days, from a pharmacy', '30 días, en una farmacia'), kind],
  [words('90 days, from a pharmacy', '90 días, en una farmacia'), kind],
  [words('90 days, by mail', '90 días, por correo postal'), kind],
];

/**
 * The short list of prices also picks its doctor visits from here and reads only the first name of
 * each group, so each group has one name. The supplement plans recognize this very object, so it
 * must not be copied on the way there.
 */
export const overview = category(
  'benefits.headers.os.value',
  words('Benefits and Coverage', 'Beneficios y cobertura'),
  [
    ...kinds('visit', 'specialist', 'video', 'urgent', 'emergency', 'checkUp'),
    one('Lab tests and X-rays', 'Análisis y radiografías', 'lab'),
    ...kinds('hospital', 'generic', 'brand'),
  ],
  words('What members ask about most.', 'Lo que más se pregunta.'),
);

/**
 * These slices depend on the order of `pictures`: X-ray, ultrasound, CT, PET, then the two MRIs. A
 * line added in the middle would move pictures to the wrong price.
 */
const { bodyParts, pictures } = names;
const xray = names.each(pictures.slice(0, 1), bodyParts);
const ultrasound = names.each(pictures.slice(1, 2), bodyParts);
/**
 * Two pictures, CT and PET, with 28 body parts give 56 benefits, all priced as `ct`.
 */
const ct = names.each(pictures.slice(2, 4), bodyParts);
const mri = names.each(pictures.slice(4), bodyParts);

/**
 * The order must match the lines of `names.medicines`, because the pharmacy list pairs them by
 * position.
 */
const MEDICINES = ['generic', 'brand', 'specialty'] as const;

/**
 * The part that health, Medicare and supplement plans have in common. Many entries come from
 * combining lists: 6 operations with 28 body parts give 168 kinds of surgery. Therapies use only
 * the first 14 body parts, from the knee to the lower back, which makes 42 entries for the three
 * of them.
 */
const medical: readonly Category[] = [
  overview,
  category(
    'benefits.preventive',
    words('Preventive care', 'Atención preventiva'),
    [
      ...procedures
        .filter(({ care }) => care === 'checkUp' || care === 'shot')
        .map(({ name, care }) => all([name], care)),
      all(names.checkUps, 'checkUp'),
      all(names.shots, 'shot'),
      all(names.medicineShots, 'medicineShot'),
      ...kinds('travelShot', 'nutrition', 'birthControl'),
    ],
    words(
      'Care that keeps you healthy costs you nothing with doctors in your network.',
      'La atención que cuida su salud no le cuesta nada con los médicos de su red.',
    ),
  ),
  category('benefits.specialists', words('Specialists', 'Especialistas'), [
    all(names.specialists, meetings('specialist')),
    one('Doctor for older adults', 'Geriatría', meetings('visit')),
  ]),
  category('benefits.urgent', words('Emergency and urgent care', 'Emergencias y atención urgente'), [
    ...kinds('urgent'),
    one('Walk-in clinic', 'Clínica sin cita', 'urgent'),
    ...kinds('emergency', 'ambulance'),
    one('Air ambulance', 'Ambulancia aérea', 'ambulance'),
    ...kinds('abroad'),
  ]),
  category('benefits.imaging', words('Imaging', 'Radiografías e imágenes'), [
    ...kinds('xray', 'ultrasound', 'ct', 'mri'),
    all(xray, places('xray')),
    all(ultrasound, places('ultrasound')),
    all(ct, places('ct')),
    all(mri, places('mri')),
  ]),
  category('benefits.lab', words('Lab tests', 'Análisis de laboratorio'), [
    ...kinds('lab'),
    all(names.labTests, places('lab')),
    one('Cholesterol test', 'Prueba de colesterol', 'checkUp'),
  ]),
  category('benefits.surgery', words('Surgery', 'Cirugías'), [
    ...kinds('surgery', 'weightLoss', 'cosmetic', 'eyeLaser'),
    all(names.each(names.operations, bodyParts), places('surgery')),
  ]),
  category('benefits.therapy', words('Therapy', 'Terapias'), [
    ...kinds('therapy', 'chiropractor', 'acupuncture', 'otherTherapy', 'massage'),
    one('Speech therapy', 'Terapia del habla', 'otherTherapy'),
    ...names.therapies.map(([kind, name]) => all(names.each([name], bodyParts.slice(0, 14)), places(kind))),
  ]),
  category('benefits.hospital', words('Hospital and home care', 'Hospital y atención en casa'), [
    ...kinds('hospital'),
    all(names.stays, 'hospital'),
    ...kinds('skilledNursing', 'dialysis', 'hospice', 'homeNurse'),
    one('Infusions at home', 'Infusiones en casa', 'homeNurse'),
  ]),
  category('benefits.mentalHealth', words('Mental health', 'Salud mental'), [
    ...kinds('mind'),
    all(names.mind, meetings('mind')),
    one('Day program', 'Programa diurno', 'hospital'),
    one('Hospital stay for mental health', 'Hospitalización por salud mental', 'hospital'),
  ]),
  category('benefits.maternity', words('Pregnancy and family', 'Embarazo y familia'), [
    ...kinds('pregnancy'),
    one('Ultrasound during pregnancy', 'Ecografía durante el embarazo', places('ultrasound')),
    ...kinds('breastfeeding'),
    one('Fertility tests', 'Pruebas de fertilidad', places('specialist')),
    ...kinds('fertility'),
    one('Sterilization for women', 'Esterilización para mujeres', 'birthControl'),
    one('Sterilization for men', 'Esterilización para hombres', places('surgery')),
    ...kinds('birth'),
    all(names.births, 'birth'),
  ]),
];

/**
 * The list of benefits looks for this key to add the allowance for health products, so the two
 * must change together.
 */
const equipment = category('benefits.equipment', words('Medical equipment', 'Equipo médico'), [
  ...kinds('equipment'),
  all(names.equipment, 'equipment'),
  one('Breast pump', 'Extractor de leche', 'breastfeeding'),
]);

const extras = category('benefits.extracoverage', words('Extra coverage', 'Cobertura adicional'), [
  one('Care while you travel', 'Atención durante sus viajes', 'urgent'),
]);

/**
 * Each of the 3 medicines is combined with 33 conditions, which gives 99 benefits with three
 * supplies each. The position of the medicine picks its kind: 0 is `generic`, 1 is `brand` and 2
 * is `specialty`. A fourth medicine without a fourth kind would be priced as `generic`. Supplement
 * plans take only the key and name from here, and bring their own groups and message.
 */
const pharmacy = category(
  'benefits.pharmacy',
  words('Pharmacy', 'Farmacia'),
  [
    ...kinds('injected', ...MEDICINES),
    ...names.medicines.map((name, tier) =>
      all(names.each([name], names.conditions), supplies(MEDICINES[tier] ?? 'generic')),
    ),
  ],
  words(
    'Ask your doctor whether there is a generic medicine: it works the same and costs less.',
    'Pregunte a su médico si hay una medicina genérica: tiene el mismo efecto y cuesta menos.',
  ),
);

/** `key` starts with the part of the app that has the plan's documents about it. */
const senses = (key: string): readonly Category[] => [
  category(`${key}vision`, words('Vision', 'Vista'), [
    ...kinds('eyeExam', 'glasses'),
    one('Contact lenses', 'Lentes de contacto', 'glasses'),
    one('Cataract surgery', 'Cirugía de cataratas', 'surgery'),
  ]),
  category('benefits.hearing', words('Hearing', 'Audición'), [
    ...kinds('hearingExam', 'hearingAids'),
    one('Hearing aid fitting', 'Ajuste de audífonos', 'hearingAids'),
  ]),
  category(`${key}dental`, words('Dental', 'Dental'), [
    ...kinds('cleaning'),
    all(names.teethChecks, 'cleaning'),
    ...kinds('filling', 'toothRemoval', 'gums'),
    all(names.teethRepairs, 'filling'),
    ...kinds('crown', 'braces'),
    all(names.newTeeth, 'crown'),
    ...kinds('whitening'),
  ]),
];

/**
 * The empty start gives the keys `vision` and `dental`, where the other plans have
 * `benefits.vision` and `benefits.dental`. Hearing has the same key in all of them.
 */
export const healthCategories: readonly Category[] = [...medical, pharmacy, equipment, extras, ...senses('')];

export const medicareCategories: readonly Category[] = [
  ...medical,
  pharmacy,
  equipment,
  extras,
  ...senses('benefits.'),
];

/** With a supplement, Medicare approves the care, and there is no network to recommend. */
export const supplementCategories: readonly Category[] = [
  ...medical.map(one => (one === overview ? one : { ...one, message: undefined })),
  category(
    pharmacy.key,
    pharmacy.name,
    kinds('injected', ...MEDICINES),
    words(
      'Your plan doesn’t pay for medicine from the pharmacy. You need a separate plan for it: Medicare Part D.',
      'Su plan no paga las medicinas de la farmacia. Para ellas necesita otro plan: la Parte D de Medicare.',
    ),
  ),
  equipment,
  extras,
  ...senses('benefits.'),
];

/**
 * Takes the last category of `senses`, so dental must stay at the end there. A category added
 * after it would replace the whole list of dental plans.
 */
export const dentalCategories: readonly Category[] = senses('benefits.').slice(-1);
