import { isAutomatic, payerOf } from '../../src/member/payments/whatToPay';
import type { PlanDetail } from '../../src/services/member/payments';
import { bookFor, bookToChange, mustMayPay, owedIn } from '../payments/books';
import { methodsFor } from '../payments/helpers';
import { preferredIn } from '../payments/methods';
import { plansFor } from '../payments/plans';
import { collectorOf, turnOnAutopay } from '../payments/schedules';
import { words } from '../words';
import { dollars } from '../writing';
import { methodWords, nameOf, owingWords } from './owing';
import { type Answer, type Asking, offers, say, show } from './speech';

/** What the member has been asked to accept: for which premium, and with which card. */
const offerIn = ({ memory }: Asking) =>
  memory.get('chat autopay', (): { contractId?: string; methodId?: string } => ({}));

/** The plans that the member pays for, with and without autopay. */
function plansOf(asking: Asking) {
  const own = plansFor(asking).filter(plan => payerOf(plan) === 'member');
  return { on: own.filter(isAutomatic), off: own.filter(plan => !isAutomatic(plan)) };
}

const namesOf = (plans: readonly PlanDetail[]) => plans.map(nameOf).join(', ');

/** Lists the premiums with autopay, and offers it for the next one, with the card that would pay it. */
export function offerAutopay(asking: Asking): Answer {
  mustMayPay(asking);
  const { language } = asking;
  const { on, off } = plansOf(asking);
  const [next] = off;
  const isOn = words(
    `Autopay is on for ${namesOf(on)}. We collect the premium on its due date.`,
    `El pago automático está activo para ${namesOf(on)}. Cobramos la prima el día en que vence.`,
  )[language];
  if (!next) return [say(on.length ? isOn : owingWords(asking)[language])];
  const method = preferredIn(methodsFor(asking, bookFor(asking, next.contractId)));
  if (!method)
    return [
      say(
        words(
          `To turn on autopay for ${nameOf(next)}, please add a card or an account under Payments first. Then ask me again.`,
          `Para activar el pago automático de ${nameOf(next)}, agregue primero una tarjeta o cuenta en Pagos. Después pregúnteme otra vez.`,
        )[language],
      ),
    ];
  Object.assign(offerIn(asking), { contractId: next.contractId, methodId: method.paymentMethodId });
  const from = methodWords(method);
  const offer = words(
    `I can turn on autopay for *${nameOf(next)}*, from *${from.en}*.`,
    `Puedo activar el pago automático de *${nameOf(next)}*, con *${from.es}*.`,
  )[language];
  return [show('termsAndConditions', undefined, { text: on.length ? `${isOn} ${offer}` : offer })];
}

/** Turns on autopay after the member has accepted the terms, but only for the plan and card that they were shown. */
export function startAutopay(asking: Asking): Answer {
  const { language } = asking;
  const { contractId, methodId } = offerIn(asking);
  const plan = plansOf(asking).off.find(one => one.contractId === contractId);
  const book = plan && bookToChange(asking, contractId);
  const method = book && methodsFor(asking, book).find(({ paymentMethodId }) => paymentMethodId === methodId);
  // Nothing was offered, or it has changed since.
  if (!plan || !book || !method) return offerAutopay(asking);
  turnOnAutopay(asking, book, method);
  const { off } = plansOf(asking);
  // Autopay doesn't pay what is already overdue.
  const left = collectorOf(book) ? 0 : owedIn(book);
  const parts = [
    words(
      `Autopay is on for ${nameOf(plan)}. We collect the premium from ${methodWords(method).en}.`,
      `El pago automático está activo para ${nameOf(plan)}. Cobramos la prima con ${methodWords(method).es}.`,
    ),
    ...(left
      ? [
          words(
            `It begins with your next bill. Please pay the *${dollars(left)}* you owe now yourself.`,
            `Empieza con su próxima factura. Los *${dollars(left)}* que debe ahora los paga usted.`,
          ),
        ]
      : []),
    ...(off.length
      ? [
          words(
            `You still pay ${namesOf(off)} yourself. Ask me for autopay again to change that.`,
            `Usted sigue pagando ${namesOf(off)}. Para cambiarlo, pídame otra vez el pago automático.`,
          ),
        ]
      : []),
  ];
  return [
    say(parts.map(part => part[language]).join(' '), {
      quickReplies: offers(
        language,
        ...(off.length ? [words('Set up autopay', 'Pago automático')] : []),
        ...(left ? [words('Pay my bill', 'Pagar mi factura')] : []),
      ),
    }),
  ];
}
