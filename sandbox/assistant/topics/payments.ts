import { whatToPay } from '../../../src/member/payments/whatToPay';
import { planKind } from '../../../src/services/member/planKind';
import { phones } from '../../../src/texts/phones';
import { openPlan } from '../../members/openPlan';
import { booksFor } from '../../payments/books';
import { plansFor, schedulesFor } from '../../payments/plans';
import { paymentHelp as english } from '../../texts/en/paymentHelp';
import { paymentHelp as spanish } from '../../texts/es/paymentHelp';
import { words } from '../../words';
import { dollars } from '../../writing';
import { offerAutopay } from '../autopay';
import { dayIn, owingWords } from '../owing';
import { startPaying } from '../paying';
import { type Answer, type Asking, offers, say, show } from '../speech';
import { leadsTo, type Topic, told } from '../topic';

const { memberServices } = phones;

const STATUS = {
  PAID: words('Paid', 'Pagado'),
  PENDING: words('Your bank is looking at it', 'Su banco lo está revisando'),
  FAILED: words('Not paid', 'No pagado'),
};

/** What is due for the premiums, with a way to pay it. */
function owed(asking: Asking): Answer {
  const { language } = asking;
  const { kind } = whatToPay(plansFor(asking), schedulesFor(asking));
  const pay = offers(language, words('Pay my bill', 'Pagar mi factura'));
  return [say(owingWords(asking)[language], kind === 'due' ? { quickReplies: pay } : undefined)];
}

/** Members don't owe the cost of care to the plan. */
const careBills = leadsTo(
  'claims',
  [
    'Doctors and hospitals send you their own bills. What you may owe them is with each of 001.',
    'your claims',
  ],
  [
    'Los médicos y hospitales le envían sus propias facturas. Lo que podría deberles está en cada una de 001.',
    'sus reclamaciones',
  ],
);

/** People use the word "bill" for many documents. */
const whichBill = leadsTo(
  'claims',
  [
    `Is it a bill from a doctor or a hospital? Compare it with 001 before you pay.\nDoes your premium look wrong? It can go up on January 1, or when somebody joins the plan. Ask us: *${memberServices.number}*, ${memberServices.hours.en}`,
    'your claims',
  ],
  [
    `¿Es la factura de un médico o de un hospital? Compárela con 001 antes de pagar.\n¿Le parece que su prima está mal? Puede subir el 1 de enero, o cuando alguien entra al plan. Pregúntenos: *${memberServices.number}*, ${memberServices.hours.es}`,
    'sus reclamaciones',
  ],
);

const severalBills = leadsTo(
  'claims',
  [
    `One visit can bring several bills: from the doctor, the hospital and the lab. Find each under 001 before you pay it.\nIs one of them there twice, or not at all? Call *${memberServices.number}*, ${memberServices.hours.en}`,
    'your claims',
  ],
  [
    `Por una sola consulta pueden llegar varias facturas: del médico, del hospital y del laboratorio. Antes de pagar, busque cada una en 001.\n¿Alguna se repite o no aparece? Llame al *${memberServices.number}*, ${memberServices.hours.es}`,
    'sus reclamaciones',
  ],
);

/** Premiums: what is due, what was paid, and how to pay. */
export const payments: readonly Topic[] = [
  {
    asked: `
      cant make my payment, forgot to pay, se me olvido pagar, miss my premium, pay late, grace period, will you
      cancel me if i pay late, pagar tarde, me cancelan si pago tarde, no puedo pagar hasta, pay next week, pay
      later, money is tight, collections, pagar despues, pagar la otra semana, corto de dinero, cobranza, cant
      pay, lost my job and cant pay, perdi mi trabajo y no puedo pagar, cannot pay, can not pay, cant afford,
      cannot afford, no money, behind on my bill, late with my premium, pay half, pay part of it, pay in parts,
      payment plan, more time to pay, what happens if i dont pay, missed a payment, behind on payments, fell
      behind, need more time for my bill, atrasado con los pagos, me atrase, no puedo pagar, no puedo pagar la
      factura, no puedo pagar la prima, no puedo pagar la cuenta, no puedo pagar este mes, no me alcanza, no
      tengo dinero, estoy atrasado, pagar en partes, pagar la mitad, pagar a plazos, plan de pagos, mas tiempo
      para pagar, que pasa si no pago
    `,
    answer: asking => {
      const kind = planKind(openPlan(asking)?.flags ?? {});
      return told(
        `${english.accordionContent_4[kind]}\nIs it a bill from a doctor or a hospital? They often let people pay in parts: ask them.`,
        `${spanish.accordionContent_4[kind]}\n¿Es la factura de un médico o de un hospital? Muchos aceptan pagos en partes: pregúnteles.`,
      )(asking);
    },
  },
  {
    asked: `
      payment twice, paid twice, charged twice, double payment, refund, money back, charged too much, pague dos veces, me
      cobraron dos veces, cobro duplicado, devolucion
    `,
    answer: told(english.accordionContent_5, spanish.accordionContent_5),
  },
  {
    isChange: true,
    asked: `
      pay with a new card, pagar con una tarjeta nueva, paid from the wrong card, delete my card number,
      borrar mi tarjeta de credito, turn off autopay, stop autopay, cancel autopay, skip a payment, credit card expired, change my
      credit card, change my bank account, pay with a different card, another card, desactivar el pago
      automatico, cancelar el pago automatico, como quito el pago automatico, pagar con otra tarjeta, omitir
      un pago, cambiar la tarjeta de credito, otra tarjeta, cambiar la cuenta del banco, cambie de banco, i
      changed banks
    `,
    answer: leadsTo(
      'Payments',
      ['Change the card or account, skip a payment or turn autopay off under 001.', 'Payments'],
      ['Cambie la tarjeta o la cuenta, omita un pago o desactive el pago automático en 001.', 'Pagos'],
    ),
  },
  {
    asked: `
      where do i mail my payment, donde mando el pago, other ways to pay, pay by phone, pay by mail, mail my
      payment, send a check, pay cash, otras formas de pagar, pagar por telefono, pagar por correo, enviar un
      cheque, pagar en efectivo
    `,
    answer: told(english.accordionContent_1, spanish.accordionContent_1),
  },
  {
    asked: `
      pay with my debit card, pay some dollars, pagar mi recibo, pagar con tarjeta de debito, pay my bill, pay
      my premium, make a payment, pay now, pay online, where do i pay, pagar mi factura, pagar mi prima, hacer
      un pago, pagar en linea, como pago, como pago en linea, donde pago
    `,
    answer: asking => startPaying(asking),
  },
  {
    asked: `
      last day to pay, next payment, my next payment, cuando es el proximo pago, proximo pago, ultimo dia para
      pagar, cuando me toca pagar, se me paso el pago, se me olvido pagar, when is it due, when is my bill due,
      when is my premium due, due date, my premium, how much is my premium, is my premium paid, esta pagada la prima, cuando vence, cuando tengo que
      pagar, cuando tengo que pagar la prima, cuando vence mi factura, cuando vence mi prima, mi prima
    `,
    answer: owed,
  },
  {
    asked: `
      how much do i owe, how much do i have to pay, two bills, cuanto tengo que pagar, cuanto me toca pagar, dos
      facturas, owe, balance, cuanto debo, debo, saldo
    `,
    answer: asking => [...owed(asking), ...careBills(asking)],
  },
  {
    asked: `
      my bill, me cobraron, por que me cobraron, me cobraron de mas, que es este cobro, why was i charged,
      what is this charge, is this a bill, why did i get a bill, mi factura, dispute a charge, mistake on my
      bill, bill is wrong, overcharged, error en mi factura, error en mi cuenta, bill doubled, owe so much,
      debo tanto, me subieron el seguro, why is my bill so high, bill too high, my premium went up, why did my
      premium go up, me llego una cuenta muy alta, me llego una factura muy cara, por que es tan caro, recibo
      muy caro, por que me cobraron tanto, subio mi prima
    `,
    answer: asking => [...owed(asking), ...whichBill(asking)],
  },
  {
    asked: `
      two bills for one visit, two bills for the same visit, two bills for the same day, more than one bill, several
      bills for one visit, billed twice for one visit, dos facturas por una consulta, dos facturas por la misma
      consulta, dos facturas del mismo dia, varias facturas por una consulta, dos cobros por una consulta
    `,
    answer: severalBills,
  },
  {
    asked: `
      got a bill do i have to pay it, do i have to pay this bill, me llego una
      factura tengo que pagarla, tengo que pagar esta factura
    `,
    answer: whichBill,
  },
  {
    asked: `
      took money out of my account, already paid this bill, ya pague esa factura, quitaron dinero de mi cuenta,
      sacaron dinero de mi cuenta, have i paid, ya pague, ya pague mi seguro, payment history, past payments, my
      payments, did you get my payment, payment went through, receipt for what i paid, recibo de lo que pague,
      no paso mi pago, historial de pagos, pagos anteriores, mis pagos, recibieron mi pago
    `,
    answer: asking => {
      const paid = booksFor(asking)
        .flatMap(book => book.payments)
        .sort((one, other) => (other.paymentDate ?? '').localeCompare(one.paymentDate ?? ''));
      const { language } = asking;
      if (!paid.length)
        return [say(words('You have made no payments yet.', 'Todavía no ha hecho pagos.')[language])];
      return [
        show('paymentHistory', {
          data: paid.map(({ paymentDate = '', confirmationNumber, amountPaid, status }) => ({
            pymtReceivedDt: dayIn(paymentDate, language),
            confirmationNumber: confirmationNumber ?? '',
            paymentAmount: dollars(amountPaid),
            paymentStatus: STATUS[status][language],
          })),
        }),
      ];
    },
  },
  {
    isChange: true,
    asked: 'autopay, automatic payment, set up autopay, pago automatico, domiciliar',
    answer: offerAutopay,
  },
  {
    asked: `
      pay for somebody else, pay for my wife, pay for my husband, pay for my mother, pay for a friend, pay
      the bill of my son, pay my moms premium, pay my dads bill, pagar por otra persona, pagar por mi esposa,
      pagar por mi esposo, pagar por mi madre, pagar por un amigo, pagar la prima de mi mama, pagar la prima de
      mi papa, pagar la factura de mi hijo, pagar el seguro de mi mama, pagarle el seguro a
      mi mama, pagarle el seguro a mi papa
    `,
    answer: ({ language }) => [
      show('guestPay', undefined, {
        text: words('Whose premium would you like to pay?', '¿La prima de quién quiere pagar?')[language],
      }),
    ],
  },
];
