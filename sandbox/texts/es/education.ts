import type { DentalEducationTexts, PharmacyEducationTexts } from '../../../src/texts/education';
import { law } from '../../../src/texts/law';
import { phones } from '../../../src/texts/phones';
import { inWords } from '../../members/days';
import { educationLinks } from '../links';

const { season } = law.medicare;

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
  questions: `¿Cada cuánto puedo hacerme una limpieza? | Dos veces al año. No le cuesta nada con un dentista de su red.
¿Necesito una remisión? | No. Puede ir a cualquier dentista, también a un especialista.
¿Qué es un deducible? | Lo que usted paga cada año antes de que el plan ayude. Las revisiones y las limpiezas no cuentan.
¿Qué es el máximo anual? | Lo máximo que su plan paga por sus dientes en un año. Después, usted paga el resto.
¿Está cubierta la ortodoncia? | Para niños hasta que cumplan 19 años, cuando la necesitan por su salud.
¿Tengo que esperar para usar mis beneficios? | No para las revisiones y las limpiezas. Las coronas y las dentaduras están cubiertas después de seis meses.
¿Qué pasa si voy a un dentista fuera de mi red? | Es posible que pague más. Pregunte el precio antes de la cita.
¿Cómo puedo saber el precio de un tratamiento? | Pida a su dentista que nos envíe el plan de su tratamiento. Les diremos a los dos cuánto pagará usted.
¿Qué hago en una emergencia? | Vaya al dentista más cercano. Llámenos después y guarde la factura.`,
};

export const pharmacyEducation: PharmacyEducationTexts = {
  ...educationLinks.pharmacy,
  title: 'Sus medicinas y su plan',
  introduction: 'Cómo saber cuánto cuesta una medicina y cómo pagar menos.',
  drugList: 'Ver la lista de medicinas cubiertas',
  prescriptions: 'Ver sus recetas',
  questions: 'Preguntas frecuentes sobre medicinas',

  stagesTitle: 'Lo que usted paga',
  stages: `Medicinas genéricas | Tienen el mismo efecto que las de marca y cuestan menos.
Medicinas de marca | Pregunte a su médico si hay una genérica.
Medicinas especializadas | Para enfermedades raras o graves. Su médico nos pide antes la aprobación.`,
  stagesMedicare: `Primero, su deducible | Muchos planes no lo tienen. Si el suyo lo tiene, paga el precio completo hasta alcanzarlo.
Después, su copago | Usted paga una parte y su plan paga el resto.
Desde el límite anual | No paga nada por las medicinas cubiertas hasta el final del año.`,
  stagesSupplement: `De la farmacia | Su plan no paga estas medicinas. Para ellas necesita otro plan: la Parte D de Medicare. Ese plan le dice cuánto cuesta cada una y dónde conseguirla.
¿Todavía no lo tiene? | Puede elegirlo cada año del ${inWords(season.from, 'es')} al ${inWords(season.to, 'es')}. Si espera, puede costarle más para siempre. Nuestros asesores le ayudan: ${phones.advisors.number}.
De un médico | Medicare y su plan pagan las medicinas que le da un médico, como una infusión.`,

  deliveryTitle: 'Cómo conseguirlas',
  deliveries: `En una farmacia | Lleve su receta y su tarjeta de miembro a una farmacia de su red. | Buscar una farmacia
Por correo postal | Reciba 90 días de una vez de las medicinas que toma siempre. El envío es gratis. | Pedir por correo postal
En una farmacia especializada | Un farmacéutico le llama y le explica cómo usar la medicina. | Ver las farmacias especializadas`,

  helpTitle: '¿Le cuesta recordar sus medicinas?',
  helpDescription: 'Un farmacéutico las repasa con usted por teléfono. No le cuesta nada.',
  helpButton: 'Recibir ayuda con mis medicinas',

  medicationTitle: '¿Toma muchas medicinas?',
  medicationQuestions: `¿Qué es la revisión de la medicación? | Una conversación con un farmacéutico sobre todo lo que toma, una vez al año o más.
¿Para qué sirve? | El farmacéutico encuentra medicinas que no van bien juntas y otras más baratas que ayudan igual.
¿Quién puede participar? | Miembros con varias enfermedades crónicas que toman para ellas al menos ocho medicinas. No cuesta nada.
¿Cómo funciona? | Le llamamos para acordar una hora. Después recibe una lista de sus medicinas y de los pasos que siguen.`,

  footerTitle: 'Más ayuda',
  footerDescription: 'Estas páginas son de la farmacia asociada.',
  priceCheck: 'Comparar precios',
  refills: 'Pedir otra vez una medicina',
};
