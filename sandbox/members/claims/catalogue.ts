/*
 * Holds the fixed vocabulary from which claims and authorizations are written: kinds of bills,
 * services with their prices, diagnoses, and reasons for decisions. Bills and wishes refer to
 * entries by key, and the types derived from these objects turn a misspelled key into a type
 * error. Texts are kept in both languages, and the code that writes a claim or an authorization
 * picks one. Each service also names a kind of care, which is how costs.ts finds the plan's price
 * for it.
 */
import { law } from '../../../src/texts/law';
import { type Words, words } from '../../words';
import type { KindName } from '../kindsOfCare';

/**
 * Bills and wishes store the key, while the text ends up as the type of a claim or an
 * authorization. A text can change freely, but a new key name has to be changed in the bills and
 * wishes too.
 */
export const kinds = {
  medical: words('Medical', 'Médica'),
  pharmacy: words('Pharmacy', 'Farmacia'),
  dental: words('Dental', 'Dental'),
  vision: words('Vision', 'Vista'),
  hospital: words('Hospital', 'Hospital'),
};

/**
 * Follows the object above, so an entry added there is accepted in bills and wishes at once.
 */
export type Kind = keyof typeof kinds;

interface Service {
  /**
   * Copied as it is to procedureCd on each line of a claim or an authorization. Nothing looks a
   * service up by it.
   */
  code: string;
  name: Words;
  /**
   * What the provider bills, before any discount. costs.ts derives the agreed price from it for
   * the network, and the difference becomes the member's discount. If a service isn't covered, the
   * member owes this whole amount, such as 280 for glasses.
   */
  price: number;
  /**
   * Several services can share one kind of care and thus one plan price. A scan with a contrast
   * agent has two lines, both priced as "mri", and the member's share is worked out for each line.
   */
  care: KindName;
}

/**
 * The two names come last, English before Spanish. Both are plain strings, so the compiler doesn't
 * notice if they are swapped.
 */
const service = (code: string, price: number, care: KindName, en: string, es: string): Service => ({
  code,
  name: words(en, es),
  price,
  care,
});

/**
 * The check with "satisfies" keeps the exact keys. Annotated as a Record<string, Service>, the
 * object would make ServiceName a plain string, and a typo in a bill would go unnoticed. The key
 * "therapy" has a meaning of its own in authorizationsOf.ts, where one request for it stands for
 * 12 treatments.
 */
export const services = {
  visit: service('10200', 180, 'visit', 'Office visit', 'Consulta médica'),
  checkup: service('10210', 240, 'checkUp', 'Yearly check-up', 'Chequeo anual'),
  skin: service('10330', 310, 'specialist', 'Skin examination', 'Examen de la piel'),
  blood: service('20110', 48, 'lab', 'Blood count', 'Hemograma'),
  cholesterol: service('20140', 62.5, 'checkUp', 'Cholesterol test', 'Prueba de colesterol'),
  xray: service('30120', 145, 'xray', 'Chest X-ray', 'Radiografía de tórax'),
  ultrasound: service('30210', 157.14, 'ultrasound', 'Ultrasound', 'Ecografía'),
  mri: service('30410', 980, 'mri', 'MRI of the knee', 'Resonancia magnética de la rodilla'),
  contrast: service('30450', 260.18, 'mri', 'Contrast agent', 'Medio de contraste'),
  therapy: service('40100', 120, 'therapy', 'Physical therapy', 'Fisioterapia'),
  chiropractor: service('40110', 90, 'chiropractor', 'Chiropractor', 'Quiropráctico'),
  emergency: service('50100', 1450, 'emergency', 'Emergency room visit', 'Atención de emergencia'),
  urgent: service('50110', 220, 'urgent', 'Urgent care visit', 'Atención urgente'),
  stitches: service('50140', 395, 'urgent', 'Stitches, small wound', 'Puntos, herida pequeña'),
  surgery: service('50900', 12_840, 'surgery', 'Knee surgery', 'Cirugía de rodilla'),
  ambulance: service('50020', 890, 'ambulance', 'Ambulance', 'Ambulancia'),
  flu: service('60010', 42, 'shot', 'Flu shot', 'Vacuna contra la gripe'),
  tablets: service(
    '70100',
    18.9,
    'generic',
    'Blood pressure medicine, 30 days',
    'Medicina para la presión, 30 días',
  ),
  insulin: service('70200', 315.4, 'brand', 'Insulin, 30 days', 'Insulina, 30 días'),
  infusion: service(
    '70300',
    4000,
    'injected',
    'Medicine for rheumatism, injected',
    'Medicina inyectada para el reumatismo',
  ),
  cleaning: service('80100', 130, 'cleaning', 'Teeth cleaning', 'Limpieza dental'),
  filling: service('80200', 215, 'filling', 'Filling', 'Empaste'),
  eyeExam: service('90010', 95, 'eyeExam', 'Eye exam', 'Examen de la vista'),
  glasses: service('90100', 280, 'glasses', 'Glasses', 'Lentes'),
} satisfies Record<string, Service>;

/**
 * Not every service has a diagnosis, so a lookup in the diagnoses by this type has to expect
 * undefined.
 */
export type ServiceName = keyof typeof services;

/** The diagnoses for which doctors ordered a service. */
export const diagnoses = {
  mri: words('Pain in the right knee', 'Dolor en la rodilla derecha'),
  therapy: words('Lower back pain', 'Dolor lumbar'),
  tablets: words('High blood pressure', 'Presión arterial alta'),
  insulin: words('Diabetes', 'Diabetes'),
  glasses: words('Nearsightedness', 'Miopía'),
} satisfies Partial<Record<ServiceName, Words>>;

/** The reasons for the plan's decisions. */
export const reasons = {
  noApproval: words(
    'The plan needs a prior authorization for this scan.',
    'El plan exige una autorización previa para este estudio.',
  ),
  noApprovalInNetwork: words(
    'The imaging center had to ask us for approval first, and didn’t. It may not charge you for that.',
    'El centro de imágenes tenía que pedirnos antes la autorización y no lo hizo. No puede cobrarle por eso.',
  ),
  notCovered: words('Your plan does not cover glasses.', 'Su plan no cubre lentes.'),
  tooSoon: words(
    'The plan pays for this medicine once every 30 days. It was filled again after 19 days.',
    'El plan paga esta medicina una vez cada 30 días. Se surtió de nuevo a los 19 días.',
  ),
  noRecords: words(
    'The provider did not send the records that we asked for.',
    'El proveedor no envió los documentos que le pedimos.',
  ),
  noRecordsYet: words(
    'We asked the provider for records and don’t have them yet. Don’t pay for this: sending them is up to the provider.',
    'Le pedimos documentos al proveedor y todavía no los tenemos. No pague esto: al proveedor le toca enviarlos.',
  ),
  partly: words(
    'The plan covers the visit, but not the second service of the same day.',
    'El plan cubre la consulta, pero no el segundo servicio del mismo día.',
  ),
  therapyFirst: words(
    'For knee pain, the plan pays for this scan after six weeks of physical therapy.',
    'Para el dolor de rodilla, el plan paga este estudio después de seis semanas de fisioterapia.',
  ),
  therapyLater: words(
    'The plan decides on physical therapy once the operation is over. The surgeon then tells us how much is needed.',
    'El plan decide sobre la fisioterapia después de la operación. Entonces el cirujano nos dice cuánta hace falta.',
  ),
  authorizationOpen: words(
    'A doctor asked us to pay for this care. We’ll write as soon as we have decided. Wait for our answer before the visit.',
    'Un médico nos pidió pagar esta atención. Escribiremos en cuanto decidamos. Espere nuestra respuesta antes de la cita.',
  ),
  appealOpen: words(
    `A doctor who had no part in the first decision looks at it again. You will hear from us within ${law.daysToAnswer} days.`,
    `Un médico que no participó en la primera decisión la revisa. Le responderemos en un plazo de ${law.daysToAnswer} días.`,
  ),
  appealClosed: words(
    'We looked at it again. The first decision stands.',
    'Lo revisamos otra vez. La primera decisión se mantiene.',
  ),
  sentTwice: words(
    'The provider sent this bill twice. You owe nothing for this one.',
    'El proveedor envió esta factura dos veces. Por esta no debe nada.',
  ),
  canceled: words(
    'The provider took this bill back. You owe nothing.',
    'El proveedor retiró esta factura. Usted no debe nada.',
  ),
};

/**
 * Covers the reasons for authorizations and appeals too, so the type alone doesn't keep a bill
 * from using one of those.
 */
export type ReasonName = keyof typeof reasons;
