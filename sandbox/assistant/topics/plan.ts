import { words } from '../../care/table';
import { selfNumber } from '../../care/team/people';
import { cardsOf } from '../../members/idCards/cardsOf';
import { openPlan } from '../../members/openPlan';
import { ownLimitsOf, priceOf } from '../../members/planTerms';
import { accumulatorsOf } from '../../members/spending/spendingOf';
import { type Asking, offers, say, show } from '../speech';
import { leadsTo, type Topic, told } from '../topic';

const contractOf = (asking: Asking) => openPlan(asking)?.contract.contractNumber ?? '';

const whole = (amount: string | number = 0) => `$${Math.round(Number(amount)).toLocaleString('en-US')}`;

const IN_FULL = {
  goal: words('before your plan starts to pay', 'antes de que su plan empiece a pagar'),
  none: words(
    'Your plan has no deductible: it pays from the first visit.',
    'Su plan no tiene deducible: paga desde la primera visita.',
  ),
};
const UP_TO = {
  goal: words('until your plan pays everything', 'para que su plan pague todo'),
  none: words(
    'Your plan has no such limit: you keep paying your part all year.',
    'Su plan no tiene ese límite: usted sigue pagando su parte todo el año.',
  ),
};

/** What is left of a limit, then how it came to that. */
function left(asking: Asking, group: string, { goal, none }: typeof IN_FULL) {
  const { language } = asking;
  const row = accumulatorsOf(contractOf(asking), selfNumber(asking)).find(({ key }) => key === group)
    ?.data?.[0];
  if (!row?.deductibleAmount) return [say(none[language])];
  const [amount, spent, most] = [row.deductibleRemaining, row.amountSpent, row.deductibleAmount].map(whole);
  const text = words(
    `*${amount} left* ${goal.en}. You have paid ${spent} of ${most}. It starts over on January 1.`,
    `*Faltan ${amount}* ${goal.es}. Usted ha pagado ${spent} de ${most}. El 1 de enero empieza de nuevo.`,
  )[language];
  const others = offers(
    language,
    words('Family deductible', 'Deducible familiar'),
    words('My claims', 'Mis reclamaciones'),
  );
  return [say(text, { quickReplies: others })];
}

const image = (base64?: string | null) => (base64 ? `data:image/png;base64,${base64}` : undefined);

const prices = [
  ['visit', words('Primary care visit', 'Consulta con su médico')],
  ['free', words('Visit by video', 'Consulta por video')],
  ['specialist', words('Specialist visit', 'Consulta con un especialista')],
  ['urgent', words('Urgent care', 'Atención urgente')],
] as const;

/** The plan, its card and what it pays. */
export const plan: readonly Topic[] = [
  {
    about: 'id card member card insurance card identification tarjeta credencial carnet identificacion',
    answer: asking => {
      const open = openPlan(asking);
      const [card] = open ? cardsOf(open, asking.member, asking.language) : [];
      const isPicture = card?.fileType === 'PNG';
      return [
        show('quick_replies_idcard', undefined, {
          text: words('Here is your ID card.', 'Aquí está su tarjeta.')[asking.language],
          idCardFront: isPicture ? image(card.frontImage) : undefined,
          idCardBack: isPicture ? image(card.back) : undefined,
          wcag: card && {
            name: `${card.memberFirstName} ${card.memberLastName}`,
            memberNumber: card.memberNumber,
          },
        }),
      ];
    },
  },
  {
    about: 'new card lost card replace order mail perdi tarjeta nueva correo reemplazar',
    answer: leadsTo(
      'idCard',
      [
        'We’ll send you a new card. Open 001 and choose “Send me a new card by mail”. Until it comes, the card in the app is just as good.',
        'your ID card',
      ],
      [
        'Le enviaremos una tarjeta nueva. Abra 001 y elija «Enviarme una tarjeta nueva por correo». Mientras llega, la tarjeta de la aplicación vale igual.',
        'su tarjeta',
      ],
    ),
  },
  {
    about: 'deductible deductible left remaining deducible falta queda individual',
    answer: asking => left(asking, 'deductible.individualDeductible', IN_FULL),
  },
  {
    about: 'family deductible deducible familiar familia',
    answer: asking => left(asking, 'deductible.familyDeductible', IN_FULL),
  },
  {
    about: 'out of pocket maximum limit most gasto maximo bolsillo limite',
    answer: asking => left(asking, 'deductible.indOOPmax', UP_TO),
  },
  {
    about: 'copay price cost visit specialist copago precio cuesta costo visita especialista',
    answer: asking => [
      show(
        'buttonTable',
        Object.fromEntries(
          prices.map(([care, name]) => [name[asking.language], String(priceOf(contractOf(asking), care))]),
        ),
        {
          title: words('What you pay', 'Lo que usted paga')[asking.language],
          text: words('That is with a doctor of your network.', 'Eso es con un médico de su red.')[
            asking.language
          ],
        },
      ),
    ],
  },
  {
    about: 'plan summary member number my plan name resumen numero miembro nombre del plan',
    answer: asking => {
      const { contract } = openPlan(asking) ?? {};
      const { deductible } = ownLimitsOf(contract?.contractNumber);
      const row = (en: string, es: string, value?: string | number) =>
        value === undefined ? [] : [[words(en, es)[asking.language], String(value)]];
      return [
        show(
          'buttonTable',
          Object.fromEntries([
            ...row('Plan', 'Plan', contract?.planName),
            ...row('Member ID', 'Número de miembro', contract?.hccId),
            ...row('Deductible', 'Deducible', deductible && whole(deductible)),
          ]),
          { title: words('Your plan', 'Su plan')[asking.language] },
        ),
      ];
    },
  },
  {
    about: 'benefits covered coverage cover covering beneficios cobertura cubre cubierto',
    answer: leadsTo(
      'benefits',
      [
        'Your plan covers visits, hospital care, medicines and more. *What it pays for each* is under 001.',
        'your benefits',
      ],
      [
        'Su plan cubre visitas, hospital, medicinas y más. *Lo que paga de cada cosa* está en 001.',
        'sus beneficios',
      ],
    ),
  },
  {
    about: 'dental cover dentist teeth dientes dentista',
    answer: leadsTo(
      'dentalEducation',
      ['How your plan looks after your teeth is on the page 001.', 'Your teeth and your plan'],
      ['Cómo cuida su plan de sus dientes está en la página 001.', 'Sus dientes y su plan'],
    ),
  },
  {
    about: 'discounts gym discount programs descuentos gimnasio',
    answer: leadsTo(
      'https://example.com/vaska365',
      ['Members pay less for gyms, glasses and more: 001.', 'Discounts for members'],
      ['Los miembros pagan menos en gimnasios, lentes y más: 001.', 'Descuentos para miembros'],
      true,
    ),
  },
  {
    about: 'emergency hospital emergencia urgencia ambulancia ambulance',
    answer: told(
      'In an emergency call 911 or go to the nearest hospital. You don’t need our approval. If it can wait an hour, an urgent care center costs less.',
      'En una emergencia llame al 911 o vaya al hospital más cercano. No necesita nuestra aprobación. Si puede esperar una hora, un centro de atención urgente cuesta menos.',
    ),
  },
];
