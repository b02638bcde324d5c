import { words } from '../../care/table';
import { booksFor, mustMayPay, owedIn, slashed } from '../../payments/books';
import { dollars } from '../../payments/capture';
import { autopayIn, collectorOf, turnOnAutopay } from '../../payments/schedules';
import { firstBill, startPaying } from '../paying';
import { type Asking, offers, say, show } from '../speech';
import type { Topic } from '../topic';

const STATUS = {
  PAID: words('Paid', 'Pagado'),
  PENDING: words('Your bank is looking at it', 'Su banco lo está revisando'),
  FAILED: words('Not paid', 'No pagado'),
};

/** Premiums: what is open, what was paid, and paying. */
export const payments: readonly Topic[] = [
  {
    about: 'pay my bill premium make a payment pagar mi factura prima hacer un pago',
    answer: asking => startPaying(asking),
  },
  {
    about: 'how much do i owe due balance bill premium cuanto debo saldo factura vence',
    answer: asking => {
      const { language } = asking;
      const book = firstBill(asking);
      const owed = book ? owedIn(book) : 0;
      if (!book || !owed)
        return [say(words('There is nothing to pay today.', 'Hoy no hay nada que pagar.')[language])];
      const due = slashed(book.invoices[0]?.due ?? '');
      return [
        say(
          collectorOf(book)
            ? words(
                `*${dollars(owed)}* is due on ${due}. We collect it by autopay: you don’t have to do anything.`,
                `*${dollars(owed)}* vence el ${due}. Lo cobramos con el pago automático: no tiene que hacer nada.`,
              )[language]
            : words(`*${dollars(owed)}* is due on ${due}.`, `*${dollars(owed)}* vence el ${due}.`)[language],
          { quickReplies: offers(language, words('Pay my bill', 'Pagar mi factura')) },
        ),
      ];
    },
  },
  {
    about: 'payment history past payments paid historial pagos anteriores pague',
    answer: asking => {
      const paid = booksFor(asking).flatMap(book => book.payments);
      const { language } = asking;
      if (!paid.length)
        return [say(words('You have made no payments yet.', 'Todavía no ha hecho pagos.')[language])];
      return [
        show('paymentHistory', {
          data: paid.map(({ paymentDate = '', confirmationNumber, amountPaid, status }) => ({
            pymtReceivedDt: slashed(paymentDate),
            confirmationNumber: confirmationNumber ?? '',
            paymentAmount: dollars(amountPaid),
            paymentStatus: STATUS[status][language],
          })),
        }),
      ];
    },
  },
  {
    about: 'autopay automatic payments set up turn on pago automatico activar domiciliar',
    answer: asking => {
      const { language } = asking;
      mustMayPay(asking);
      if (booksFor(asking).some(autopayIn))
        return [
          say(
            words(
              'Autopay is on. We collect each premium on its due day.',
              'El pago automático está activo. Cobramos cada prima el día en que vence.',
            )[language],
          ),
        ];
      return [
        show('termsAndConditions', undefined, {
          text: words(
            'Before we collect by ourselves, please read this.',
            'Antes de cobrar por nuestra cuenta, lea esto.',
          )[language],
        }),
      ];
    },
  },
  {
    about:
      'pay for somebody else spouse wife husband friend guest pagar por otra persona esposo esposa amigo invitado',
    answer: ({ language }) => [
      show('guestPay', undefined, {
        text: words('Whose premium would you like to pay?', '¿La prima de quién quiere pagar?')[language],
      }),
    ],
  },
];

/** The member has accepted the terms of automatic payments. */
export function startAutopay(asking: Asking) {
  mustMayPay(asking);
  const { language } = asking;
  const book = firstBill(asking);
  const [method] = book?.methods ?? [];
  if (!book || !method)
    return [
      say(
        words(
          'Please add a card or an account under Payments first, then ask me again.',
          'Agregue primero una tarjeta o cuenta en Pagos, y pregúnteme otra vez.',
        )[language],
      ),
    ];
  if (!autopayIn(book)) turnOnAutopay(book, method);
  return [
    say(
      words(
        `Autopay is on. We collect your premium from ${method.paymentMethodDisplayName}.`,
        `El pago automático está activo. Cobramos su prima de ${method.paymentMethodDisplayName}.`,
      )[language],
    ),
  ];
}
