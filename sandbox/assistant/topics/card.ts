import { phones } from '../../../src/texts/phones';
import { selfNumber } from '../../care/team/people';
import { cardsOf } from '../../members/idCards/cardsOf';
import { openPlan, ownerOf } from '../../members/openPlan';
import { words } from '../../words';
import { type Asking, say, show } from '../speech';
import { leadsTo, type Topic, told } from '../topic';

const { memberServices, pharmacy } = phones;

const image = (base64?: string | null) => (base64 ? `data:image/png;base64,${base64}` : undefined);

/** The card of the member, or of the person whom they help. */
function ownCard(asking: Asking) {
  const open = openPlan(asking);
  const cards = open ? cardsOf(open, ownerOf(asking), asking.language) : [];
  return cards[Number(selfNumber(asking)) - 1];
}

function showCard(asking: Asking) {
  const card = ownCard(asking);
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
}

const FOR_MEDICINES_TOO = words(
  'Show this card at the pharmacy, at the doctor’s and in the hospital. On your phone it is just as good. Not sure that they take your plan? Ask them before you pay.',
  'Muestre esta tarjeta en la farmacia, en el consultorio y en el hospital. En el teléfono sirve igual. ¿No sabe si aceptan su plan? Pregunte antes de pagar.',
);
const NOT_FOR_MEDICINES = words(
  'Show this card wherever you get care. On your phone it is just as good. It doesn’t pay for medicine from the pharmacy.',
  'Muestre esta tarjeta donde le atiendan. En el teléfono sirve igual. No paga las medicinas de la farmacia.',
);

/** The ID card that members show at a counter. */
export const card: readonly Topic[] = [
  {
    asked: `
      add my card to my wallet, apple wallet, google wallet, left my card at home, download my card, add my
      card to my phone, deje mi tarjeta en la casa, bajar mi tarjeta al telefono, copy of my card, print my
      card, email me my card, copia de mi tarjeta, id card, card, member card, insurance card, identification,
      group number, policy number, bin number, forgot my card, dont have my card with me, tarjeta, credencial,
      carnet, identificacion, numero de poliza, numero de grupo, olvide mi tarjeta, no traigo mi tarjeta
    `,
    answer: showCard,
  },
  {
    needs: 'cover',
    asked: `
      use my card, where can i use my card, use my card at the pharmacy, does the pharmacy take my card, usar mi tarjeta,
      donde puedo usar mi tarjeta, usar mi tarjeta en la farmacia, sirve mi tarjeta, aceptan mi tarjeta
    `,
    answer: asking => [
      say((ownCard(asking)?.rxbin ? FOR_MEDICINES_TOO : NOT_FOR_MEDICINES)[asking.language]),
      ...showCard(asking),
    ],
  },
  {
    asked: `
      wont take my card, plan does not work here, they dont take my plan here, no aceptan mi plan aqui, mi
      seguro no funciona aqui, medicine was denied, no me aceptan la tarjeta, negaron mi medicina, card does
      not work at the pharmacy, pharmacy does not take my card, card not working, pharmacy denied my medicine,
      medicine denied at the pharmacy, pharmacy wont fill my prescription, mi tarjeta no funciona en la
      farmacia, la farmacia no acepta mi tarjeta, no pasa mi tarjeta en la farmacia, no me dieron la medicina
      en la farmacia, negaron mi medicina en la farmacia
    `,
    answer: told(
      `Ask them to type in the numbers on your card again. If that doesn’t help, call us from there.\nAt a pharmacy: *${pharmacy.number}*, ${pharmacy.hours.en}.\nAnywhere else: *${memberServices.number}*, ${memberServices.hours.en}`,
      `Pida que escriban otra vez los números de su tarjeta. Si no funciona, llámenos desde ahí.\nEn una farmacia: *${pharmacy.number}*, ${pharmacy.hours.es}.\nEn otro lugar: *${memberServices.number}*, ${memberServices.hours.es}`,
    ),
  },
  {
    asked: `
      card is expired, wallet was stolen, lost my wallet, me robaron la cartera, perdi la cartera, lost my card, new card,
      replace my card, order a card, card by mail, card did not come, perdi mi tarjeta, tarjeta nueva,
      reemplazar mi tarjeta, tarjeta por correo, no llego mi tarjeta
    `,
    needs: 'cover',
    isChange: true,
    answer: leadsTo(
      'idCard',
      [
        'We’ll send you a new card. Open 001 and choose “Send me a new card by mail”. Until it comes, the card in the app is just as good.',
        'your ID card',
      ],
      [
        'Le enviaremos una tarjeta nueva. Abra 001 y elija “Enviarme una tarjeta nueva por correo postal”. Mientras llega, la tarjeta de la aplicación sirve igual.',
        'su tarjeta',
      ],
    ),
  },
];
