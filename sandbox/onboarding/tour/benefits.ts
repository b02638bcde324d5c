/*
 * Builds the tour's pages about coverage and costs. Each page is a function that receives the
 * reader and returns a new list of parts, so nothing is remembered from one call to the next. The
 * plan's flags choose between wordings and cards, while amounts and the questions of deductible
 * and outside network are looked up by contract number. Because of this the sentences follow the
 * plan's terms, and a change of terms can switch a whole sentence, not just a number. Both
 * languages are written out at each place, and `say` picks one.
 */
import { phones } from '../../../src/texts/phones';
import { discountsPage } from '../../members/brandOf';
import type { Plan } from '../../members/plans';
import { ownLimitsOf, priceOf } from '../../members/planTerms';
import type { Reader, TourWords } from './words';
import { bold, link, part, point, text } from './write';

/** The icons are only for members without Medicare. */
type Included = readonly [icon: string, en: string, es: string];

/**
 * The order here is the order on the page; the extras of a plan come after these. Each row has to
 * keep its order of icon, English, Spanish, since it is read by position.
 */
const forEverybody: readonly Included[] = [
  ['HeartPulse', 'Check-ups and vaccines, free', 'Chequeos y vacunas, gratis'],
  ['newStethoscope', 'Your own doctor, and specialists', 'Su médico de siempre y especialistas'],
  ['VideoCamera', 'Visits by video, free', 'Consultas por video, gratis'],
  ['IllustrationsTesting', 'Lab tests and X-rays', 'Análisis y radiografías'],
  ['UrgentCare', 'Urgent care and emergencies', 'Atención urgente y emergencias'],
  ['Hospital', 'Hospital stays and surgery', 'Hospitalización y cirugías'],
  ['MentalHealth', 'Mental health care', 'Atención de la salud mental'],
];
/** Medicare supplements don't include these. */
const medicines: Included = ['Pharmacy', 'Medicines', 'Medicinas'];
/**
 * For plans with the `medicare` flag. It shares its icon with the next one and differs only in
 * naming the ears.
 */
const withMedicare: Included = ['visionTriage', 'Eyes, ears and teeth', 'Vista, oídos y dientes'];
/**
 * For plans that have neither the `medicare` nor the `isMedSupp` flag.
 */
const withoutMedicare: Included = ['visionTriage', 'Eyes and teeth', 'Vista y dientes'];

/**
 * The first flag is required, and then one of the other two is enough. With `isMyVaska` alone the
 * result is falsy, and the tips page shows the card about rewards instead.
 */
const hasCareCenters = ({ flags }: Plan) =>
  flags.isZerozuzPCP && (flags.isMyVaska || flags.isMyVaskaConnectedCare);

/**
 * Supplements are tested first, so `isMedSupp` wins even when `medicare` is set too. Such a plan
 * gets the seven common points; another plan gets nine, with medicines and one of the two lines
 * about eyes and teeth.
 */
function included({ plan: { flags }, say }: Reader) {
  const extras = flags.isMedSupp ? [] : [medicines, flags.medicare ? withMedicare : withoutMedicare];
  // The rows start with the icon but `point` takes it last, as the class of the list item.
  return [...forEverybody, ...extras].map(([icon, en, es]) => point(say(en, es), icon));
}

/** These prices and limits have the same source as on all other pages. */
function figuresOf({ contract: { contractNumber } }: Plan) {
  // A contract without a deductible in its limits counts as having one of 0.
  const { deductible = 0 } = ownLimitsOf(contractNumber);
  // `hasDeductible` is true only above 0, so 0 and a missing deductible lead to the same wording.
  // For `paysOutside`, the word `no` is the one price that means the plan doesn't pay; any other
  // result counts as paying, whatever the amount.
  return {
    visit: priceOf(contractNumber, 'visit'),
    hasDeductible: deductible > 0,
    paysOutside: priceOf(contractNumber, 'visit', 'OON') !== 'no',
  };
}

/**
 * Read once, when the module loads. `hours` has a text for each language, so the sentences below
 * must take `hours.en` or `hours.es` to match their own language.
 */
const { number: nurse, hours } = phones.nurseLine;

/** The editors' texts about what the plan includes, and its costs. */
export const benefits: TourWords = {
  // Reads nothing from the plan, so everybody starts with the same page.
  intro: ({ say }) => [
    part('header_intro', {
      header: say('Get to know your plan', 'Conozca su plan'),
      content1: say(
        'What it pays, what you pay and where to go. It takes about five minutes, and you can stop at any time: we keep your place.',
        'Qué paga su plan, qué paga usted y adónde ir. Son unos cinco minutos y puede parar cuando quiera: guardamos dónde se quedó.',
      ),
    }),
  ],
  // The price is placed inside a sentence, and exactly `$0` is replaced by words: `$0` gives “A
  // visit costs you nothing”, `$25` gives “A visit costs you $25”. In Spanish the verb is inside
  // the choice as well, because “no le cuesta nada” needs its negation before the verb. The three
  // sentences are collected as plain strings and become list items in the final `map`.
  prescriptions_pg_personalized_video: ({ plan, say }) => {
    const { visit } = figuresOf(plan);
    return [
      part('header_video', {
        header: say('Your plan, in a video made for you', 'Su plan, en un video hecho para usted'),
      }),
      part('card_1_video', {
        header: say('The video in words', 'El video en palabras'),
        content1: [
          say(
            `Start with your primary care doctor. A visit costs you ${visit === '$0' ? 'nothing' : visit}.`,
            `Empiece por su médico de cabecera. Una consulta ${visit === '$0' ? 'no le cuesta nada' : `le cuesta ${visit}`}.`,
          ),
          plan.flags.isMedSupp
            ? say(
                'Check-ups and vaccines cost you nothing with any doctor who takes Medicare.',
                'Los chequeos y las vacunas no le cuestan nada con cualquier médico que acepte Medicare.',
              )
            : say(
                'Check-ups and vaccines cost you nothing with doctors in your network.',
                'Los chequeos y las vacunas no le cuestan nada con los médicos de su red.',
              ),
          say(
            `Not sure where to go? A nurse tells you, ${hours.en}: ${nurse}.`,
            `¿No sabe adónde ir? Una enfermera le orienta, ${hours.es}: ${nurse}.`,
          ),
        ].map(sentence => point(sentence)),
      }),
    ];
  },
  // Group plans get another name for the first part, ending in `_group`, with the same words. The
  // reader isn't taken apart here because `included` needs it whole.
  benefits_overview_pg_1: reader => [
    part(`header_benefits_overview_pg_1${reader.plan.flags.isGroup ? '_group' : ''}`, {
      header: reader.say('What your plan includes', 'Qué incluye su plan'),
      content1: reader.say(
        'Your premium pays for more than doctor visits.',
        'Su plan incluye más que consultas médicas.',
      ),
    }),
    part('benefits_and_service', {
      header: reader.say('Included for you', 'Incluido para usted'),
      content1: included(reader),
    }),
  ],
  // The last card is one or the other, never both or neither, so this page has three parts for
  // every plan.
  benefits_overview_pg_2_tips: ({ plan, say }) => [
    part('header_tips', { header: say('Make the most of your plan', 'Aproveche mejor su plan') }),
    part('card_1_doctor', {
      header: say('See a doctor without leaving home', 'Consulte a un médico sin salir de casa'),
      content1: say(
        'For a cold, a rash or a refill, a visit by video is quickest. It costs you nothing.',
        'Para un resfriado, una erupción o renovar una receta, lo más rápido es una consulta por video. No le cuesta nada.',
      ),
    }),
    hasCareCenters(plan)
      ? part('card_2_center', {
          header: say('Your Zerozuz Care Center', 'Su centro de atención Zerozuz'),
          content1: say(
            'Your doctor, lab tests and care team in one place, with time for you.',
            'Su médico, los análisis y todo su equipo en un solo lugar, con tiempo para usted.',
          ),
        })
      : part('card_2_rewards', {
          header: say('Get rewarded for taking care of yourself', 'Gane recompensas por cuidarse'),
          content1: say(
            'You earn rewards for check-ups and healthy habits. You’ll find them under “Rewards”.',
            'Por los chequeos y los hábitos saludables recibe recompensas. Están en “Recompensas”.',
          ),
        }),
  ],
  // There are three wordings. Supplements are sorted out first and need no look at the prices; for
  // the others `paysOutside` decides whether doctors outside the network cost more or may cost the
  // whole bill. The second piece of each sentence starts with a space, since the pieces are
  // separate elements and nothing here adds one between them.
  cost_pg_1_in_network_provider_costs: ({ plan, say }) => [
    part('header_costs', {
      header: say('What a visit costs you', 'Cuánto le cuesta una consulta'),
      content1: plan.flags.isMedSupp
        ? [
            bold(say('Any doctor who takes Medicare', 'Cualquier médico que acepte Medicare')),
            text(say(' is fine. This is what you pay.', ' está bien. Esto es lo que paga usted.')),
          ]
        : [
            bold(say('Doctors in your network', 'Los médicos de su red')),
            text(
              figuresOf(plan).paysOutside
                ? say(
                    ' have these prices. Others cost you more.',
                    ' tienen estos precios. Los demás le cuestan más.',
                  )
                : say(
                    ' have these prices. With others you may have to pay the whole bill.',
                    ' tienen estos precios. Con los demás, es posible que pague toda la factura.',
                  ),
            ),
          ],
    }),
  ],
  // Consists of a heading alone. A deductible of 500 gives the first one; 0, or none in the
  // contract's limits, gives the second.
  cost_pg_2_deductibles: ({ plan, say }) => [
    part('header_deductible', {
      header: figuresOf(plan).hasDeductible
        ? say('First you pay, then we share the cost', 'Primero paga usted, después compartimos el costo')
        : say('Your plan pays from the first visit', 'Su plan paga desde la primera consulta'),
    }),
  ],
  // The buttons are lists with a `link` in them, because `part` would turn a plain string into
  // text without a target. The last card depends on the `medicare` flag alone, so a supplement
  // without that flag gets the discounts.
  cost_pg_3_tips: ({ plan, say }) => [
    part('header_savings', { header: say('Two ways to spend less', 'Dos maneras de gastar menos') }),
    part('card_1_network', {
      header: say('Know the price before you go', 'Conozca el precio antes de ir'),
      content1: say(
        'Two places can ask very different prices for the same test. Compare them in this app.',
        'Por la misma prueba, dos lugares pueden cobrar precios muy distintos. Compárelos en esta aplicación.',
      ),
      button1: [link(say('Find care', 'Buscar atención'), 'findCare')],
    }),
    plan.flags.medicare
      ? part('card_2_fitness', {
          header: say('Keep moving for less', 'Haga ejercicio por menos dinero'),
          content1: say(
            'Gyms and classes near you cost members less, or nothing.',
            'Los gimnasios y las clases cerca de usted cuestan menos a los miembros, o nada.',
          ),
          button1: [
            link(say('See what is near you', 'Ver qué hay cerca'), 'https://example.com/activities-near-you'),
          ],
        })
      : part('card_2_discounts', {
          header: say('Discounts for members', 'Descuentos para miembros'),
          content1: say(
            'Glasses, gyms and healthy food cost you less with your plan.',
            'Con su plan paga menos por lentes, gimnasios y comida saludable.',
          ),
          button1: [link(say('See the discounts', 'Ver los descuentos'), discountsPage)],
        }),
  ],
};
