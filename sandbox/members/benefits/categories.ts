import { words } from '../../care/table';
import type { Words } from '../claims/catalogue';
import type { Care } from '../priceLists';
import * as names from './names';

/** One price, or one for each place that the member can go to. */
type Costs = Care | readonly (readonly [Words, Care])[];

interface Group {
  benefits: readonly Words[];
  costs: Costs;
}

export interface Category {
  key: string;
  name: Words;
  groups: readonly Group[];
  message?: Words;
  /** Explains each of its benefits. */
  tip?: Words;
}

const category = (
  key: string,
  name: Words,
  groups: readonly Group[],
  more?: Pick<Category, 'message' | 'tip'>,
): Category => ({ key, name, groups, ...more });

const all = (benefits: readonly Words[], costs: Costs): Group => ({ benefits, costs });
const one = (en: string, es: string, costs: Costs): Group => all([words(en, es)], costs);

const places = (care: Care): Costs => [
  [words('At a doctor’s office', 'En el consultorio'), care],
  [words('At an outpatient center', 'En un centro ambulatorio'), care],
  [words('At a hospital, for the day', 'En un hospital, durante el día'), 'hospital'],
  [words('During a hospital stay', 'Durante una hospitalización'), 'hospital'],
];
const MEETINGS: Costs = [
  [words('In person', 'En persona'), 'specialist'],
  [words('By video', 'Por video'), 'visit'],
];
const supplies = (care: Care): Costs => [
  [words('30 days, from a pharmacy', '30 días, en una farmacia'), care],
  [words('90 days, from a pharmacy', '90 días, en una farmacia'), care],
  [words('90 days, by mail', '90 días, por correo postal'), care],
];

export const approval = {
  tip: words(
    'Your doctor asks us for approval before the appointment. Without it the plan may not pay.',
    'Su médico nos pide la aprobación antes de la cita. Sin ella, es posible que el plan no pague.',
  ),
};

export const overview = category(
  'benefits.headers.os.value',
  words('Benefits and Coverage', 'Beneficios y cobertura'),
  [
    one('Primary care visit', 'Consulta con su médico', 'visit'),
    one('Specialist visit', 'Consulta con un especialista', 'specialist'),
    one('Visit by video', 'Consulta por video', 'free'),
    one('Urgent care', 'Atención urgente', 'urgent'),
    one('Emergency room', 'Sala de emergencias', 'emergency'),
    one('Preventive care', 'Atención preventiva', 'free'),
    one('Lab tests and X-rays', 'Análisis y radiografías', 'test'),
    one('Hospital stay', 'Hospitalización', 'hospital'),
    one('Generic medicine', 'Medicina genérica', 'generic'),
    one('Brand-name medicine', 'Medicina de marca', 'brand'),
  ],
  { message: words('What members ask about most.', 'Lo que más se pregunta.') },
);

const [xRays = [], ...scans] = names.pictures.map(kind => names.each([kind], names.bodyParts));

const [generic = [], brand = [], specialty = []] = names.medicines.map(kind =>
  names.each([kind], names.conditions),
);

const TIERS = ['generic', 'brand', 'specialty'] as const;
const givenByDoctors = one('Medicine that a doctor gives you', 'Medicina que le da un médico', 'injected');

const extras = category('benefits.extracoverage', words('Extra coverage', 'Cobertura adicional'), [
  one('Care while you travel', 'Atención durante sus viajes', 'urgent'),
]);

export const healthCategories: readonly Category[] = [
  overview,
  category(
    'benefits.preventive',
    words('Preventive care', 'Atención preventiva'),
    [all(names.checkUps, 'free')],
    {
      message: words(
        'Care that keeps you healthy costs you nothing with doctors of your network.',
        'La atención que cuida su salud no le cuesta nada con los médicos de su red.',
      ),
    },
  ),
  category('benefits.specialists', words('Specialists', 'Especialistas'), [all(names.specialists, MEETINGS)]),
  category('benefits.urgent', words('Emergency and urgent care', 'Emergencias y atención urgente'), [
    all(names.walkIns, 'urgent'),
    all(names.emergencies, 'emergency'),
  ]),
  category(
    'benefits.imaging',
    words('Imaging', 'Radiografías e imágenes'),
    [all(xRays, places('test')), all(scans.flat(), places('scan'))],
    approval,
  ),
  category('benefits.lab', words('Lab tests', 'Análisis de laboratorio'), [
    all(names.labTests, places('test')),
  ]),
  category(
    'benefits.surgery',
    words('Surgery', 'Cirugías'),
    [all(names.each(names.operations, names.bodyParts), places('hospital'))],
    approval,
  ),
  category('benefits.therapy', words('Therapy', 'Terapias'), [
    all(names.each(names.therapies, names.bodyParts.slice(0, 14)), places('therapy')),
  ]),
  category(
    'benefits.hospital',
    words('Hospital and home care', 'Hospital y atención en casa'),
    [all(names.stays, 'hospital')],
    approval,
  ),
  category('benefits.mentalHealth', words('Mental health', 'Salud mental'), [
    all(names.mind, MEETINGS),
    one('Hospital stay for mental health', 'Hospitalización por salud mental', 'hospital'),
  ]),
  category('benefits.maternity', words('Pregnancy and family', 'Embarazo y familia'), [
    all(names.family, places('specialist')),
    all(names.births, 'hospital'),
  ]),
  category(
    'benefits.pharmacy',
    words('Pharmacy', 'Farmacia'),
    [
      givenByDoctors,
      all(generic, supplies('generic')),
      all(brand, supplies('brand')),
      all(specialty, supplies('specialty')),
    ],
    {
      message: words(
        'Ask your doctor whether there is a generic medicine: it works the same and costs less.',
        'Pregunte a su médico si hay una medicina genérica: tiene el mismo efecto y cuesta menos.',
      ),
    },
  ),
  category('benefits.equipment', words('Medical equipment', 'Equipo médico'), [all(names.equipment, 'test')]),
  extras,
];

const teeth = category('benefits.dental', words('Dental', 'Dental'), [
  all(names.teeth.slice(0, 6), 'free'),
  all(names.teeth.slice(6), 'test'),
]);

/** Medicare plans of this kind look after eyes, ears and teeth too. */
export const medicareCategories: readonly Category[] = [
  ...healthCategories,
  category('benefits.vision', words('Vision', 'Vista'), [all(names.eyes, 'free')]),
  category('benefits.hearing', words('Hearing', 'Audición'), [all(names.ears, 'free')]),
  teeth,
];

/** Medicare approves the care and its supplement follows: there is no network, and nobody has to ask the plan first. */
export const supplementCategories: readonly Category[] = healthCategories.map(one =>
  one.key === 'benefits.pharmacy'
    ? category(
        one.key,
        one.name,
        [givenByDoctors, ...names.medicines.map((name, tier) => all([name], TIERS[tier] ?? 'generic'))],
        {
          message: words(
            'Your plan doesn’t pay for medicine from the pharmacy. You need a separate plan for it: Medicare Part D.',
            'Su plan no paga las medicinas de la farmacia. Para ellas necesita otro plan: la Parte D de Medicare.',
          ),
        },
      )
    : { ...one, tip: undefined, message: one.key === overview.key ? one.message : undefined },
);

export const dentalCategories: readonly Category[] = [teeth];
