import { discountsPage } from '../../members/brandOf';
import { phaseOf } from '../../members/cover';
import { allowance } from '../../members/healthProducts';
import { contractOf, openDelegation, openPlan } from '../../members/openPlan';
import { seesEverybody } from '../../members/peopleSeen';
import { isCovered, ownLimitsOf, priceOf, termsOf } from '../../members/planTerms';
import { deductibles as english } from '../../texts/en/deductibles';
import { tour as englishTour } from '../../texts/en/onboarding/tour';
import { deductibles as spanish } from '../../texts/es/deductibles';
import { tour as spanishTour } from '../../texts/es/onboarding/tour';
import { words } from '../../words';
import { carePrice } from '../carePrice';
import { type LimitName, limitOf } from '../limits';
import { dayIn } from '../owing';
import { type Asking, offers, say, show } from '../speech';
import { leadsTo, type Topic, told, whereDigital } from '../topic';
import { nameFor, peopleMeant } from '../whose';

const whole = (amount: string | number = 0) => `$${Math.round(Number(amount)).toLocaleString('en-US')}`;

const PHASES = {
  running: words('Active', 'Activo'),
  coming: words('Not active yet', 'Todavía no está activo'),
  ended: words('Ended', 'Terminado'),
};

const IN_FULL = {
  goal: words('of the deductible', 'del deducible'),
  starts: words(
    'It has to be paid first each year, before the plan pays its part, and starts over on January 1.',
    'Se paga primero cada año, antes de que el plan pague su parte, y el 1 de enero empieza de nuevo.',
  ),
  met: words(
    'The deductible is met for this year: the plan pays its part of each bill.',
    'El deducible de este año ya se cumplió: el plan paga su parte de cada factura.',
  ),
  none: words(
    'Your plan has no deductible: it pays from the first visit.',
    'Su plan no tiene deducible: paga desde la primera consulta.',
  ),
};
const FAMILY = {
  ...IN_FULL,
  none: words('Your plan has no family deductible.', 'Su plan no tiene deducible familiar.'),
};
const FAMILY_UNSEEN = {
  ...FAMILY,
  none: words(
    'You can’t see the family deductible: it also counts the care of others on the plan.',
    'Usted no puede ver el deducible familiar: también cuenta la atención de otras personas del plan.',
  ),
};
const UP_TO = {
  starts: words('It starts over on January 1.', 'El 1 de enero empieza de nuevo.'),
  goal: words('until the plan pays all covered care', 'para que el plan pague toda la atención cubierta'),
  met: words(
    'The limit for this year is reached: the plan pays all covered care.',
    'Ya se llegó al límite de este año: el plan paga toda la atención cubierta.',
  ),
  none: words(
    'Your plan has no such limit: you keep paying your part all year.',
    'Su plan no tiene ese límite: usted sigue pagando su parte todo el año.',
  ),
};

/**
 * The yearly limit. Medicare supplements don't need one, and in Medicare plans, medicine from the pharmacy doesn't
 * count towards it.
 */
function upTo(asking: Asking): typeof IN_FULL {
  if (openPlan(asking)?.flags.isMedSupp)
    return {
      ...UP_TO,
      none: words(
        'Your plan needs no such limit: it pays what Medicare leaves to you, from the first visit.',
        'Su plan no necesita ese límite: paga lo que Medicare le deja a usted, desde la primera consulta.',
      ),
    };
  if (!termsOf(contractOf(asking)).uncounted) return UP_TO;
  const { en, es } = UP_TO.met;
  const helped = openDelegation(asking)?.person.firstName;
  return {
    ...UP_TO,
    met: words(
      `${en} ${helped ? `${helped} still pays a` : 'You still pay your'} part for medicine from the pharmacy.`,
      `${es} Por las medicinas de la farmacia ${helped ?? 'usted'} sigue pagando su parte.`,
    ),
  };
}

/** What is left of a limit, then how much was paid. */
function leftOf(row: NonNullable<ReturnType<typeof limitOf>>, { goal, met }: typeof IN_FULL) {
  const [amount, spent, most] = [row.deductibleRemaining, row.amountSpent, row.deductibleAmount].map(whole);
  const first = Number(row.deductibleRemaining)
    ? words(`*${amount} left* ${goal.en}.`, `*Faltan ${amount}* ${goal.es}.`)
    : met;
  return words(
    `${first.en} Paid so far: ${spent} of ${most}.`,
    `${first.es} Pagado hasta ahora: ${spent} de ${most}.`,
  );
}

/** The same for each person whom the question is about. */
function left(asking: Asking, name: LimitName, about: typeof IN_FULL) {
  const { language } = asking;
  const people = name === 'familyDeductible' ? peopleMeant(asking).slice(0, 1) : peopleMeant(asking);
  const lines = people.flatMap(person => {
    const row = limitOf(asking, name, person.personNo);
    const called = name === 'familyDeductible' ? undefined : nameFor(asking, person);
    return row ? `${called ? `${called}: ` : ''}${leftOf(row, about)[language]}` : [];
  });
  if (!lines.length) return [say(about.none[language])];
  const family =
    name !== 'familyDeductible' && limitOf(asking, 'familyDeductible')
      ? [words('Family deductible', 'Deducible familiar')]
      : [];
  const others = offers(language, ...family, words('My claims', 'Mis reclamaciones'));
  return [
    say([...lines, about.starts[language]].join(lines.length > 1 ? '\n' : ' '), { quickReplies: others }),
  ];
}

const prices = [
  ['visit', words('Primary care visit', 'Consulta con su médico')],
  ['video', words('Visit by video', 'Consulta por video')],
  ['specialist', words('Specialist visit', 'Consulta con un especialista')],
  ['urgent', words('Urgent care', 'Atención urgente')],
] as const;

/** For benefits that don't have an answer of their own. */
export const coverage = leadsTo(
  'benefits',
  ['What your plan covers, and *what you pay for each thing*, is under 001.', 'your benefits'],
  ['Lo que cubre su plan, y *lo que usted paga de cada cosa*, está en 001.', 'sus beneficios'],
);

/** Some plans have an allowance for these. */
const healthProducts: Topic = {
  needs: 'cover',
  asked: `
    otc, otc card, otc allowance, over the counter, over the counter products, vitamins, bandages, health products,
    venta libre, productos de venta libre, vitaminas, vendas, productos de salud
  `,
  answer: asking => {
    const owner = openDelegation(asking)?.person.firstName;
    return openPlan(asking)?.flags.isDsnp
      ? [say(allowance(owner)[asking.language].replace(/<.?b>/g, '*')), ...coverage(asking)]
      : coverage(asking);
  },
};

/** What the plan covers. It also answers questions about things that don't have an answer of their own. */
export const benefits: Topic = {
  needs: 'cover',
  asked: `
    how many visits do i get, cuantas terapias me cubren, que me lleven a mi cita, quien me lleva a mi cita,
    benefits, see my benefits, what is covered, vision, ride to the doctor, ride to my appointment, transporte
    para mi cita, transportation, weight loss shots, weight loss medicine, ver mis beneficios, transporte al
    medico, inyecciones para bajar de peso, beneficios, que cubre mi plan
  `,
  answer: coverage,
};

const aboutTeeth = whereDigital(
  leadsTo(
    'dentalEducation',
    ['How your plan looks after your teeth is on the page 001.', 'Your teeth and your plan'],
    ['Lo que su plan paga por sus dientes está en 001.', 'Sus dientes y su plan'],
  ),
  coverage,
);

function whereItHolds(asking: Asking) {
  if (limitOf(asking, 'outOfPocket')?.isOOPMet) {
    const helped = openDelegation(asking)?.person.firstName;
    return helped
      ? words(
          `From January 1. ${helped} has reached the limit for this year and pays nothing until then.`,
          `Desde el 1 de enero. ${helped} ya llegó a su límite de este año y hasta entonces no paga nada.`,
        )
      : words(
          'From January 1. You have reached your limit for this year and pay nothing until then.',
          'Desde el 1 de enero. Ya llegó a su límite de este año y hasta entonces no paga nada.',
        );
  }
  return openPlan(asking)?.flags.isMedSupp
    ? words('That is with any doctor who takes Medicare.', 'Eso es con cualquier médico que acepte Medicare.')
    : words('That is with a doctor in your network.', 'Eso es con un médico de su red.');
}

/** The plan, and what it pays. */
export const plan: readonly Topic[] = [
  {
    needs: 'cover',
    asked: `
      what counts toward my deductible, when does my deductible start over, cuando empieza de nuevo mi
      deducible, deductible, what is left of my deductible, paid of my deductible, deducible, cuanto falta de mi
      deducible, pagado de mi deducible
    `,
    answer: asking => left(asking, 'deductible', IN_FULL),
  },
  {
    needs: 'cover',
    asked:
      'family deductible, left of the family deductible, deducible familiar, falta del deducible familiar',
    answer: asking => left(asking, 'familyDeductible', seesEverybody(asking) ? FAMILY : FAMILY_UNSEEN),
  },
  {
    needs: 'cover',
    isGeneral: true,
    asked: `
      my max, maximo del ano, out of pocket maximum, out of pocket, yearly limit, most i pay in a year, how much
      have i spent, how much have i paid this year, cuanto he pagado este ano, spending, gasto maximo, gasto de
      bolsillo, limite anual, cuanto he gastado, gastos
    `,
    answer: asking => left(asking, 'outOfPocket', upTo(asking)),
  },
  {
    needs: 'medical cover',
    isGeneral: true,
    asked: `
      doctor wants money up front, el doctor quiere que pague antes, copay for a visit, how much to see my
      primary, cuanto me cobran por ir al doctor, what do i pay at the doctor, how much to see a doctor, why is
      my copay higher, cuanto pago en el medico, cuanto cuesta una consulta, copay, copayment, coinsurance, cost
      of a visit, doctor visit, specialist visit, cuanto cuesta un especialista, copago, coseguro, cuanto cuesta
      una visita, consulta con el medico, consulta con un especialista
    `,
    answer: asking => [
      show(
        'buttonTable',
        Object.fromEntries(
          prices.map(([care, name]) => [name[asking.language], String(priceOf(contractOf(asking), care))]),
        ),
        {
          title: words('What you pay', 'Lo que usted paga')[asking.language],
          text: whereItHolds(asking)[asking.language],
        },
      ),
    ],
  },
  {
    asked: `
      what do i pay after my deductible, difference between copay and coinsurance, copay or coinsurance, copay
      or deductible, what does my share mean, diferencia entre copago y coseguro, copago o coseguro, copago o
      deducible
    `,
    answer: told(
      `A *copay* is a fixed price for a visit or a medicine.\n*Deductible*: ${english.deductible.meaning}\n*Coinsurance*: ${englishTour.coinsuranceDescription}`,
      `Un *copago* es un precio fijo por una consulta o una medicina.\n*Deducible*: ${spanish.deductible.meaning}\n*Coseguro*: ${spanishTour.coinsuranceDescription}`,
    ),
  },
  {
    asked: `
      la farmacia dice que mi plan no esta activo, mi plan no esta activo,
      says my plan is not active, cant find me in the system, no me encuentran en el sistema, told me i have no
      plan, is my plan active today, dicen que no tengo plan, dicen que mi plan no esta activo, my plan, which
      plan do i have, plan name, member number, member id, is my plan active, is my plan still active, when does
      my plan start, when does my coverage start, when does my plan end, when does my coverage end, plan
      expires, mi plan, que plan tengo, nombre del plan, numero de miembro, esta activo mi plan, sigue activo mi
      plan, cuando empieza mi plan, cuando vence mi plan, cuando termina mi plan, cuando termina mi cobertura
    `,
    answer: asking => {
      const open = openPlan(asking);
      const contract = open?.contract;
      const phase = open && phaseOf(open);
      const { deductible } = ownLimitsOf(contract?.contractNumber);
      const row = (en: string, es: string, value?: string | number) =>
        value === undefined ? [] : [[words(en, es)[asking.language], String(value)]];
      return [
        show(
          'buttonTable',
          Object.fromEntries([
            ...row('Plan', 'Plan', contract?.planName),
            ...row('Status', 'Estado', phase && PHASES[phase][asking.language]),
            ...row('Member ID', 'Número de miembro', contract?.hccId),
            ...row('Deductible', 'Deducible', deductible && whole(deductible)),
            ...row('Start', 'Inicio', dayIn(contract?.effectiveDate, asking.language)),
            ...(phase === 'ended' ? row('End', 'Fin', dayIn(contract?.expirationDate, asking.language)) : []),
          ]),
          { title: words('Your plan', 'Su plan')[asking.language] },
        ),
      ];
    },
  },
  benefits,
  healthProducts,
  {
    needs: 'cover',
    asked: `
      tooth hurts, me duele una muela, me duele un diente, dental, dentist, teeth, tooth, toothache, dientes, muelas,
      dentista, dolor de muelas
    `,
    answer: asking =>
      isCovered(contractOf(asking), 'cleaning')
        ? aboutTeeth(asking)
        : (carePrice(words('Dental care', 'Atención dental'), 'cleaning', asking) ?? coverage(asking)),
  },
  {
    needs: 'cover',
    asked: 'discounts, gym, gym membership, descuentos, gimnasio',
    answer: leadsTo(
      discountsPage,
      ['Members pay less for gyms, glasses and more: 001.', 'Discounts for members'],
      ['Los miembros pagan menos en gimnasios, lentes y más: 001.', 'Descuentos para miembros'],
      true,
    ),
  },
  {
    isGeneral: true,
    asked: `
      go to urgent care or the er, voy a urgencias o a la clinica, emergency, ambulance, urgent care or
      emergency room, difference between urgent care and the er, emergencia, urgencia, ambulancia, diferencia
      entre urgencias y atencion urgente
    `,
    answer: told(
      'In an emergency call 911 or go to the nearest hospital. You don’t need our approval. If nobody’s life is in danger, an urgent care center costs less.',
      'En una emergencia llame al 911 o vaya al hospital más cercano. No necesita nuestra aprobación. Si nadie corre peligro de muerte, un centro de atención urgente cuesta menos.',
    ),
  },
];
