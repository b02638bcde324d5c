import type { Asking as Payer } from '../answering';
import { words } from '../care/table';
import { day } from '../members/days';
import { type Book, bookFor, booksFor, mustMayPay, owedIn, slashed } from '../payments/books';
import { capture, dollars, newKey } from '../payments/capture';
import { methodBehind } from '../payments/processor';
import { collectorOf } from '../payments/schedules';
import { payments as english } from '../texts/en/payments';
import { payments as spanish } from '../texts/es/payments';
import type { GuestPayData } from './guests';
import { guestNamed } from './guests';
import { type Answer, type Asking, offers, say, show } from './speech';

const PAY = '/pay';

/** How far a payment in the conversation has come. */
interface Draft {
  /** Whose bill it is. */
  payee: Payer;
  contractId: string;
  /** What was open when the member was asked. */
  owed: number;
  amount?: number;
  token?: string;
  key?: string;
}

const draftIn = ({ memory }: Asking) => memory.get('chat payment', () => ({}) as { draft?: Draft });

export const firstBill = (payee: Payer): Book | undefined =>
  booksFor(payee).find(book => owedIn(book) > 0) ?? booksFor(payee)[0];

/** Says who pays a premium in the member's place, or that nothing is open. */
export function nothingToPay({ language }: Asking, book?: Book): Answer {
  const { paidByEmployer, paidByPension } = { en: english, es: spanish }[language];
  if (book?.premium.billAssocCode) return [say(paidByEmployer)];
  if (book?.premium.paymentType === 'ssa') return [say(paidByPension)];
  return [say(words('There is nothing to pay today.', 'Hoy no hay nada que pagar.')[language])];
}

const stop = (asking: Asking): Answer => {
  delete draftIn(asking).draft;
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

/** Asks how much, or says why nothing can be paid. */
export function startPaying(asking: Asking, payee: Payer = asking): Answer {
  const { language } = asking;
  mustMayPay(asking);
  const book = firstBill(payee);
  const owed = book ? owedIn(book) : 0;
  if (book?.premium.paysByAutopayOnly)
    return [
      say(
        words(
          'We collect your premium by autopay. You don’t have to do anything.',
          'Cobramos su prima con el pago automático. No tiene que hacer nada.',
        )[language],
      ),
    ];
  if (!book || !owed) return nothingToPay(asking, book);
  draftIn(asking).draft = { payee, contractId: book.contractId, owed };
  const run = collectorOf(book)?.nextScheduledDate;
  const open = words(
    `*${dollars(owed)}* is open for ${book.contract.planName}.`,
    `Debe *${dollars(owed)}* de su plan ${book.contract.planName}.`,
  );
  const question = run
    ? words(
        `Autopay collects it on ${run}, so you can also wait. How much would you like to pay now?`,
        `El pago automático lo cobra el ${run}, así que también puede esperar. ¿Cuánto quiere pagar ahora?`,
      )
    : words('How much would you like to pay?', '¿Cuánto quiere pagar?');
  return [show('amount', undefined, { amount: owed, text: `${open[language]} ${question[language]}` })];
}

function askMethod(asking: Asking, draft: Draft, amount: number): Answer {
  draft.amount = amount;
  const [sum, owed] = [dollars(amount), dollars(draft.owed)];
  const question =
    amount > draft.owed
      ? words(
          `You owe ${owed}. If you want to pay ${sum} all the same: how would you like to pay?`,
          `Usted debe ${owed}. Si quiere pagar ${sum} de todos modos, ¿cómo quiere pagar?`,
        )
      : words(`How would you like to pay ${sum}?`, `¿Cómo quiere pagar ${sum}?`);
  return [
    show('paymentMethod', undefined, {
      paymentElements: {
        stripeKey: `pk_${draft.contractId}`,
        isGuestPay: draft.payee.member !== asking.member,
      },
      text: question[asking.language],
    }),
  ];
}

function askConfirmation({ language }: Asking, draft: Draft, token: string): Answer {
  const method = methodBehind(token);
  if (!method)
    return [
      say(
        words('I can’t use this card. Please try another one.', 'No puedo usar esta tarjeta. Pruebe otra.')[
          language
        ],
      ),
    ];
  draft.token = token;
  draft.key = newKey();
  const amount = dollars(draft.amount ?? 0);
  const rows = [
    [words('Amount', 'Importe'), amount],
    [words('From', 'De'), `${method.brand ?? method.bankName} ${method.lastFour}`],
    [words('On', 'El'), slashed(day())],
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

/** Somebody has paid elsewhere since the member was asked. */
const hasMoved = ({ language }: Asking, owed: number): Answer => [
  say(
    words(
      `This bill has changed since I asked you: ${dollars(owed)} is open now. I haven’t charged anything.`,
      `Esta factura cambió desde que le pregunté: ahora hay ${dollars(owed)} pendientes. No cobré nada.`,
    )[language],
  ),
];

function finish(asking: Asking, { payee, contractId, owed, amount = 0, token, key }: Draft): Answer {
  const { language } = asking;
  const book = bookFor(payee, contractId);
  delete draftIn(asking).draft;
  if (owedIn(book) !== owed) return hasMoved(asking, owedIn(book));
  const { data } = capture(payee, [
    {
      amountToPay: amount,
      contractId,
      invoiceId: book.invoices[0]?.id,
      nextScheduledDate: slashed(day()),
      frequency: 'ONCE',
      paymentToken: token,
      idempotencyKey: key,
    },
  ]);
  const [payment] = data?.capturePaymentResponseList ?? [];
  if (!payment?.confirmationNumber) return [say(payment?.message ?? '')];
  return [
    say(
      words(
        `Thank you. We have your *${dollars(amount)}*. Your confirmation number is ${payment.confirmationNumber}.`,
        `Gracias. Recibimos sus *${dollars(amount)}*. Su número de confirmación es ${payment.confirmationNumber}.`,
      )[language],
      { quickReplies: offers(language, words('My past payments', 'Mis pagos anteriores')) },
    ),
  ];
}

const STOP = /^(cancel(ar)?|no|stop|never mind|olv[ií]delo)[.!]?$/i;
const AMOUNT = /^\$?\d*\.?\d+$/;

/** What belongs to a payment that has begun. */
export function goOnPaying(asking: Asking): Answer | undefined {
  const { text, custom } = asking;
  const guest = custom as GuestPayData | undefined;
  if (guest?.contractId && guest.dateOfBirth) {
    const payee = guestNamed(guest.contractId);
    return payee && startPaying(asking, payee);
  }
  const { draft } = draftIn(asking);
  if (!draft) return text === PAY ? alreadyOver(asking) : undefined;
  if (STOP.test(text)) return stop(asking);
  const token = (custom as { stripeToken?: string } | undefined)?.stripeToken;
  if (token && draft.amount) return askConfirmation(asking, draft, token);
  if (text === PAY && draft.key) return finish(asking, draft);
  if (AMOUNT.test(text) && Number(text.replace('$', '')) > 0)
    return askMethod(asking, draft, Number(text.replace('$', '')));
  return undefined;
}
