import { listOf } from '../table';
import { type Words, words } from '../words';

/** The rows of a price list. */
export type Rate =
  | 'free'
  | 'visit'
  | 'specialist'
  | 'urgent'
  | 'emergency'
  | 'abroad'
  | 'test'
  | 'scan'
  | 'therapy'
  | 'hospital'
  | 'home'
  | 'generic'
  | 'brand'
  | 'specialty'
  /** Medicine that a doctor gives. */
  | 'injected'
  | 'cleaning'
  | 'filling'
  | 'crown';

/** Whether a doctor has to ask the plan first: always, or only if there is time for it. */
type Approval = 'always' | 'ifPlanned';

interface More {
  approval?: Approval;
  /** Other names that members use. */
  calls?: string;
}

export interface KindOfCare extends Pick<More, 'approval'> {
  name: Words;
  /** The usual price. */
  price: number;
  rate: Rate;
  calls: readonly string[];
}

const kind = (
  rate: Rate,
  price: number,
  en: string,
  es: string,
  { calls, ...more }: More = {},
): KindOfCare => ({ name: words(en, es), price, rate, calls: listOf(calls?.replace(/\s+/g, ' ')), ...more });

/**
 * The kind of care determines the price. Benefits, specialties, procedures and the services of claims refer to one of
 * these, and never contain a price of their own.
 */
export const kindsOfCare = {
  visit: kind('visit', 180, 'Primary care visit', 'Consulta con su médico'),
  specialist: kind('specialist', 260, 'Specialist visit', 'Consulta con un especialista'),
  video: kind('free', 60, 'Visit by video', 'Consulta por video', {
    calls: `video visit, doctor by phone, doctor por telefono, telehealth, telemedicine, virtual visit, doctor online,
      doctor on video, medico por video, telemedicina`,
  }),
  mind: kind('visit', 165, 'Talk therapy', 'Psicoterapia', {
    calls: 'mental health visit, consulta de salud mental, therapy for my child, terapia para mi hija',
  }),

  checkUp: kind('free', 240, 'Preventive care', 'Atención preventiva', {
    calls: `check up, chequeo, yearly physical, free check ups, chequeos gratis, que chequeos son gratis`,
  }),
  shot: kind('free', 42, 'Flu shot', 'Vacuna contra la gripe', {
    calls: `vaccines, vacunas, vaccine, vaccination, shot, booster, influenza, covid shot, shots for my baby, vacuna,
      vacuna de la gripe, vacunarme`,
  }),
  /** In Medicare, the plan for medicines covers these. */
  medicineShot: kind('free', 210, 'Shingles shot', 'Vacuna contra el herpes zóster'),
  travelShot: kind('free', 190, 'Travel shots', 'Vacunas para viajar', {
    calls: `travel vaccines, travel vaccine, yellow fever shot, typhoid shot, shots for my trip, vacunas de viaje, vacuna para
      viajar, vacunas para mi viaje, vacuna de la fiebre amarilla`,
  }),
  nutrition: kind('free', 120, 'Nutrition counseling', 'Consejería nutricional'),
  birthControl: kind('free', 90, 'Birth control', 'Anticonceptivos', {
    calls:
      'contraception, contraceptives, iud, birth control pills, morning after pill, plan b, pastilla del dia siguiente, anticonceptivas, pastillas anticonceptivas',
  }),
  pregnancy: kind('free', 190, 'Visits during pregnancy', 'Consultas durante el embarazo', {
    calls: 'pregnant, pregnancy, voy a tener un bebe, prenatal, embarazada, embarazo',
  }),
  fertility: kind('hospital', 15_000, 'Fertility treatment', 'Tratamiento de fertilidad', {
    calls: `ivf, in vitro, artificial insemination, freeze my eggs, egg freezing, in vitro fertilization, fertilizacion in
      vitro, inseminacion artificial, congelar mis ovulos`,
  }),
  breastfeeding: kind('free', 110, 'Help with breastfeeding', 'Ayuda con la lactancia', {
    calls: 'breast pump, lactation consultant, extractor de leche, asesora de lactancia',
  }),

  urgent: kind('urgent', 220, 'Urgent care', 'Atención urgente', {
    calls: 'walk in, stitches, cast, puntadas, yeso',
  }),
  emergency: kind('emergency', 1450, 'Emergency room', 'Sala de emergencias', {
    calls:
      'er, emergency room in another state, sala de emergencias en otro estado, emergencia en otro estado, out of network emergency, emergencia fuera de la red, emergencias, cuanto cuesta ir a urgencias',
  }),
  ambulance: kind('emergency', 890, 'Ambulance', 'Ambulancia', {
    calls: `ambulance ride, cost of an ambulance, how much is an ambulance, do you pay for an ambulance, viaje en ambulancia,
      cuanto cuesta una ambulancia, precio de una ambulancia, pagan la ambulancia, cubre la ambulancia`,
  }),
  abroad: kind('abroad', 1450, 'Emergency abroad', 'Emergencia en el extranjero', {
    calls: `travel, traveling, leaving for mexico, leaving the country, abroad, vacation, other country, card in mexico,
      covered in mexico, going to mexico, sick on vacation, sick in another country, me enfermo en mexico, me enfermo en
      otro pais, viaje, viajo, viajar, extranjero, vacaciones, otro pais, tarjeta en mexico, cubierto en mexico, voy a
      mexico`,
  }),

  lab: kind('test', 48, 'Lab tests', 'Análisis de laboratorio', {
    calls: `lab test, labs, blood work, blood test, allergy test, covid test, drug test, std test, strep
      test, urine test, examen de orina, examen de sangre, prueba de sangre, prueba de alergia, analisis,
      prueba de covid`,
  }),
  xray: kind('test', 145, 'X-ray', 'Radiografía', { calls: 'xray, radiografia, rayos x' }),
  ultrasound: kind('scan', 290, 'Ultrasound', 'Ecografía', { calls: 'sonogram, ultrasonido, ecografia' }),
  mri: kind('scan', 980, 'MRI', 'Resonancia magnética', {
    approval: 'always',
    calls: 'mri scan, resonancia, resonancia magnetica',
  }),
  ct: kind('scan', 720, 'CT scan', 'Tomografía', {
    approval: 'always',
    calls: 'ct, cat scan, pet scan, tomografia',
  }),

  surgery: kind('hospital', 2900, 'Surgery', 'Cirugía', {
    approval: 'always',
    calls: 'operation, tonsils out, heart bypass, cirugia, operacion, quitar las amigdalas',
  }),
  weightLoss: kind('hospital', 23_000, 'Weight-loss surgery', 'Cirugía para bajar de peso', {
    approval: 'always',
    calls: `bariatric surgery, gastric bypass, gastric sleeve, lap band, cirugia bariatrica, manga gastrica, bypass
      gastrico, banda gastrica`,
  }),
  cosmetic: kind('hospital', 6500, 'Cosmetic surgery', 'Cirugía estética', {
    calls: `plastic surgery, nose job, tummy tuck, tattoo removal, hair transplant, quitar un tatuaje,
      trasplante de cabello, liposuction, facelift, botox, breast implants, cirugia plastica, cirugia
      cosmetica, liposuccion, lipo, implantes de senos, operacion de la nariz`,
  }),
  eyeLaser: kind('hospital', 4200, 'Laser eye surgery', 'Cirugía láser de los ojos', {
    calls: 'lasik, laser surgery for my eyes, operacion laser de la vista',
  }),
  hospital: kind('hospital', 2900, 'Hospital stay', 'Hospitalización', {
    approval: 'ifPlanned',
    calls: 'hospital, hospitalizacion',
  }),
  birth: kind('hospital', 14_200, 'Birth in a hospital', 'Parto en el hospital', {
    calls: 'childbirth, having a baby, c-section, epidural, parto, dar a luz, cesarea, epidural',
  }),

  therapy: kind('therapy', 120, 'Physical therapy', 'Fisioterapia', {
    approval: 'always',
    calls: `therapy for my arm, therapy for my knee, therapy for my back, therapy for my shoulder, terapia para el brazo,
      terapia para la rodilla, terapia para la espalda, terapia para el hombro`,
  }),
  otherTherapy: kind('therapy', 120, 'Rehabilitation', 'Rehabilitación', {
    calls: 'rehab, stroke rehab, cardiac rehab, rehabilitacion',
  }),
  chiropractor: kind('therapy', 90, 'Chiropractor', 'Quiropráctico'),
  acupuncture: kind('therapy', 90, 'Acupuncture', 'Acupuntura'),
  massage: kind('therapy', 85, 'Massage', 'Masaje', { calls: 'massage therapy, masajes, sobador' }),
  homeNurse: kind('home', 180, 'Nurse at home', 'Enfermería en casa', {
    approval: 'always',
    calls: `home nurse, home health care, home aide, home health aide, help at home, enfermera en casa, enfermera a
      domicilio, ayuda en casa, cuidadora en casa`,
  }),
  skilledNursing: kind('hospital', 2900, 'Skilled nursing facility', 'Centro de enfermería especializada', {
    approval: 'always',
    calls: 'nursing home, asilo, asilo de ancianos, hogar de ancianos',
  }),
  dialysis: kind('home', 480, 'Dialysis', 'Diálisis'),
  hospice: kind('home', 200, 'Hospice', 'Cuidados de hospicio', {
    calls: 'hospice care, palliative care, hospicio, cuidados paliativos',
  }),

  generic: kind('generic', 18.9, 'Generic medicine', 'Medicina genérica'),
  brand: kind('brand', 315.4, 'Brand-name medicine', 'Medicina de marca'),
  specialty: kind('specialty', 2400, 'Specialty medicine', 'Medicina especializada'),
  injected: kind('injected', 4000, 'Medicine that a doctor gives you', 'Medicina que le da un médico', {
    calls: `chemo, chemotherapy, infusion, steroid shot, cortisone shot, quimio, quimioterapia, infiltracion, inyeccion de
      cortisona`,
  }),
  equipment: kind('test', 150, 'Medical equipment', 'Equipo médico', {
    calls: `cpap, oxygen tank, tanque de oxigeno, sleep apnea machine, insulin pump, bomba de insulina, test
      strips, glucose meter, tiras para la azucar, tiras para la glucosa, insoles, orthotics, plantillas
      para los pies, aparato para la presion, wheelchair, crutches, walker, blood pressure monitor,
      tensiometro, silla de ruedas, muletas, andadera`,
  }),

  eyeExam: kind('free', 95, 'Eye exam', 'Examen de la vista', {
    calls: 'vision test, vision exam, eye test, eyes checked, prueba de la vista',
  }),
  glasses: kind('free', 280, 'Glasses', 'Lentes', {
    calls: `new glasses, reading glasses, eyeglasses, new lenses, contact lenses, contacts, lentes nuevos, lentes de
      contacto, anteojos, gafas`,
  }),
  hearingExam: kind('therapy', 120, 'Hearing exam', 'Examen de audición', {
    calls: 'hearing test, prueba de audicion',
  }),
  hearingAids: kind('free', 2400, 'Hearing aids', 'Audífonos', {
    calls: 'hearing aid, aparato para oir, aparatos para oir, aparato auditivo',
  }),

  cleaning: kind('cleaning', 130, 'Teeth cleaning', 'Limpieza dental', {
    calls: 'dental cleaning, limpieza de dientes, limpieza de muelas',
  }),
  filling: kind('filling', 215, 'Filling', 'Empaste', {
    calls: 'fillings, tooth filling, cavity, tapadura, tapar una muela, tapar una caries, caries',
  }),
  toothRemoval: kind('filling', 240, 'Tooth removal', 'Extracción', {
    calls: `wisdom teeth, pull a tooth, tooth pulled, tooth extraction, muelas del juicio, sacar una muela, sacar un
      diente`,
  }),
  gums: kind('filling', 300, 'Gum treatment', 'Tratamiento de las encías', {
    calls: 'deep cleaning, limpieza profunda',
  }),
  crown: kind('crown', 1200, 'Crown', 'Corona', { calls: 'tooth crown, dental crown, corona dental' }),
  whitening: kind('crown', 450, 'Teeth whitening', 'Blanqueamiento dental', {
    calls: 'whiten my teeth, blanquear los dientes, blanqueamiento de dientes',
  }),
  braces: kind('crown', 350, 'Braces for children', 'Ortodoncia para niños', {
    calls: 'braces, invisalign, retainer, frenos, frenillos, brackets, alineadores, retenedor',
  }),
} satisfies Record<string, KindOfCare>;

export type KindName = keyof typeof kindsOfCare;

export const kindNames = Object.keys(kindsOfCare) as KindName[];

export const kindOfCare = (name: KindName): KindOfCare => kindsOfCare[name];

/** For tables that are written as text, where a wrong name is a mistake in the code. */
export function kindNamed(text = ''): KindName {
  const found = kindNames.find(name => name === text);
  if (!found) throw new Error(`No kind of care is called "${text}"`);
  return found;
}
