/*
 * Keeps the fields of care that a search knows as text tables, and turns them into one flat list
 * when the module loads. A map made from that list lets one lookup take a code, a number or a name
 * in either language. specialtyOf reads the map and may return undefined, while specialty goes
 * through it and throws instead. codesIn uses the list, or fixed groups of codes, to turn a chosen
 * category into a filter. The constants build on each other from top to bottom: table must come
 * before the list, and the list before the map.
 */
import { type KindName, kindNamed } from '../members/kindsOfCare';
import { listOf, rowsOf } from '../table';
import { type Words, words } from '../words';

/** What members choose first. */
export const categories = {
  '01': words('Primary care', 'Atención primaria'),
  '02': words('Specialists', 'Especialistas'),
  '03': words('Hospitals and facilities', 'Hospitales y centros'),
  '04': words('Labs', 'Laboratorios'),
  '05': words('X-rays and imaging', 'Radiografías e imágenes'),
  '07': words('Pharmacies', 'Farmacias'),
  '08': words('Dentists', 'Dentistas'),
  '11': words('Urgent care centers', 'Centros de atención urgente'),
  '12': words('Mental health', 'Salud mental'),
};

/** JavaScript puts "11" before "01". */
export const categoriesInOrder = Object.entries(categories).sort(([one], [other]) =>
  one.localeCompare(other),
);

/**
 * Taken from the keys above, so a table for a code that isn't there, such as '06', doesn't
 * compile. A new category must be added to the object first.
 */
type CategoryCode = keyof typeof categories;

/**
 * One row of the tables below. The list and the lookups hand out the same object, not copies, so a
 * change to one entry would show up everywhere.
 */
export interface Specialty {
  /**
   * Text, because zeros at the start and letters count: '008' is family medicine, while 8 is the
   * number of allergy and immunology.
   */
  code: string;
  /** Its ID in the newer search. */
  number: number;
  /**
   * Comes from the call of table, not from the row. An entry has just one, but codesIn can also
   * put it into a smaller group: optometry is in '02' and also in VIS.
   */
  category: CategoryCode;
  /**
   * Both languages also serve as keys for specialtyOf, so whoever changes a name here changes what
   * can be looked up.
   */
  name: Words;
  /** The kind of care that a visit there is. */
  care: KindName;
  /** Other names that members use, in both languages. */
  calls: readonly string[];
}

/**
 * Reads the cells of a row by position: code, number, kind of care, English name, Spanish name,
 * other names. A row with its cells in another order would still compile, but fill the wrong
 * fields. The first row below becomes code '008', number 89 and category '01', with the care that
 * kindNamed gives for 'visit'. A missing number would become NaN, because Number(undefined) is
 * NaN.
 */
const table = (category: CategoryCode, list: string): Specialty[] =>
  rowsOf(list).map(([code = '', number, care, en, es, calls]) => ({
    code,
    number: Number(number),
    category,
    care: kindNamed(care),
    name: words(en, es),
    calls: listOf(calls),
  }));

/**
 * The order is that of the calls below, not that of the category codes: '12' and '08' come before
 * '03'. A new row needs a code and a number that no other row uses as either, because both are
 * keys of the same map. Other names may repeat, since they aren't keys: "rehab" belongs to 025,
 * 065, 122 and 305, and specialtyOf('rehab') finds none of them.
 */
export const specialties: readonly Specialty[] = [
  ...table(
    '01',
    `
  008 | 89 | visit | Family medicine | Medicina familiar | family doctor, family practice, general practitioner, gp, pcp, physical, médico de familia, médico de cabecera, telemedicine, telehealth, video visit, accepting patients, speaks spanish, telemedicina, consulta por video, pacientes, habla español
  011 | 93 | visit | Internal medicine | Medicina interna | internist, adult doctor, internista, médico general
  038 | 97 | visit | Pediatrics | Pediatría | pediatrician, child doctor, kids doctor, baby doctor, toddler, son, daughter, pediatra, médico de niños, bebé, hijo, hija
  P04 | 124 | visit | Geriatrics | Geriatría | geriatrician, doctor for older people, senior care, geriatra, personas mayores
`,
  ),
  ...table(
    '02',
    `
  003 | 8 | specialist | Allergy and immunology | Alergia e inmunología | allergist, allergy doctor, alergista, alergólogo
  006 | 9 | specialist | Cardiology | Cardiología | cardiologist, heart doctor, cardiólogo, médico del corazón, ekg, ecg, stress test, echocardiogram, electrocardiograma, prueba de esfuerzo, ecocardiograma
  007 | 14 | specialist | Dermatology | Dermatología | dermatologist, skin doctor, skin tag, mole removal, skin tag removal, wart removal, quitar un lunar, quitar una verruga, dermatólogo, médico de la piel
  004 | 26 | specialist | Ear, nose and throat | Oído, nariz y garganta | ent, ear wax, ear wax removal, cera en el oído, otolaryngologist, otorrino, otorrinolaringólogo, voice, hoarse, throat, voz, ronquera, garganta
  E03 | 34 | specialist | Endocrinology | Endocrinología | endocrinologist, diabetes doctor, insulin pump, bomba de insulina, hormone doctor, endocrinólogo
  010 | 43 | specialist | Gastroenterology | Gastroenterología | gastroenterologist, gi doctor, stomach doctor, gastroenterólogo
  002 | 51 | specialist | General surgery | Cirugía general | surgeon, operation, operación, cirujano, biopsy, biopsia
  016 | 63 | specialist | Obstetrics and gynecology | Obstetricia y ginecología | gynecologist, obgyn, ob-gyn, women's doctor, pregnancy doctor, gyno, lady doctor, ginecólogo, obstetra, doctora de mujeres, médico de mujeres
  H01 | 64 | specialist | Hematology | Hematología | hematologist, blood doctor, hematólogo
  I01 | 65 | specialist | Infectious disease | Enfermedades infecciosas | infection doctor, infectólogo
  014 | 66 | specialist | Nephrology | Nefrología | nephrologist, kidney doctor, nefrólogo, médico del riñón
  015 | 67 | specialist | Neurology | Neurología | neurologist, nerve doctor, nerve test, brain doctor, neurólogo
  Z06 | 68 | specialist | Neurosurgery | Neurocirugía | neurosurgeon, brain surgeon, neurocirujano
  018 | 71 | specialist | Oncology | Oncología | oncologist, cancer doctor, oncólogo
  019 | 79 | specialist | Ophthalmology | Oftalmología | ophthalmologist, eye doctor, eye surgeon, oftalmólogo, oculista, médico de los ojos
  020 | 84 | specialist | Orthopedics | Ortopedia | orthopedist, orthopedic surgeon, cortisone shot, steroid shot, inyección de cortisona, infiltración, orthopaedics, bone doctor, back doctor, joint doctor, ortopedista, traumatólogo, médico de huesos
  P29 | 86 | specialist | Pain management | Tratamiento del dolor | pain doctor, pain clinic, clínica del dolor
  P01 | 92 | specialist | Plastic surgery | Cirugía plástica | plastic surgeon, tummy tuck, nose job, cirujano plástico
  048 | 94 | specialist | Podiatry | Podología | podiatrist, foot doctor, bunion surgery, podólogo, médico de los pies, feet, foot, toes, pies, pie
  025 | 96 | specialist | Physical medicine and rehabilitation | Medicina física y rehabilitación | physiatrist, rehab doctor, rehab, rehabilitación, fisiatra, wheelchair, silla de ruedas
  024 | 99 | specialist | Pulmonology | Neumología | pulmonologist, lung doctor, neumólogo, médico de los pulmones
  R01 | 100 | specialist | Rheumatology | Reumatología | rheumatologist, arthritis doctor, reumatólogo
  S01 | 106 | specialist | Sports medicine | Medicina deportiva | sports doctor, médico deportivo
  034 | 107 | specialist | Urology | Urología | urologist, bladder doctor, prostate doctor, urólogo
  V01 | 108 | specialist | Vascular surgery | Cirugía vascular | vascular surgeon, vein doctor, cirujano vascular
  028 | 118 | specialist | Sleep medicine | Medicina del sueño | sleep doctor, sleep study, cpap, médico del sueño, estudio del sueño
  G04 | 225 | specialist | Genetics | Genética | geneticist, genetic counselor, genetista
  041 | 136 | eyeExam | Optometry | Optometría | optometrist, eye exam, vision test, eye test, examen de la vista, glasses, contact lenses, contacts, optometrista, lentes, eyeglasses, anteojos, gafas
  026 | 139 | therapy | Physical therapy | Fisioterapia | physical therapist, physiotherapist, physiotherapy, pt, fisioterapeuta, terapia física
  027 | 152 | otherTherapy | Occupational therapy | Terapia ocupacional | occupational therapist, hand therapy, terapeuta ocupacional
  029 | 156 | otherTherapy | Speech therapy | Terapia del habla | speech therapist, speech pathologist, logopeda, terapia del lenguaje, terapeuta del habla
  035 | 157 | chiropractor | Chiropractic | Quiropráctica | chiropractor, back adjustment, quiropráctico
  A03 | 158 | acupuncture | Acupuncture | Acupuntura | acupuncturist, acupunturista
  032 | 160 | nutrition | Nutrition | Nutrición | dietitian, nutritionist, nutricionista, nutriólogo, dietista
  044 | 170 | hearingExam | Audiology | Audiología | audiologist, hearing doctor, hearing aids, audiólogo, audífonos, hearing aid, aparato para oír, aparatos auditivos
  042 | 171 | pregnancy | Midwifery | Partería | midwife, breastfeeding help, lactation consultant, breast pump, partera, comadrona, lactancia, extractor de leche
`,
  ),
  ...table(
    '12',
    `
  P02 | 172 | mind | Psychiatry | Psiquiatría | psychiatrist, mental health doctor, shrink, psiquiatra
  062 | 176 | mind | Psychology | Psicología | psychologist, psicólogo
  064 | 177 | mind | Counseling and therapy | Consejería y terapia | therapist, counselor, talk therapy, therapy, couples therapy, marriage counselor, terapeuta, consejero, terapia de pareja
  065 | 180 | mind | Addiction counseling | Consejería de adicciones | addiction counselor, rehab, rehab for alcohol, rehab for drinking, alcohol rehab, drug rehab, consejero de adicciones, rehabilitación, rehabilitación por alcohol
  C02 | 181 | mind | Child and teen psychiatry | Psiquiatría infantil y juvenil | child psychiatrist, therapy for my child, terapia para mi hijo, terapia para mi hija, psiquiatra infantil
  121 | 206 | hospital | Mental health facility | Centro de salud mental | psychiatric hospital, day program, hospital psiquiátrico
  122 | 207 | hospital | Addiction treatment facility | Centro de tratamiento de adicciones | detox, rehab, desintoxicación, rehabilitación
`,
  ),
  ...table(
    '08',
    `
  D01 | 182 | cleaning | General dentistry | Odontología general | dentist, dental, dentista, odontólogo, tooth pain, dolor de muelas
  D02 | 183 | braces | Orthodontics | Ortodoncia | orthodontist, braces, ortodoncista, frenillos
  D03 | 186 | toothRemoval | Oral surgery | Cirugía oral | oral surgeon, wisdom tooth, cirujano oral, muela del juicio
  D04 | 190 | cleaning | Pediatric dentistry | Odontología infantil | kids dentist, child dentist, dentista infantil
  D05 | 191 | gums | Gum care | Periodoncia | periodontist, gums, periodoncista, encías
`,
  ),
  ...table(
    '03',
    `
  301 | 192 | hospital | Hospital | Hospital | clinic, hospitalización, clínica
  304 | 194 | surgery | Ambulatory surgical center | Centro quirúrgico ambulatorio | outpatient surgery, day surgery, cirugía ambulatoria
  305 | 195 | hospital | Rehabilitation center | Centro de rehabilitación | rehab center, rehab, rehabilitación
  306 | 196 | skilledNursing | Skilled nursing facility | Centro de enfermería | nursing home, asilo, hogar de ancianos, residencia
  308 | 198 | dialysis | Dialysis center | Centro de diálisis | kidney dialysis, diálisis
  303 | 193 | emergency | Emergency room | Sala de emergencias | er, emergency, emergencia, urgencias
  307 | 197 | homeNurse | Home health care | Atención médica en casa | nurse at home, home aide, enfermera en casa, enfermera a domicilio, hospice, palliative care, cuidados paliativos, hospicio
`,
  ),
  ...table(
    '04',
    '401 | 199 | lab | Laboratory | Laboratorio | lab, labs, blood test, blood work, allergy test, prueba de alergia, pregnancy test, prueba de embarazo, covid test, drug test, urine test, análisis de sangre, examen de sangre, examen de orina, prueba de covid',
  ),
  ...table('05', '501 | 200 | ct | Imaging center | Centro de imágenes | radiology, radiología, scans'),
  ...table(
    '07',
    `
  700 | 201 | generic | Pharmacy | Farmacia | drugstore, drug store, generic medicine, medicina genérica, medicine, prescription, medicinas, receta, refill, metformin, antibiotics, pills, pastillas, resurtido, antibióticos, metformina
  701 | 202 | generic | Specialty pharmacy | Farmacia especializada | specialty drugs, medicinas especiales
  HD | 203 | generic | Home delivery pharmacy | Farmacia con entrega a domicilio | mail order, medicine by mail, medicinas por correo
`,
  ),
  ...table(
    '11',
    `
  111 | 204 | urgent | Urgent care center | Centro de atención urgente | walk-in, urgent, same day care, sin cita, urgente
  216 | 205 | urgent | Walk-in clinic | Clínica sin cita | retail clinic, minute clinic
`,
  ),
];

/**
 * Each entry is stored under four keys: its code as written, its number as text, and both names in
 * lower case. If two entries had the same key, the later one would silently replace the earlier
 * one. Names are found in any case, because specialtyOf tries the text as it is and then in lower
 * case: "CARDIOLOGY" misses first and then finds "cardiology". Codes with letters need their
 * capitals: 'P04' is found, but 'p04' isn't.
 */
const byCode = new Map(
  specialties.flatMap((entry): [string, Specialty][] => [
    [entry.code, entry],
    [String(entry.number), entry],
    [entry.name.en.toLowerCase(), entry],
    [entry.name.es.toLowerCase(), entry],
  ]),
);

/** By code, by the number in the newer search, or by name. */
export const specialtyOf = (code: string | number | null | undefined): Specialty | undefined =>
  byCode.get(String(code ?? '')) ?? byCode.get(String(code ?? '').toLowerCase());

/** For the tables of this folder, where a wrong code is a mistake in the code. */
export function specialty(code: string): Specialty {
  // Because this uses the same lookup, a number or a name works here, too: '93' gives internal
  // medicine, just like '011'.
  const found = specialtyOf(code);
  // Stops at the wrong code and names it. Otherwise, undefined would travel on and fail somewhere
  // else, far from the table with the mistake.
  if (!found) throw new Error(`No specialty ${code}`);
  // The check above lets the return type leave out undefined, so callers don't need a check of
  // their own.
  return found;
}

/** Parts of categories, by the codes that the questions before a search use. */
const PARTS: Readonly<Record<string, readonly string[]>> = {
  MHP: ['P02', '062', '064', 'C02'],
  MHF: ['121'],
  ATF: ['065', '122'],
  SUT: ['065', '122'],
  VIS: ['041', '019'],
  SUP: ['026', '027', '029', '032', '035', 'A03', '044'],
};

/** The specialties of a category's code. Undefined if it doesn't narrow the search. */
export function codesIn(category?: string | null): ReadonlySet<string> | undefined {
  // Null, an empty text and "all" in any case mean that there is no filter. Callers must keep this
  // apart from an empty set, which matches nothing: a code that is neither a category nor a part,
  // such as '99', gets that.
  if (!category || /^all$/i.test(category)) return undefined;
  // Compares the whole code, with its zero: '08' gives D01 to D05, but '8' gives nothing. For the
  // code of a part, such as 'MHF', this list is empty and isn't used.
  const own = specialties.filter(entry => entry.category === category).map(({ code }) => code);
  // A part goes before a category. '12' gives all seven of its codes, which MHP, MHF and ATF
  // divide among themselves without overlap: four, one and two. A new specialty in '12' therefore
  // appears under '12' by itself, but in a part only if its code is added there.
  return new Set(PARTS[category] ?? own);
}
