/*
 * Holds two Spanish help pages, one on dental care and one on medicines. Each starts from its own
 * group of shared links and adds wording, while phone numbers, opening hours and the Medicare
 * dates come from common modules. Those values are put into the strings once, when the module
 * loads, so the modules they come from must be ready by then. Other figures, such as ages and days
 * of supply, are plain prose and have to be edited by hand.
 */
import type { DentalEducationTexts, PharmacyEducationTexts } from '../../../src/texts/education';
import { law } from '../../../src/texts/law';
import { phones } from '../../../src/texts/phones';
import { inWords } from '../../members/days';
import { educationLinks } from '../links';

/**
 * The yearly period for choosing a Medicare medicine plan, with a `from` and a `to`. Only the
 * supplement text below uses it; taking it from `law` keeps that sentence in step with the rest of
 * the program when the dates change.
 */
const { season } = law.medicare;

/**
 * The links are spread first, so a text below replaces a link of the same name without any
 * warning; check `educationLinks.dental` before adding a key. `claimsLink` holds the words to
 * show, not an address. The opening hours stand alone here, whereas other texts put the same
 * string in the middle of a sentence, so its wording must work both ways. `questions` is a list of
 * title and text pairs, and its answers describe general rules; the one on waiting periods points
 * members to their own benefits for the exact day.
 */
export const dentalEducation: DentalEducationTexts = {
  ...educationLinks.dental,
  title: 'Sus dientes y su plan',
  introduction: 'Qué está cubierto, cuánto cuesta y adónde ir.',
  CDTDisclaimerCTA2025: 'Lo que los planes dentales no cubren',

  DntlCardBenTitle: 'Lo que paga su plan',
  DntlCardBenDesc: 'Vea cuánto cuesta un empaste o una corona antes de ir.',
  DntlCardBenCtaTitleOne: 'Evidencia de cobertura',
  DntlCardBenCtaTitleTwo: 'Buscar un precio',
  claimsTitle: 'Reclamaciones dentales',
  claimsText: '¿Falta una entre sus reclamaciones? La tiene nuestro socio.',
  claimsLink: 'Ver sus reclamaciones dentales',

  DentistCardDesc: 'Con un dentista de su red paga menos.',
  DentistCardCtaTitle: 'Buscar un dentista',

  CustServInfoTitle: '¿Preguntas? Hable con nosotros',
  CustServOfficeHours: 'Horario',
  CustServTime: phones.memberServices.hours.es,
  CustServPhone: 'Teléfono',
  CustServPhoneNum: phones.memberServices.number,
  CustServTTY: 'TTY',
  CustServTTYNum: phones.tty.number,

  questionsTitle: 'Es bueno saberlo',
  questions: [
    {
      title: '¿Cada cuánto puedo hacerme una limpieza?',
      text: 'Cuantas veces le aconseje su dentista, casi siempre dos al año. En su red no le cuesta nada.',
    },
    {
      title: '¿Necesito una remisión?',
      text: 'No. Puede ir a cualquier dentista, también a un especialista.',
    },
    {
      title: '¿Qué es un deducible?',
      text: 'Lo que usted paga cada año antes de que el plan ayude. Las revisiones y las limpiezas no cuentan.',
    },
    {
      title: '¿Qué es el máximo anual?',
      text: 'Lo máximo que su plan paga por sus dientes en un año. Después, usted paga el resto.',
    },
    {
      title: '¿Está cubierta la ortodoncia?',
      text: 'Para niños hasta que cumplan 19 años, cuando la necesitan por su salud.',
    },
    {
      title: '¿Tengo que esperar para usar mis beneficios?',
      text: 'No para las revisiones y las limpiezas. Si hay que esperar, como para una corona en un plan dental, sus beneficios dicen desde qué día pagamos.',
    },
    {
      title: '¿Qué pasa si voy a un dentista fuera de mi red?',
      text: 'Es posible que pague más. Pregunte el precio antes de la cita.',
    },
    {
      title: '¿Cómo puedo saber el precio de un tratamiento?',
      text: 'Pida a su dentista que nos envíe el plan de su tratamiento. Les diremos a los dos cuánto pagará usted.',
    },
    {
      title: '¿Qué hago en una emergencia?',
      text: 'Vaya al dentista más cercano. Llámenos después y guarde la factura.',
    },
  ],
};

/**
 * `drugListLink` comes after the spread so that the Spanish document wins over any link of that
 * name in it. It is an address, while `link` in `deliveries` is a visible label. `questions` is a
 * single heading here, unlike the list in `dentalEducation`. The price explanation has three
 * versions: `stages` sorts by type of medicine, `stagesMedicare` follows the year from deductible
 * to copay to the annual limit, and `stagesSupplement` explains that pharmacy medicines need a
 * separate plan. The order of the Medicare steps carries meaning, since their titles say first,
 * then and from the limit on.
 */
export const pharmacyEducation: PharmacyEducationTexts = {
  ...educationLinks.pharmacy,
  drugListLink: 'https://example.com/es/covered-medicines.pdf',
  title: 'Sus medicinas y su plan',
  introduction: 'Cómo saber cuánto cuesta una medicina y cómo pagar menos.',
  drugListName: 'Lista de medicinas cubiertas',
  drugList: 'Ver la lista de medicinas cubiertas',
  prescriptions: 'Ver sus recetas',
  questions: 'Preguntas frecuentes sobre medicinas',

  stagesTitle: 'De qué depende el precio',
  stages: [
    { title: 'Medicinas genéricas', text: 'Tienen el mismo efecto que las de marca y cuestan menos.' },
    { title: 'Medicinas de marca', text: 'Pregunte a su médico si hay una genérica.' },
    {
      title: 'Medicinas especializadas',
      text: 'Para enfermedades raras o graves. Su médico nos pide antes la aprobación.',
    },
  ],
  stagesMedicare: [
    {
      title: 'Primero, su deducible',
      text: 'Muchos planes no lo tienen. Si el suyo lo tiene, paga el precio completo hasta alcanzarlo.',
    },
    { title: 'Después, su copago', text: 'Usted paga una parte y su plan paga el resto.' },
    {
      title: 'Desde el límite anual para medicinas',
      text: 'No paga nada por las medicinas cubiertas hasta el final del año.',
    },
  ],
  stagesSupplement: [
    {
      title: 'De la farmacia',
      text: 'Su plan no paga estas medicinas. Para ellas necesita otro plan: la Parte D de Medicare. Ese plan le dice cuánto cuesta cada una y dónde conseguirla.',
    },
    {
      title: '¿Todavía no lo tiene?',
      text: `Puede elegirlo cada año del ${inWords(season.from, 'es')} al ${inWords(season.to, 'es')}. Si espera, puede costarle más para siempre. Nuestros asesores le ayudan: ${phones.advisors.number}.`,
    },
    {
      title: 'De un médico',
      text: 'Medicare y su plan pagan las medicinas que le da un médico, como una infusión.',
    },
  ],

  deliveryTitle: 'Cómo conseguirlas',
  deliveries: [
    {
      title: 'En una farmacia',
      text: 'Lleve su receta y su tarjeta de miembro a una farmacia de su red.',
      link: 'Buscar una farmacia',
    },
    {
      title: 'Por correo postal',
      text: 'Reciba 90 días de una vez de las medicinas que toma siempre. El envío es gratis.',
      link: 'Pedir por correo postal',
    },
    {
      title: 'En una farmacia especializada',
      text: 'Un farmacéutico le llama y le explica cómo usar la medicina.',
      link: 'Ver las farmacias especializadas',
    },
  ],

  helpTitle: '¿Le cuesta recordar sus medicinas?',
  helpDescription: 'Un farmacéutico las repasa con usted por teléfono. No le cuesta nada.',
  helpButton: 'Recibir ayuda con mis medicinas',

  medicationTitle: '¿Toma muchas medicinas?',
  medicationQuestions: [
    {
      title: '¿Qué es la revisión de medicinas?',
      text: 'Una conversación con un farmacéutico sobre todo lo que toma, una vez al año o más.',
    },
    {
      title: '¿Para qué sirve?',
      text: 'El farmacéutico encuentra medicinas que no van bien juntas y otras más baratas que ayudan igual.',
    },
    {
      title: '¿Quién puede participar?',
      text: 'Miembros con varias enfermedades crónicas que toman para ellas al menos ocho medicinas. No cuesta nada.',
    },
    {
      title: '¿Cómo funciona?',
      text: 'Le llamamos para acordar una hora. Después recibe una lista de sus medicinas y de los pasos que siguen.',
    },
  ],

  footerTitle: 'Más ayuda',
  footerDescription: 'Estas páginas son de la farmacia asociada.',
  priceCheck: 'Comparar precios',
  refills: 'Pedir otra vez una medicina',
};
