import { procedures } from '../../care/procedures';
import { specialties } from '../../care/specialties';
import { rowsOf, words } from '../../care/table';
import { approval } from '../../members/benefits/categories';
import { valuesFor } from '../../members/benefits/prices';
import type { Words } from '../../members/claims/catalogue';
import { openPlan } from '../../members/openPlan';
import type { Care } from '../../members/priceLists';
import { limitOf } from '../limits';
import { type Asking, link, say } from '../speech';
import type { Topic } from '../topic';
import { coverage } from './plan';

const NEEDS_APPROVAL: readonly Care[] = ['scan', 'hospital'];

/** What the member pays now, and where that price holds. */
function shareIn(asking: Asking, price: string, isAnywhere: boolean) {
  if (price !== '$0' && limitOf(asking, 'outOfPocket')?.isOOPMet)
    return words(
      `You have reached your limit for this year, so you pay *nothing* until December 31. Then it is ${price}.`,
      `Ya llegó a su límite de este año: *no paga nada* hasta el 31 de diciembre. Después, ${price}.`,
    );
  return isAnywhere
    ? words(`You pay *${price}*.`, `Usted paga *${price}*.`)
    : words(
        `You pay *${price}* with a doctor of your network.`,
        `Usted paga *${price}* con un médico de su red.`,
      );
}

/** Whether the plan covers it, and the price that the list of benefits shows. */
function priceOf(name: Words, care: Care, asking: Asking) {
  const { language } = asking;
  const plan = openPlan(asking);
  const [amount] = (plan && valuesFor(plan, care, language)[0]?.valueAmounts) ?? [];
  if (!amount || !plan) return coverage(asking);
  const isEmergency = care === 'emergency';
  const price = [amount.value, amount.valueType].filter(Boolean).join(' ');
  const told = [
    words(`*${name.en}*: your plan covers this.`, `*${name.es}*: su plan cubre esto.`),
    shareIn(asking, price, isEmergency || plan.flags.isMedSupp === true),
    ...(NEEDS_APPROVAL.includes(care) && !plan.flags.isMedSupp ? [approval.tip] : []),
    isEmergency
      ? words(
          'Go to the nearest hospital: you don’t need our approval.',
          'Vaya al hospital más cercano: no necesita nuestra aprobación.',
        )
      : words('Who does it near you: 001.', 'Quién lo hace cerca de usted: 001.'),
  ];
  const findCare = words('Find care', 'Buscar atención')[language];
  const links = isEmergency ? undefined : [link(1, findCare, 'findCare')];
  return [say(told.map(text => text[language]).join(' '), { links })];
}

const priced = (name: Words, care: Care, asked: string): Topic => ({
  asked,
  needs: 'medical cover',
  answer: asking => priceOf(name, care, asking),
});

/** What members call by one name, whatever part of the body it is for. */
const kinds = rowsOf(`
  MRI | Resonancia magnética | scan | mri, mri scan, resonancia, resonancia magnetica
  CT scan | Tomografía | scan | ct, ct scan, cat scan, tomografia
  X-ray | Radiografía | test | xray, x-ray, radiografia, rayos x
  Ultrasound | Ecografía | scan | ultrasound, sonogram, ultrasonido, ecografia
  Lab tests | Análisis de laboratorio | test | lab test, labs, blood work, blood test, allergy test, covid test, examen de sangre, prueba de sangre, prueba de alergia, analisis, prueba de covid
  Surgery | Cirugía | hospital | surgery, operation, cirugia, operacion
  Physical therapy | Fisioterapia | therapy | therapy for my arm, therapy for my knee, therapy for my back, therapy for my shoulder, terapia para el brazo, terapia para la rodilla, terapia para la espalda, terapia para el hombro
  Rehabilitation | Rehabilitación | therapy | rehab, stroke rehab, cardiac rehab, rehabilitacion
  Hospital stay | Hospitalización | hospital | hospital, hospital stay, hospitalizacion
  Emergency room | Sala de emergencias | emergency | emergency room, er, sala de emergencias, cuanto cuesta ir a urgencias
  Ambulance | Ambulancia | emergency | ambulance ride, cost of an ambulance, how much is an ambulance, do you pay for an ambulance, viaje en ambulancia, cuanto cuesta una ambulancia, precio de una ambulancia, pagan la ambulancia
  Urgent care | Atención urgente | urgent | urgent care, walk in, stitches, atencion urgente, puntadas
  Emergency abroad | Emergencia en el extranjero | emergency | travel, traveling, leaving for mexico, leaving the country, abroad, vacation, other country, card in mexico, covered in mexico, going to mexico, sick on vacation, sick in another country, me enfermo en mexico, me enfermo en otro pais, viaje, viajo, viajar, extranjero, vacaciones, otro pais, tarjeta en mexico, cubierto en mexico, voy a mexico
  Birth control | Anticonceptivos | free | birth control, contraception, contraceptives, iud, anticonceptivos
  Vaccines | Vacunas | free | vaccine, vaccination, shot, booster, influenza, travel vaccines, flu shot, covid shot, shots for my baby, vacuna, vacuna de la gripe, vacuna contra la gripe, vacunarme
  Preventive care | Atención preventiva | free | preventive care, check up, yearly physical, free check ups, chequeos gratis, que chequeos son gratis, atencion preventiva
  Visit by video | Consulta por video | free | video visit, doctor by phone, doctor por telefono, telehealth, telemedicine, virtual visit, doctor online, doctor on video, medico por video, consulta por video, telemedicina
  Visits during pregnancy | Consultas durante el embarazo | specialist | pregnant, pregnancy, voy a tener un bebe, prenatal, embarazada, embarazo
`).map(([en = '', es = '', care, asked = '']) => priced(words(en, es), care as Care, asked));

const called = (name: Words, calls: readonly string[]) =>
  [name.en, name.es, ...calls].map(call => call.replaceAll(',', '')).join(', ');

/** Places and dentists ask for more than one price. */
const WITH_ONE_PRICE = ['01', '02', '12'];

/** What is done for members, and by whom. */
export const care: readonly Topic[] = [
  ...kinds,
  ...procedures.map(({ name, care, calls }) => priced(name, care, called(name, calls))),
  ...specialties
    .filter(({ category, care }) => WITH_ONE_PRICE.includes(category) && care !== 'hospital')
    .map(({ name, care, calls }) => priced(name, care, called(name, calls))),
];
