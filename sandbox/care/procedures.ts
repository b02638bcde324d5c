/*
 * Builds the list of procedures, with names in two languages, usual prices and the specialties
 * that do them. An entry comes from the claims catalogue through `asClaimed`, from a kind of care
 * through `asKind`, or from rows of text through `table`; `within` gives each its place in the
 * lists and its specialties. Because the first two copy shared data, a name or price changed at
 * its source changes here too. The list is built once, when the module loads, and `procedureOf`
 * searches it by code.
 */
import { services } from '../members/claims/catalogue';
import { type KindName, kindNamed, kindOfCare } from '../members/kindsOfCare';
import { listOf, rowsOf } from '../table';
import { type Words, words } from '../words';
import { type Specialty, specialty } from './specialties';

/**
 * Entries are put together by spreading one object over another, and the later one wins. In
 * `asClaimed` the category, the specialties and the other names replace whatever the service has
 * under those keys. In `asKind` the code and the kind are set last, while the name, the price and
 * the other names come from the kind of care.
 */
export interface Procedure {
  /**
   * Text, even though the codes in the tables look like numbers. Each procedure needs its own,
   * because a search stops at the first one that matches.
   */
  code: string;
  /**
   * In both languages. In a table these are two columns, first English and then Spanish.
   */
  name: Words;
  category: Words;
  subCategory: Words;
  /** The usual price, before the plan's discount. Some procedures have no known price. */
  price?: number;
  /**
   * Doesn't follow from the category. Procedure 50950, a colonoscopy as a check-up, stands under
   * surgery but has the kind `checkUp`, while 50955, the diagnostic one, has `surgery`, although
   * both cost 1850. Likewise the mammogram is listed under imaging and counts as `checkUp`.
   */
  care: KindName;
  /**
   * Codes are turned into specialties while the list is built. Those of doctors and of places
   * stand side by side: a knee replacement has 020, which doctors have, and 301, which hospitals
   * have.
   */
  doneBy: readonly Specialty[];
  /**
   * Other words that people use for the procedure, in English and Spanish together, with no mark
   * of the language. They aren't unique: 'mri' belongs to several scans and 'vacuna' to several
   * vaccines, so one word can lead to more than one procedure. A comma separates them, so none can
   * contain one.
   */
  calls: readonly string[];
}

/**
 * Procedures of one group share the same object from here as their category, so a name changed
 * here changes for the whole group.
 */
const groups = {
  visits: words('Office visits', 'Consultas'),
  tests: words('Lab tests', 'Análisis de laboratorio'),
  imaging: words('Imaging', 'Imágenes'),
  surgery: words('Surgery', 'Cirugía'),
  therapy: words('Therapy', 'Terapia'),
  vaccines: words('Vaccines', 'Vacunas'),
  teeth: words('Teeth', 'Dientes'),
  equipment: words('Glasses and equipment', 'Lentes y equipo médico'),
};

/**
 * Taken from the keys above, so a new group only needs an entry there, and a group that doesn't
 * exist is a type error where it is used.
 */
type Group = keyof typeof groups;

/** The place of a procedure in lists, and who does it. */
const within = (group: Group, subCategory: Words, doneBy = '') => ({
  category: groups[group],
  subCategory,
  doneBy: listOf(doneBy).map(specialty),
});

/**
 * The columns are code, price, kind of care, English name, Spanish name, specialties and other
 * names, in this order. An empty price must become undefined, because `Number('')` would be 0 and
 * the procedure would look free: the genetic test, 20990, has no price for this reason. Row 20150
 * becomes a blood sugar test at 38 of the kind `lab`, done by 401 and 301, with three other names.
 * The category and subcategory aren't in the rows, so one call can't mix them.
 */
const table = (group: Group, subCategory: Words, list: string): Procedure[] =>
  rowsOf(list).map(([code = '', price, care, en, es, doneBy, calls]) => ({
    ...within(group, subCategory, doneBy),
    code,
    name: words(en, es),
    price: price ? Number(price) : undefined,
    care: kindNamed(care),
    calls: listOf(calls),
  }));

/** Procedures that also appear in members' claims, with the same code, name and price. */
const asClaimed = (
  name: keyof typeof services,
  group: Group,
  subCategory: Words,
  doneBy: string,
  calls = '',
): Procedure => ({ ...services[name], ...within(group, subCategory, doneBy), calls: listOf(calls) });

/** A kind of care that is a single procedure, with the same name and price. */
const asKind = (
  code: string,
  care: KindName,
  group: Group,
  subCategory: Words,
  doneBy: string,
): Procedure => ({ ...kindOfCare(care), ...within(group, subCategory, doneBy), code, care });

/**
 * These subcategories are constants because entries from different sources share them: the flu
 * shot comes from the claims and the shingles vaccine from a table, yet both stand under `adults`.
 */
const doctor = words('With your own doctor', 'Con su médico');
const specialist = words('With a specialist', 'Con un especialista');
const blood = words('Blood tests', 'Análisis de sangre');
const magnet = words('MRI', 'Resonancia magnética');
const scan = words('CT scan', 'Tomografía');
/**
 * Its entries don't all stand together in the list: the bone density test comes after the
 * ultrasounds. Code that shows procedures by subcategory has to gather them and can't rely on
 * their being neighbours.
 */
const xray = words('X-ray', 'Radiografía');
const ultrasound = words('Ultrasound', 'Ecografía');
const bones = words('Bones and joints', 'Huesos y articulaciones');
const inside = words('Stomach and inner organs', 'Estómago y órganos internos');
const eyes = words('Eyes', 'Ojos');
const figure = words('Weight and looks', 'Peso y apariencia');
const movement = words('Movement', 'Movimiento');
const talking = words('Talking', 'Psicoterapia');
const adults = words('For adults', 'Para adultos');
/**
 * Stands under two categories, office visits for the exams and equipment for glasses and hearing
 * aids. A subcategory therefore only tells where a procedure belongs together with its category.
 */
const eyesAndEars = words('For eyes and ears', 'Para la vista y el oído');
const devices = words('Devices and supplies', 'Aparatos y materiales');
const healthyTeeth = words('To keep them healthy', 'Para cuidarlos');
const teethRepairs = words('To repair or replace them', 'Para repararlos o reemplazarlos');

/**
 * `table` returns several procedures and has to be spread, while `asClaimed` and `asKind` return
 * one each. The calls run while the module loads, so the helpers, groups and subcategories they
 * use must be defined above. To add a procedure, use `asClaimed` if it appears in members' claims
 * and `asKind` if a kind of care consists of just that procedure; a row in a table would repeat
 * the name and price, and the two could drift apart.
 */
export const procedures: readonly Procedure[] = [
  asClaimed('visit', 'visits', doctor, '008, 011, 038, P04', 'doctor visit, consulta'),
  asClaimed(
    'checkup',
    'visits',
    doctor,
    '008, 011, 038, P04',
    'preventive care, atención preventiva, chequeos gratis, physical, yearly physical, school physical, sports physical, examen físico para la escuela, check-up, checkup, annual physical, examen físico, chequeo',
  ),
  asClaimed(
    'skin',
    'visits',
    specialist,
    '007',
    'mole check, skin check, skin cancer check, lunares, revisión de lunares',
  ),
  ...table(
    'visits',
    doctor,
    `
  10230 | 190 | checkUp | Pap test | Papanicolaou | 016, 008 | pap smear, papanicolau, cervical cancer screening, citología
  10250 | 90 | checkUp | Help to stop smoking | Ayuda para dejar de fumar | 008, 065 | stop smoking, quit smoking, dejar de fumar
`,
  ),
  asKind('10240', 'birthControl', 'visits', doctor, '016, 008'),
  asKind('10360', 'breastfeeding', 'visits', specialist, '042'),
  asKind('10370', 'fertility', 'visits', specialist, '016'),
  asKind('90010', 'eyeExam', 'visits', eyesAndEars, '041, 019'),
  asKind('90020', 'hearingExam', 'visits', eyesAndEars, '044, 004'),
  ...table(
    'visits',
    specialist,
    `
  10310 | 260 | specialist | First visit with a specialist | Primera consulta con un especialista | 003, 006, 007, 004, E03, 010, 016, 015, 018, 020, 024, R01, 034 | new patient visit, consulta nueva
  10340 | 95 | specialist | Allergy shots | Vacunas para la alergia | 003 | allergy shot, inyecciones para la alergia
  10350 | 190 | pregnancy | Visit during pregnancy | Consulta durante el embarazo | 016, 042 | prenatal visit, consulta prenatal
  10320 | 190 | specialist | Follow-up with a specialist | Consulta de seguimiento | 003, 006, 007, 004, E03, 010, 016, 015, 018, 020, 024, R01, 034 | follow up, seguimiento
`,
  ),
  asClaimed('blood', 'tests', blood, '401, 301', 'blood test, blood count, cbc, análisis de sangre'),
  asClaimed(
    'cholesterol',
    'tests',
    blood,
    '401, 301',
    'cholesterol check, lipids, lípidos, análisis de colesterol, examen de colesterol',
  ),
  ...table(
    'tests',
    blood,
    `
  20150 | 38 | lab | Blood sugar test | Prueba de azúcar en la sangre | 401, 301 | a1c, glucose, glucosa
  20160 | 74 | lab | Thyroid test | Prueba de tiroides | 401, 301 | tsh
  20990 | | lab | Genetic test | Prueba genética | G04 | dna, adn
`,
  ),
  asClaimed('mri', 'imaging', magnet, '501, 301', 'knee scan, mri, mri scan, resonancia'),
  ...table(
    'imaging',
    magnet,
    `
  30420 | 1140 | mri | MRI of the back | Resonancia magnética de la espalda | 501, 301 | spine scan, columna, mri, mri scan, resonancia
  30440 | 980 | mri | MRI of the shoulder | Resonancia magnética del hombro | 501, 301 | shoulder scan, hombro, mri, mri scan, resonancia
  30430 | 1260 | mri | MRI of the head | Resonancia magnética de la cabeza | 501, 301 | brain scan, cerebro, mri, mri scan, resonancia
`,
  ),
  ...table(
    'imaging',
    scan,
    `
  30510 | 720 | ct | CT scan of the chest | Tomografía del tórax | 501, 301 | ct scan, cat scan, tomografía, lung scan, pulmones
  30520 | 790 | ct | CT scan of the belly | Tomografía del abdomen | 501, 301 | ct scan, cat scan, tomografía, abdomen
`,
  ),
  asClaimed('xray', 'imaging', xray, '501, 301, 111', 'x-ray, xray, chest xray, radiografía, rayos x'),
  ...table(
    'imaging',
    xray,
    '30130 | 130 | xray | X-ray of the hand | Radiografía de la mano | 501, 301, 111 | x-ray, xray, hand xray, wrist, muñeca, radiografía, rayos x',
  ),
  asClaimed('ultrasound', 'imaging', ultrasound, '501, 301', 'sonogram, ultrasonido'),
  ...table(
    'imaging',
    ultrasound,
    `
  30610 | 290 | ultrasound | Ultrasound in pregnancy | Ecografía en el embarazo | 501, 016 | baby scan, baby ultrasound, sonogram, ultrasonido, ultrasonido del bebé, ultrasonido del embarazo
  30620 | 240 | checkUp | Mammogram | Mamografía | 501, 301 | breast scan, mammography, seno, mastografía
`,
  ),
  ...table(
    'imaging',
    xray,
    '30140 | 140 | checkUp | Bone density test | Densitometría ósea | 501, 301 | bone density scan, bone scan, dexa, dexa scan',
  ),
  asClaimed('surgery', 'surgery', bones, '020, 301, 304', 'arthroscopy, meniscus, artroscopia, menisco'),
  ...table(
    'surgery',
    bones,
    `
  50910 | 31400 | surgery | Knee replacement | Reemplazo de rodilla | 020, 301 | new knee, artificial knee, prótesis de rodilla, rodilla nueva
  50920 | 33800 | surgery | Hip replacement | Reemplazo de cadera | 020, 301 | new hip, prótesis de cadera, cadera nueva
`,
  ),
  ...table(
    'surgery',
    inside,
    `
  50930 | 9600 | surgery | Gallbladder removal | Extracción de la vesícula | 002, 301, 304 | gallbladder surgery, gallstones, vesícula, quitar la vesícula, operación de la vesícula
  50940 | 7900 | surgery | Hernia repair | Operación de hernia | 002, 301, 304 | hernia surgery, hernia
  50950 | 1850 | checkUp | Colonoscopy | Colonoscopia | 010, 304 | colonoscopy after a positive stool test, colonoscopia después de una prueba de heces positiva, colon cancer screening, detección de cáncer de colon, colon check, colon, revisión del colon
  50955 | 1850 | surgery | Diagnostic colonoscopy | Colonoscopia diagnóstica | 010, 304 | colonoscopy because i have bleeding, colonoscopia porque tengo sangrado
  50965 | 1100 | surgery | Vasectomy | Vasectomía | 034 | sterilization for men, esterilización para hombres
  50966 | 3600 | birthControl | Tubes tied | Ligadura de trompas | 016 | tubal ligation, sterilization for women, ligarme, esterilización para mujeres
  50960 | 14200 | birth | Birth of a baby | Parto | 016, 301 | delivery, having a baby, childbirth, c-section, cesarean, epidural, nacimiento, tener un bebé, cesárea, dar a luz
`,
  ),
  ...table(
    'surgery',
    eyes,
    '50970 | 4300 | surgery | Cataract surgery | Cirugía de cataratas | 019, 304 | eye surgery, operación de cataratas, ojo',
  ),
  asKind('50980', 'eyeLaser', 'surgery', eyes, '019, 304'),
  asKind('50990', 'weightLoss', 'surgery', figure, '002, 301'),
  asKind('50995', 'cosmetic', 'surgery', figure, 'P01'),
  asClaimed('therapy', 'therapy', movement, '026, 305', 'physiotherapy, pt, terapia física'),
  asClaimed('chiropractor', 'therapy', movement, '035', 'chiropractic adjustment, ajuste quiropráctico'),
  asKind('40400', 'massage', 'therapy', movement, '026, 035'),
  ...table(
    'therapy',
    talking,
    '40200 | 165 | mind | Talk therapy | Psicoterapia | 064, 062, P02 | counseling',
  ),
  asClaimed(
    'flu',
    'vaccines',
    adults,
    '216, 008, 700',
    'shot, vaccination, booster, vacunarme, shots for my baby, influenza vaccine, vacuna contra la influenza, vacuna de la gripe, vaccines, vaccine, shots, gripe, vacunas, vacuna',
  ),
  ...table(
    'vaccines',
    adults,
    `
  60050 | 140 | shot | COVID-19 shot | Vacuna contra el COVID-19 | 216, 008, 700 | covid shot, covid vaccine, vacuna de covid, vaccines, vaccine, shots, vacunas, vacuna
  60020 | 210 | medicineShot | Shingles vaccine | Vacuna contra el herpes zóster | 216, 008, 700 | zoster, culebrilla, shingles shot, vaccines, vaccine, shots, vacunas, vacuna
  60030 | 62 | medicineShot | Tetanus shot | Vacuna contra el tétanos | 216, 008, 700 | tetanus vaccine, tétano, vaccines, vaccine, shots, vacunas, vacuna
`,
  ),
  asKind('60040', 'travelShot', 'vaccines', adults, '216, 008, 700'),
  asKind('90100', 'glasses', 'equipment', eyesAndEars, '041'),
  asKind('90200', 'hearingAids', 'equipment', eyesAndEars, '044'),
  asKind('90300', 'equipment', 'equipment', devices, '700'),
  asKind('80100', 'cleaning', 'teeth', healthyTeeth, 'D01, D04'),
  asKind('80200', 'filling', 'teeth', teethRepairs, 'D01, D04'),
  asKind('80220', 'toothRemoval', 'teeth', teethRepairs, 'D03, D01'),
  asKind('80230', 'gums', 'teeth', teethRepairs, 'D05, D01'),
  asKind('80240', 'crown', 'teeth', teethRepairs, 'D01'),
  asKind('80290', 'whitening', 'teeth', teethRepairs, 'D01'),
  ...table(
    'teeth',
    teethRepairs,
    `
  80210 | 950 | filling | Root canal | Tratamiento de conducto | D01, D03 | endodontist, endodoncia, endodoncista, matar el nervio
  80250 | 1800 | crown | Dentures | Dentadura postiza | D01, D03 | false teeth, dentadura, placa dental
  80270 | 350 | crown | Night guard | Férula nocturna | D01 | mouth guard, guarda dental
  80280 | 1900 | crown | Bridge | Puente | D01 | dental bridge, puente dental
  80260 | 2400 | crown | Dental implant | Implante dental | D03, D01 | tooth implant, implants, implantes dentales
`,
  ),
];

/**
 * Takes a code as text or as a number, since both are compared as text: 20150 and '20150' find the
 * same blood sugar test. Null and undefined are looked up as an empty text instead of the words
 * 'null' or 'undefined'. The result is undefined when no procedure has the code, so callers must
 * allow for that. Each call goes through the list from the start, and the first match wins.
 */
export const procedureOf = (code?: string | number | null) =>
  procedures.find(procedure => procedure.code === String(code ?? ''));
