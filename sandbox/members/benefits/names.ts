/*
 * Holds the names of benefits in English and Spanish, as text with one pair per line and a bar
 * between the languages. The categories decide what each list costs, and use some lists as they
 * are and multiply others with `each`. In a multiplied list, every new line adds as many benefits
 * as the other list has entries. Some lists are also read by position, so the order of their lines
 * matters. The English names become part of the benefits' keys, so correcting one also changes its
 * key.
 */
import { rowsOf } from '../../table';
import { type Words, words } from '../../words';
import type { KindName } from '../kindsOfCare';

/** One name per line, in both languages. */
const names = (list: string): Words[] => rowsOf(list).map(([en, es]) => words(en, es));

/** For example "MRI", combined with each of "of the knee" and "of the head". */
export const each = (things: readonly Words[], ends: readonly Words[]): Words[] =>
  things.flatMap(thing => ends.map(end => words(`${thing.en} ${end.en}`, `${thing.es} ${end.es}`)));

/**
 * These are endings, not full names, so both languages start with their own “of the”. Spanish
 * needs the article that fits the noun: `del pie`, but `de la mano`. The first 14 lines, down to
 * the lower back, are also the ones that therapies are combined with. Inserting a line among them
 * pushes the lower back out of therapy, so other parts belong further down.
 */
export const bodyParts = names(`
  of the knee | de la rodilla
  of the hip | de la cadera
  of the ankle | del tobillo
  of the foot | del pie
  of the shoulder | del hombro
  of the elbow | del codo
  of the wrist | de la muñeca
  of the hand | de la mano
  of the neck | del cuello
  of the jaw | de la mandíbula
  of the head | de la cabeza
  of the ears | de los oídos
  of the upper back | de la espalda alta
  of the lower back | de la espalda baja
  of the chest | del pecho
  of the heart | del corazón
  of the abdomen | del abdomen
  of the liver | del hígado
  of the kidneys | de los riñones
  of the pelvis | de la pelvis
  of the eyes | de los ojos
  of the throat | de la garganta
  of the thyroid | de la tiroides
  of the stomach | del estómago
  of the bladder | de la vejiga
  of the leg | de la pierna
  of the arm | del brazo
  of the spine | de la columna
`);

/**
 * The categories cut this list by position into X-ray, ultrasound, CT with PET, and the rest as
 * MRI. A new line at the end is therefore priced as `mri`.
 */
export const pictures = names(`
  X-ray | Radiografía
  Ultrasound | Ecografía
  CT scan | Tomografía
  PET scan | Tomografía por emisión de positrones
  MRI | Resonancia magnética
  MRI with contrast | Resonancia magnética con contraste
`);

/**
 * Each line is combined with all 28 body parts, so one more operation means 28 more benefits. The
 * names have to read well before endings such as “of the knee”.
 */
export const operations = names(`
  Surgery | Cirugía
  Minimally invasive surgery | Cirugía mínimamente invasiva
  Biopsy | Biopsia
  Repair | Reparación
  Reconstruction | Reconstrucción
  Second surgery | Segunda cirugía
`);

/**
 * Unlike the plain lists, each name brings its own kind of care, because the three are priced
 * differently. Combined with a body part, the first becomes “Physical therapy of the knee”.
 */
export const therapies: readonly (readonly [KindName, Words])[] = [
  ['therapy', words('Physical therapy', 'Fisioterapia')],
  ['otherTherapy', words('Occupational therapy', 'Terapia ocupacional')],
  ['chiropractor', words('Chiropractic care', 'Quiropráctica')],
];

/**
 * Each has two prices, in person as `specialist` and by video as `video`. The doctor for older
 * adults is missing on purpose from this list's price: the categories add that one as an ordinary
 * `visit`.
 */
export const specialists = names(`
  Allergy doctor | Alergología
  Heart doctor | Cardiología
  Skin doctor | Dermatología
  Diabetes and hormone doctor | Endocrinología
  Stomach doctor | Gastroenterología
  Gynecologist | Ginecología
  Blood doctor | Hematología
  Infection doctor | Infectología
  Kidney doctor | Nefrología
  Nerve doctor | Neurología
  Brain surgeon | Neurocirugía
  Cancer doctor | Oncología
  Eye doctor | Oftalmología
  Bone and joint doctor | Ortopedia
  Ear, nose and throat doctor | Otorrinolaringología
  Pain doctor | Medicina del dolor
  Foot doctor | Podiatría
  Lung doctor | Neumología
  Arthritis doctor | Reumatología
  Sleep doctor | Medicina del sueño
  Surgeon | Cirugía general
  Urologist | Urología
  Vein doctor | Cirugía vascular
`);

/**
 * All of these are priced as `checkUp`. The preventive category also lists the check-ups and shots
 * among the procedures, so a name in both places would appear twice with the same key.
 */
export const checkUps = names(`
  Well-child visit | Control del niño sano
  Lung cancer screening | Detección de cáncer de pulmón
  Skin cancer screening | Detección de cáncer de piel
  Blood pressure check | Control de la presión
  Diabetes screening | Detección de diabetes
  HIV test | Prueba de VIH
  Depression screening | Detección de depresión
  Hearing check for children | Examen de audición para niños
  Eye check for children | Examen de la vista para niños
`);

/**
 * Priced as `shot`. A shot that belongs with the medicines goes into the next list, which has a
 * kind of its own.
 */
export const shots = names(`
  Pneumonia shot | Vacuna contra la neumonía
  Hepatitis B shot | Vacuna contra la hepatitis B
`);

/** In Medicare, the plan for medicines covers these. */
export const medicineShots = names(`
  Shingles shot | Vacuna contra el herpes zóster
  Tetanus shot | Vacuna contra el tétanos
  Measles shot | Vacuna contra el sarampión
`);

/**
 * Priced as `lab` at three places, and as `hospital` during a stay. The cholesterol test is not
 * here because it is priced as a `checkUp`, and the categories add it on its own.
 */
export const labTests = names(`
  Blood count | Hemograma
  Blood sugar | Azúcar en la sangre
  Long-term blood sugar (A1C) | Azúcar a largo plazo (A1C)
  Liver test | Prueba del hígado
  Kidney test | Prueba de los riñones
  Thyroid test | Prueba de la tiroides
  Iron test | Prueba de hierro
  Vitamin B12 test | Prueba de vitamina B12
  Vitamin D test | Prueba de vitamina D
  Clotting test | Prueba de coagulación
  Blood type | Grupo sanguíneo
  Allergy blood test | Prueba de alergias en la sangre
  Arthritis test | Prueba de artritis
  Prostate test (PSA) | Prueba de próstata (PSA)
  Pregnancy test | Prueba de embarazo
  Urine test | Análisis de orina
  Urine culture | Cultivo de orina
  Stool test | Análisis de heces
  Throat swab | Cultivo de garganta
  Flu test | Prueba de gripe
  COVID-19 test | Prueba de COVID-19
  Hepatitis test | Prueba de hepatitis
  Tuberculosis test | Prueba de tuberculosis
  Medicine level in the blood | Nivel de medicinas en la sangre
  Hormone test | Prueba de hormonas
  Tumor marker | Marcador tumoral
  Tissue exam | Examen de tejido
  Genetic test | Prueba genética
`);

/**
 * One line per tier, from generic to specialty. The position of a line picks its price, so
 * swapping two lines would swap their prices while the names stay the same.
 */
export const medicines = names(`
  Generic medicine | Medicina genérica
  Brand-name medicine | Medicina de marca
  Specialty medicine | Medicina especializada
`);

/**
 * Endings for the medicines above, for example “Generic medicine for asthma”. Each line becomes
 * three benefits, one per tier, even where a condition is listed for just one reason.
 */
export const conditions = names(`
  for acid reflux | para el reflujo
  for acne | para el acné
  for ADHD | para el TDAH
  for allergies | para las alergias
  for anxiety | para la ansiedad
  for arthritis | para la artritis
  for asthma | para el asma
  for blood clots | para los coágulos
  for blood pressure | para la presión
  for cancer | para el cáncer
  for cholesterol | para el colesterol
  for cough and cold | para la tos y el resfriado
  for depression | para la depresión
  for diabetes | para la diabetes
  for epilepsy | para la epilepsia
  for eye infections | para las infecciones de los ojos
  for gout | para la gota
  for heart failure | para la insuficiencia cardíaca
  for hepatitis | para la hepatitis
  for HIV | para el VIH
  for infections | para las infecciones
  for lung disease | para las enfermedades pulmonares
  for migraine | para la migraña
  for multiple sclerosis | para la esclerosis múltiple
  for nausea | para las náuseas
  for osteoporosis | para la osteoporosis
  for pain | para el dolor
  for Parkinson’s disease | para el párkinson
  for the prostate | para la próstata
  for psoriasis | para la psoriasis
  for rashes | para las erupciones
  for sleep | para dormir
  for the thyroid | para la tiroides
`);

/**
 * All priced as `equipment`. The breast pump stands apart in the categories because it is priced
 * as `breastfeeding`.
 */
export const equipment = names(`
  Blood pressure monitor | Tensiómetro
  Blood sugar monitor | Medidor de azúcar
  Compression stockings | Medias de compresión
  CPAP machine | Aparato CPAP
  Crutches | Muletas
  Hospital bed | Cama de hospital
  Insulin pump | Bomba de insulina
  Knee brace | Rodillera
  Nebulizer | Nebulizador
  Orthopedic shoes | Zapatos ortopédicos
  Oxygen | Oxígeno
  Prosthesis | Prótesis
  Walker | Andador
  Wheelchair | Silla de ruedas
  Wound dressings | Apósitos
`);

/**
 * Each can be in person, priced as `mind`, or by video. The day program and the hospital stay have
 * no video price, so the categories add them separately as `hospital`.
 */
export const mind = names(`
  Talk therapy, alone | Psicoterapia individual
  Talk therapy, in a group | Psicoterapia en grupo
  Family therapy | Terapia familiar
  Psychiatrist | Psiquiatría
  Treatment for alcohol use | Tratamiento por consumo de alcohol
  Treatment for drug use | Tratamiento por consumo de drogas
  Autism therapy | Terapia para el autismo
`);

export const births = names(`
  Birth in a birthing center | Parto en una casa de partos
  Cesarean birth | Cesárea
  Care of the newborn | Atención del recién nacido
`);

/**
 * Priced as `hospital` whatever the stay is for, with no choice of place.
 */
export const stays = names(`
  Intensive care | Cuidados intensivos
  Rehabilitation hospital | Hospital de rehabilitación
  Organ transplant | Trasplante de órganos
`);

/**
 * These share the price of a cleaning.
 */
export const teethChecks = names(`
  Check-up | Revisión dental
  Dental X-ray | Radiografía dental
  Fluoride | Flúor
  Sealants | Selladores
`);

/**
 * These are priced as `filling`, also the wisdom tooth, although the category has a separate kind
 * for removing teeth.
 */
export const teethRepairs = names(`
  Deep cleaning | Limpieza profunda
  Root canal | Tratamiento de conducto
  Wisdom tooth removal | Extracción de muela del juicio
`);

/**
 * These are priced as `crown`, the night guard included.
 */
export const newTeeth = names(`
  Bridge | Puente
  Dentures | Dentadura postiza
  Implant | Implante
  Night guard | Férula nocturna
`);
