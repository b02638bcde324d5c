import {
  isCollected,
  isOwed,
  leftToPay,
  payerOf,
  totalOf,
  whatToPay,
} from '../../src/member/payments/whatToPay';
import type { PlanDetail } from '../../src/services/member/payments';
import type { Asking as Payer } from '../answering';
import { day } from '../members/days';
import { openDelegation } from '../members/openPlan';
import { mostFrom } from '../payments/ahead';
import { bookFor, mustMayPay } from '../payments/books';
import { newKey } from '../payments/capture';
import { plansFor, schedulesFor, stopFor } from '../payments/plans';
import { methodBehind } from '../payments/processor';
import { words } from '../words';
import { dollars } from '../writing';
import { finishPayment } from './finishPayment';
import { countGuess, type GuestPayData, guestNamed } from './guests';
import { dayIn, methodWords, nameOf, owingWords, paymentTexts, plannedWords } from './owing';
import { type Draft, draftIn, isGuest } from './paymentDraft';
import { type Answer, type Asking, offers, say, show } from './speech';

const PAY = '/pay';
/** Followed by a contract: the bill that the member has chosen. */
const PAY_BILL = /^\/pay (\w+)$/;

/** As printed on the bill: "I-1001-2701". */
const BILL_NUMBER = /^i-\d+-\d+$/i;

/** A card or bank account, as the form sends it. */
interface Tokenised {
  stripeToken: string;
  savePayment?: boolean;
  defaultPayment?: boolean;
}

/** Otherwise, an amount could go to somebody for whom the member wanted to pay before. */
function forgetDraft(asking: Asking) {
  delete draftIn(asking).draft;
  delete draftIn(asking).payee;
}

const stop = (asking: Asking): Answer => {
  forgetDraft(asking);
  return [say(words('All right, nothing was paid.', 'De acuerdo, no se pagó nada.')[asking.language])];
};

const alreadyOver = ({ language }: Asking): Answer => [
  say(
    words(
      'That payment is over already. Your past payments tell how it ended.',
      'Ese pago ya terminó. Sus pagos anteriores dicen cómo.',
    )[language],
    { quickReplies: offers(language, words('My past payments', 'Mis pagos anteriores')) },
  ),
];

/** Guests have the bill at hand. A list would tell them which plans the other person has. */
const askBillNumber = words(
  'Which bill would you like to pay? Please write its number, such as I-1001-2701. It stands on the bill.',
  '¿Qué factura quiere pagar? Escriba su número, como I-1001-2701. Está en la factura.',
);

/** Asks which of several bills to pay. */
function askBill(asking: Asking, payee: Payer, bills: readonly PlanDetail[]): Answer {
  draftIn(asking).payee = payee;
  if (isGuest(asking, payee)) return [say(askBillNumber[asking.language])];
  const schedules = schedulesFor(payee);
  const sums = bills.map(plan => ({ amount: leftToPay(plan, schedules), name: nameOf(plan) }));
  const total = `*${dollars(totalOf(sums))}*`;
  const each = (of: string) => sums.map(({ amount, name }) => `${dollars(amount)} ${of} ${name}`).join(', ');
  const question = words(
    `There is ${total} to pay: ${each('for')}. Which bill would you like to pay?`,
    `Hay ${total} pendientes: ${each('de')}. ¿Qué factura quiere pagar?`,
  );
  return [
    say(question[asking.language], {
      quickReplies: bills.map((plan, place) => ({
        title: `${dollars(sums[place]?.amount ?? 0)}, ${nameOf(plan)}`,
        value: `${PAY} ${plan.contractId}`,
      })),
    }),
  ];
}

const askGuest = ({ member: { firstName } }: Payer) =>
  words(
    `How much would you like to pay for ${firstName}? The amount is on the bill. Ask ${firstName} first whether it is paid already: we can’t tell you.`,
    `¿Cuánto quiere pagar por ${firstName}? El monto está en la factura. Pregúntele antes a ${firstName} si ya está pagada: nosotros no podemos decírselo.`,
  );

/** Guests aren't told whether this is a wrong bill, or somebody else pays. */
const takesNone = ({ member: { firstName } }: Payer) =>
  words(
    `I can’t take a payment for ${firstName} now. Please ask ${firstName} about the bill: we can’t tell you more.`,
    `Ahora no puedo recibir un pago por ${firstName}. Pregúntele a ${firstName} por la factura: nosotros no podemos decirle más.`,
  );

/** Asks how much. It first mentions payments that are already planned, so that nobody pays twice by mistake. */
function askAmount(asking: Asking, payee: Payer, plan: PlanDetail): Answer {
  const { language } = asking;
  const toPay = leftToPay(plan, schedulesFor(payee));
  draftIn(asking).draft = { payee, contractId: plan.contractId, owed: plan.planAmountDue ?? 0, toPay };
  if (isGuest(asking, payee)) return [show('amount', undefined, { text: askGuest(payee)[language] })];
  const planned = plannedWords(payee, plan);
  // Two people may have plans with the same name.
  const helped = openDelegation(payee)?.person.firstName;
  const open = helped
    ? words(
        `There is *${dollars(toPay)}* to pay for ${helped}’s plan ${nameOf(plan)}.`,
        `Hay *${dollars(toPay)}* pendientes del plan ${nameOf(plan)} de ${helped}.`,
      )
    : words(
        `You owe *${dollars(toPay)}* for ${nameOf(plan)}.`,
        `Debe *${dollars(toPay)}* de su plan ${nameOf(plan)}.`,
      );
  const run = isCollected(plan) ? dayIn(plan.scheduledAPO?.nextScheduledDate, language) : undefined;
  const question = planned
    ? words(
        'What you pay now comes on top of that. How much would you like to pay now?',
        'Lo que pague ahora se suma a eso. ¿Cuánto quiere pagar ahora?',
      )
    : run
      ? words(
          `Autopay collects it on ${run}, so you can also wait. How much would you like to pay now?`,
          `El pago automático lo cobra el ${run}, así que también puede esperar. ¿Cuánto quiere pagar ahora?`,
        )
      : words('How much would you like to pay?', '¿Cuánto quiere pagar?');
  const text = [planned, open, question].flatMap(part => part?.[language] ?? []).join(' ');
  return [show('amount', undefined, { amount: toPay, text })];
}

/** Depends on nothing that the member can change. Guests could otherwise find out whether autopay is on. */
const takesGuests = (payee: Payer) => (plan: PlanDetail) =>
  payerOf(plan) === 'member' && !bookFor(payee, plan.contractId).premium.paysByAutopayOnly;

/** Asks how much and for which bill, or says why nothing can be paid. */
export function startPaying(asking: Asking, payee: Payer = asking, contractId?: string): Answer {
  forgetDraft(asking);
  const { language } = asking;
  // What is already paid must look the same to guests, who could otherwise watch when somebody pays.
  const isForOther = isGuest(asking, payee);
  if (!isForOther) mustMayPay(asking);
  const plans = plansFor(payee).filter(isForOther ? takesGuests(payee) : isOwed);
  const { plans: due } = whatToPay(plans, schedulesFor(payee));
  const bills = due.length && !isForOther ? due : plans;
  const [first, second] = contractId ? plans.filter(plan => plan.contractId === contractId) : bills;
  if (first && second) return askBill(asking, payee, bills);
  const why = first && stopFor(bookFor(payee, first.contractId), payee);
  if (first && !why) return askAmount(asking, payee, first);
  if (isForOther) return [say(takesNone(payee)[language])];
  return [say(why ? paymentTexts[language][why] : owingWords(payee)[language])];
}

function askMethod(asking: Asking, draft: Draft, amount: number): Answer {
  const isForOther = isGuest(asking, draft.payee);
  const most = mostFrom(asking.member, draft.payee, bookFor(draft.payee, draft.contractId));
  if (amount > most) {
    const text = words(
      `I can take up to *${dollars(most)}* at once. How much would you like to pay?`,
      `Puedo recibir hasta *${dollars(most)}* de una vez. ¿Cuánto quiere pagar?`,
    )[asking.language];
    return [show('amount', undefined, isForOther ? { text } : { amount: draft.toPay, text })];
  }
  draft.amount = amount;
  const [sum, toPay] = [dollars(amount), dollars(draft.toPay)];
  const question =
    amount > draft.toPay && !isForOther
      ? words(
          `You owe ${toPay}. If you want to pay ${sum} all the same: how would you like to pay?`,
          `Usted debe ${toPay}. Si quiere pagar ${sum} de todos modos, ¿cómo quiere pagar?`,
        )
      : words(`How would you like to pay ${sum}?`, `¿Cómo quiere pagar ${sum}?`);
  return [
    show('paymentMethod', undefined, {
      paymentElements: {
        stripeKey: isForOther ? 'pk_guest' : `pk_${draft.contractId}`,
        isGuestPay: isForOther,
      },
      text: question[asking.language],
    }),
  ];
}

function askConfirmation(asking: Asking, draft: Draft, { stripeToken: token, ...keeps }: Tokenised): Answer {
  const { language, member } = asking;
  const { payee, contractId } = draft;
  const method = methodBehind(token, member);
  if (!method)
    return [
      say(
        words('I can’t use this card. Please try another one.', 'No puedo usar esta tarjeta. Pruebe otra.')[
          language
        ],
      ),
    ];
  Object.assign(draft, { token, key: newKey(payee), keeps });
  const { planName = '' } = bookFor(payee, contractId).contract;
  const amount = dollars(draft.amount ?? 0);
  const rows = [
    [words('Amount', 'Monto'), amount],
    [words('For', 'Por'), isGuest(asking, payee) ? payee.member.firstName : planName],
    [words('From', 'Con'), methodWords(method)[language]],
    [words('On', 'Fecha'), dayIn(day(), language)],
  ] as const;
  return [
    show('buttonTable', Object.fromEntries(rows.map(([name, value]) => [name[language], value])), {
      title: words('Your payment', 'Su pago')[language],
      quickReplies: [
        { title: words(`Pay ${amount}`, `Pagar ${amount}`)[language], value: PAY },
        ...offers(language, words('Cancel', 'Cancelar')),
      ],
    }),
  ];
}

const STOP = /^(cancel(ar)?|no|stop|never mind|olv[ií]delo)[.!]?$/i;
/** Without thousands separators, because "1.500" may mean more than a thousand. */
const AMOUNT = /^\$?(\d*(?:[.,]\d{1,2})?)$/;

/** Answers messages that belong to a payment that has begun. */
export function goOnPaying(asking: Asking): Answer | undefined {
  const { text, custom } = asking;
  const guest = custom as GuestPayData | undefined;
  if (guest?.contractId && guest.dateOfBirth) {
    const payee = guestNamed(asking, guest);
    return payee && startPaying(asking, payee);
  }
  const { draft, payee } = draftIn(asking);
  const other = payee && isGuest(asking, payee) ? payee : undefined;
  if (other && BILL_NUMBER.test(text)) {
    const bill = plansFor(other).find(({ invoiceId }) => invoiceId === text.toUpperCase());
    if (bill) return startPaying(asking, other, bill.contractId);
    // Guests must enter number and birthday again. Otherwise they could find out which plans there are by trying.
    countGuess(asking);
    delete draftIn(asking).payee;
    return [say(takesNone(other)[asking.language])];
  }
  const [, contractId] = PAY_BILL.exec(text) ?? [];
  if (contractId) return startPaying(asking, asking, contractId);
  if (!draft && !payee) return text === PAY ? alreadyOver(asking) : undefined;
  if (STOP.test(text)) return stop(asking);
  if (!draft) return undefined;
  const tokenised = custom as Partial<Tokenised> | undefined;
  if (tokenised?.stripeToken && draft.amount)
    return askConfirmation(asking, draft, { ...tokenised, stripeToken: tokenised.stripeToken });
  if (text === PAY && draft.key) return finishPayment(asking, draft);
  const amount = Number(AMOUNT.exec(text)?.[1]?.replace(',', '.'));
  return amount ? askMethod(asking, draft, amount) : undefined;
}
