import { phones } from '../../../src/texts/phones';
import { checkMayChange } from '../../account/rights';
import { networkFor } from '../../care/asking';
import { type CareProvider, isAway } from '../../care/provider';
import { providerOf, providers } from '../../care/providers';
import { registered } from '../../care/records';
import { careTeamFor, isCurrent } from '../../care/team/careTeams';
import { changePhysician, isForPrimaryCare } from '../../care/team/physicians';
import { hasCover, mustNotHaveEnded } from '../../members/cover';
import { day } from '../../members/days';
import { mayChange, openDelegation, openPlan } from '../../members/openPlan';
import { isCovered } from '../../members/planTerms';
import { tellOfHelp } from '../../post/tellOfHelp';
import { words } from '../../words';
import { physicianOf, physicianPdf } from '../chatPhysician';
import { dayIn } from '../owing';
import { type Asking, offers, say, show } from '../speech';
import { byPhone, leadsTo, type Topic, told, whereDigital } from '../topic';
import { nameFor, peopleMeant } from '../whose';
import { coverage } from './plan';

const { emergency, nurseLine, counselors, crisis } = phones;

const MOST = 12;

/** Doctors whom the member could choose as their own, starting with their current and next one. */
function candidates(asking: Asking): CareProvider[] {
  const { team } = careTeamFor(asking);
  const own = team.physicians.flatMap(({ key }) => providerOf(key) ?? []);
  const network = networkFor(asking);
  const others = providers.filter(
    provider =>
      provider.person &&
      provider.ages !== 'children' &&
      !isAway(provider) &&
      isForPrimaryCare(provider, network),
  );
  return [...new Set([...own, ...others])].slice(0, MOST);
}

const nurse = words(
  `Is it sudden, strong or getting worse? Call *${emergency.number}* now. Thoughts of harming yourself? Call *${crisis.number}*.\nAnything else, a nurse can tell you what to do, ${nurseLine.hours.en}: *${nurseLine.number}*.`,
  `¿Empezó de repente, es fuerte o empeora? Llame al *${emergency.number}* ahora. ¿Piensa en hacerse daño? Llame al *${crisis.number}*.\nPara lo demás, una enfermera le dice qué hacer, ${nurseLine.hours.es}: *${nurseLine.number}*.`,
);

/** Says whom to call, before the question is answered. */
export const nurseFirst = told(nurse.en, nurse.es);

/** People who ask when a nurse will call may need one now. */
const nurseCall = leadsTo(
  'careManagement',
  [
    `When a nurse will call, and how to change it: 001.\nFor advice now, ${nurseLine.hours.en}, call *${nurseLine.number}*.`,
    'Schedule a nurse call',
  ],
  [
    `Cuándo llama la enfermera, y cómo cambiarlo: 001.\nSi necesita consejo ahora, ${nurseLine.hours.es}, llame al *${nurseLine.number}*.`,
    'Llamada de enfermería',
  ],
);

/** For people who say how they are: a nurse, and who treats it. */
export const nurseOrDoctor = leadsTo(
  'findCare',
  [`${nurse.en}\nWho treats it near you: 001.`, 'Find care'],
  [`${nurse.es}\nQuién lo trata cerca de usted: 001.`, 'Buscar atención'],
);

/** For people who mention an illness, but don't say that anybody has it now. */
export const doctorOrNurse = leadsTo(
  'findCare',
  [
    `Who treats it near you: 001.\nWhat helps, and how soon to see a doctor, a nurse can tell you, ${nurseLine.hours.en}: *${nurseLine.number}*. If it can’t wait, call *${emergency.number}*.`,
    'Find care',
  ],
  [
    `Quién lo trata cerca de usted: 001.\nQué ayuda y cuándo ver a un médico se lo dice una enfermera, ${nurseLine.hours.es}: *${nurseLine.number}*. Si no puede esperar, llame al *${emergency.number}*.`,
    'Buscar atención',
  ],
);

const ifInCrisis = words(
  `If you think of harming yourself, call *${crisis.number}*.`,
  `Si piensa en hacerse daño, llame al *${crisis.number}*.`,
);
const freeCounselor = leadsTo(
  'findCare',
  [
    `Talk to a counselor, ${counselors.hours.en}, free with your plan: *${counselors.number}*. ${ifInCrisis.en}\nWho is near you, to go there or by video, is under 001.`,
    'Find care',
  ],
  [
    `Hable con un consejero, ${counselors.hours.es}, gratis con su plan: *${counselors.number}*. ${ifInCrisis.es}\nVea en 001 quién le atiende cerca, en persona o por video.`,
    'Buscar atención',
  ],
);
/** For plans that don't cover visits. */
const counselor = told(
  `Talk to a counselor, ${counselors.hours.en}: *${counselors.number}*. ${ifInCrisis.en}`,
  `Hable con un consejero, ${counselors.hours.es}: *${counselors.number}*. ${ifInCrisis.es}`,
);

/** This form only changes the member's own doctor. */
const chosenElsewhere = (asking: Asking, name: string) =>
  leadsTo(
    'careTeam',
    [`Choose ${name}’s doctor under 001.`, 'Care team'],
    [`Elija el médico de ${name} en 001.`, 'Mi equipo médico'],
  )(asking);

const another = words('I want another doctor', 'Quiero otro médico');

const medicines = whereDigital(
  leadsTo(
    'pharmacyResources',
    ['What your medicines cost and where to get them: 001.', 'Your medicines and your plan'],
    ['Cuánto cuestan sus medicinas y dónde conseguirlas: 001.', 'Sus medicinas y su plan'],
  ),
  coverage,
);
const medicineApproval = byPhone(
  'Your doctor has to ask us for approval: call the office, and say what the pharmacy told you. Can’t your medicine wait? Ask the pharmacist for enough for a few days. We tell you whether your doctor’s request has arrived.',
  'Su médico tiene que pedirnos la aprobación: llame al consultorio y cuente lo que le dijo la farmacia. ¿Su medicina no puede esperar? Pida al farmacéutico la de unos días. Le decimos si ya nos llegó la solicitud de su médico.',
);

/** Doctors, and which of them is the member's own. */
export const doctors: readonly Topic[] = [
  {
    needs: 'medical cover',
    isChange: true,
    asked: `
      my doctor left the network, my doctor is leaving, mi medico se va de la red, dont want to see this doctor anymore, no quiero seguir con este doctor, my
      doctor retired, mi medico ya no trabaja, mi medico dejo la red, need a new primary, do i have to choose
      a doctor, tengo que elegir un doctor, change my doctor, choose a doctor, new doctor, another doctor,
      different doctor, change pcp, choose a pcp, new pcp, new primary care doctor, pick a primary doctor,
      cambiar de medico, elegir medico, otro medico, medico nuevo
    `,
    answer: asking => {
      const [person] = peopleMeant(asking);
      if (person && !person.isSelf) return chosenElsewhere(asking, person.firstName);
      const name = person && nameFor(asking, person);
      const text = name
        ? words(
            `Who should be ${name}’s primary care doctor?`,
            `¿Quién quiere que sea el médico de cabecera de ${name}?`,
          )
        : words('Who should be your primary care doctor?', '¿Quién quiere que sea su médico de cabecera?');
      return [
        show(
          'changePCP',
          { data: candidates(asking).map(provider => physicianOf(asking, provider)) },
          { text: text[asking.language] },
        ),
      ];
    },
  },
  {
    needs: 'medical cover',
    isGeneral: true,
    asked: `
      who is my doctor, my doctor, my pcp, primary care doctor, primary care physician, quien es mi
      medico, medico de cabecera, mi doctor
    `,
    answer: asking => {
      const { language } = asking;
      const [person] = peopleMeant(asking);
      const name = person && nameFor(asking, person);
      const own = careTeamFor(asking, person?.personNo).team.physicians.find(isCurrent);
      const provider = providerOf(own?.key);
      const mayChoose = (!person || person.isSelf) && mayChange(asking);
      const quickReplies = mayChoose ? offers(language, another) : undefined;
      if (!provider) {
        const none = name
          ? words(`${name} has no primary care doctor yet.`, `${name} todavía no tiene médico de cabecera.`)
          : words('You have no primary care doctor yet.', 'Todavía no tiene médico de cabecera.');
        return [say(none[language], { quickReplies })];
      }
      const record = physicianOf(asking, provider);
      const text = name
        ? words(`${name}’s primary care doctor:`, `El médico de cabecera de ${name}:`)
        : words('You can choose another doctor *at any time*.', 'Puede elegir otro médico *cuando quiera*.');
      const card = { ...record, cardPdf: physicianPdf(record, language) };
      return [show('pcpCard', card, { text: text[language], quickReplies })];
    },
  },
  {
    needs: 'cover',
    asked: `
      go to any doctor, can i see any doctor, ir con cualquier doctor, clinic open late, doctor open on
      saturday, see a doctor today, see a doctor tonight, hay doctor los sabados, ver a un doctor hoy, accept this plan, does the
      pharmacy accept my plan, accept my plan, does this doctor accept my plan, woman doctor, doctora mujer,
      me sirve el seguro, does this doctor take my plan, who takes my plan, is this hospital in network, use
      my plan, use my plan in another state, urgent care open now, clinic near me, clinica mas cercana, donde
      queda la clinica, mi doctor acepta mi plan, aceptan mi plan, sirve mi seguro en otro estado, usar mi
      seguro, clinica abierta, clinica cerca, doctor in another state, out of state, medico en otro estado,
      doctor who speaks spanish, medico que hable espanol, second opinion, accepting patients, taking new
      patients, segunda opinion, acepta pacientes, medico cerca, what hospital can i go to, which hospital, a
      que hospital puedo ir, a que hospital voy, find a doctor, find a specialist, specialist, doctor near me,
      near me, nearest, closest, hospital near me, is this doctor in network, in network, my doctor is not in
      the plan, mi medico no esta en el plan, in my network, doctor de mi red, en mi red, buscar medico,
      especialista, cerca, mas cercano, dentro de la red
    `,
    answer: leadsTo(
      'findCare',
      ['Who is near you, what they cost and what others say about them: 001.', 'Find care'],
      ['Quién está cerca de usted, cuánto cuesta y qué dicen los demás: 001.', 'Buscar atención'],
    ),
  },
  {
    isHelp: true,
    asked: `
      nurse line, call at night, cold, cough, sore throat, a quien llamo en la noche, tos, catarro, resfriado,
      talk to a nurse, hablar con una enfermera, nurse, sick, allergic reaction, took the wrong medicine, broken
      arm, broken leg, hit my head, baby crying, reaccion alergica, me equivoque de medicina, brazo roto, pierna
      rota, me golpee la cabeza, covid, headache, i burned myself, feel sick, feel bad, advice, symptoms, fever,
      flu, vomiting, in pain, it hurts, enfermera, enfermo, me siento mal, consejo, sintomas, fiebre, gripe,
      vomito, tengo dolor, me duele
    `,
    answer: nurseFirst,
  },
  {
    isHelp: true,
    asked: `
      out of insulin, ran out of insulin, no more insulin, no insulin left, lost my insulin, forgot my insulin, out of
      my inhaler, no inhaler left, lost my inhaler, sin insulina, se me acabo la insulina, no tengo insulina, perdi mi
      insulina, deje mi insulina, sin inhalador, se me acabo el inhalador, perdi mi inhalador
    `,
    answer: told(
      `Without your medicine you can get very sick within hours. Do you feel bad, or short of breath? Call *${emergency.number}* now. If not, ask a nurse how to get more today, ${nurseLine.hours.en}: *${nurseLine.number}*.`,
      `Sin su medicina puede enfermarse gravemente en pocas horas. ¿Se siente mal o le falta el aire? Llame al *${emergency.number}* ahora. Si no, pregunte a una enfermera cómo conseguir más hoy, ${nurseLine.hours.es}: *${nurseLine.number}*.`,
    ),
  },
  {
    asked: `
      nurse call, when does the nurse call me, cancel my nurse call, move my nurse call, nurse appointment,
      llamada de la enfermera, cuando me llama la enfermera, cancelar la llamada de la enfermera, cambiar la
      llamada de la enfermera, cita con la enfermera
    `,
    answer: asking => (mayChange(asking) ? nurseCall : nurseFirst)(asking),
  },
  {
    isHelp: true,
    asked: `
      i need someone to talk to, talk to someone i feel alone, hablar con alguien me siento sola, i feel alone,
      me siento sola, me siento solo, consejeria, problemas con mi esposo, counseling, marriage counseling,
      terapia de pareja, mental health, depression, depressed, anxiety, anxious, panic attack, sad, lonely,
      hopeless, stress, counselor, therapist, therapy for my teenager, terapia para mi hijo, grief, salud
      mental, depresion, deprimido, ansiedad, ataque de panico, triste, sola, solo, sin esperanza, estres,
      consejero, terapeuta, therapist by video, counselor by video, terapeuta por video, psicologo por video
    `,
    answer: asking => (hasCover(asking) ? freeCounselor : counselor)(asking),
  },
  {
    asked: `
      appointment, next appointment, book an appointment, cancel my appointment, cancel my visit, move my appointment, test
      results, lab results, medical records, cita, hacer una cita, cancelar mi cita, cancelar mi consulta,
      cambiar mi cita, como cambio mi cita, cuando es mi cita, resultados, historial medico
    `,
    answer: leadsTo(
      'careTeam',
      ['Your doctor’s office has your appointments and results. How to reach it is under 001.', 'Care team'],
      [
        'El consultorio de su médico tiene sus citas y resultados. Encontrará el teléfono en 001.',
        'Mi equipo médico',
      ],
    ),
  },
  {
    needs: 'medical cover',
    isCare: true,
    isGeneral: true,
    asked: `
      cant afford my medicine, cant afford my insulin, no me alcanza para la medicina, generic, generica, fill
      my prescription early, pharmacy fill, pharmacy open now, farmacia abierta, medicine by mail, blood
      pressure medicine, medicinas a la casa, pedir renovacion de mis medicinas, medicine, 90 day supply, medicina para 90 dias, cheaper
      medicine, pills run out, medicine more expensive, medicina mas barata, medicina mas cara, subio el
      precio de mi medicina, medication, prescription, refill, pharmacy, drugs, pills, insulin, inhaler, mail
      order, medicina, medicamento, receta, farmacia, pastillas, insulina, inhalador
    `,
    answer: medicines,
  },
  {
    needs: 'medical cover',
    asked: `
      prescription needs approval, prior authorization for my medicine, autorizacion previa para mi medicina, medicine needs approval, medicine needs authorization, prescription needs
      authorization, insurance has to approve my medicine, pharmacy says approval, receta necesita aprobacion, receta
      necesita autorizacion, medicina necesita aprobacion, medicina necesita autorizacion, tienen que aprobar mi
      medicina, la farmacia pide autorizacion
    `,
    answer: asking =>
      (isCovered(openPlan(asking)?.contract.contractNumber, 'generic') ? medicineApproval : medicines)(
        asking,
      ),
  },
];

/** The member has chosen one of the candidates. */
export function makeMyPCP(asking: Asking) {
  checkMayChange(asking);
  mustNotHaveEnded(asking);
  const { language } = asking;
  const { ostrelcvProviderId, requestEffectiveDate = '' } = (asking.custom ?? {}) as Record<string, string>;
  const provider = providers.find(({ key }) => registered('C', key) === ostrelcvProviderId);
  const { team } = careTeamFor(asking);
  const refusal = changePhysician(team, {
    provider,
    start: requestEffectiveDate,
    network: networkFor(asking),
  });
  if (refusal)
    return [
      say(
        words(
          'I couldn’t change that: this doctor takes no new patients now, or is yours already. Please choose another.',
          'No pude cambiarlo: este médico no acepta pacientes ahora, o ya es el suyo. Elija otro.',
        )[language],
        { quickReplies: offers(language, another) },
      ),
    ];
  tellOfHelp(asking, 'doctorByHelper');
  const { from: start = day() } = team.physicians.at(-1) ?? {};
  const from = dayIn(start, language);
  const helped = openDelegation(asking)?.person.firstName;
  if (start < day())
    return [
      say(
        words(
          `Done. *${provider?.name}* stays ${helped ? `${helped}’s` : 'your'} primary care doctor.`,
          `Listo. *${provider?.name}* sigue siendo ${helped ? `el médico de cabecera de ${helped}` : 'su médico de cabecera'}.`,
        )[language],
      ),
    ];
  const done = helped
    ? words(
        `Done. *${provider?.name}* is ${helped}’s primary care doctor from ${from} on. The name on ${helped}’s ID card changes by itself.`,
        `Listo. *${provider?.name}* será el médico de cabecera de ${helped} desde el ${from}. El nombre en la tarjeta de ${helped} cambia solo.`,
      )
    : words(
        `Done. *${provider?.name}* is your primary care doctor from ${from} on. The name on your ID card changes by itself.`,
        `Listo. *${provider?.name}* será su médico de cabecera desde el ${from}. El nombre en su tarjeta cambia solo.`,
      );
  return [say(done[language])];
}
