import { overplanned, payerOf, whatToPay } from '../../src/member/payments/whatToPay';
import type { Asking as Payer } from '../answering';
import { day, writtenDay } from '../members/days';
import { openDelegation } from '../members/openPlan';
import { bookFor, bookToChange, owedIn } from '../payments/books';
import { capture } from '../payments/capture';
import { keepMethod } from '../payments/methods';
import { plansFor, schedulesFor } from '../payments/plans';
import { methodBehind } from '../payments/processor';
import { type Words, words } from '../words';
import { dollars } from '../writing';
import { paymentTexts } from './owing';
import { type Draft, draftIn, isGuest } from './paymentDraft';
import { type Answer, type Asking, link, offers, say } from './speech';

/** Says that somebody has paid elsewhere since the member was asked. */
function hasMoved(asking: Asking, owed: number): Answer {
  const text = words(
    `This bill has changed since I asked you: there is now ${dollars(owed)} to pay. I haven’t charged anything.`,
    `Esta factura cambió desde que le pregunté: ahora hay ${dollars(owed)} pendientes. No cobré nada.`,
  );
  return [say(text[asking.language])];
}

/** Saves the card if the member ticked the box for it, unless they pay none of their own premiums with a card. */
function keepCard(asking: Asking, { payee, contractId, token = '', keeps }: Draft): Words | undefined {
  const method = methodBehind(token, asking.member);
  if (!keeps?.savePayment || !method) return undefined;
  const helped = isGuest(asking, payee) && openDelegation(asking)?.person.firstName;
  if (helped)
    return words(
      `I didn’t save your card: it is ${helped}’s plan that is open.`,
      `No guardé su tarjeta: el plan que está abierto es de ${helped}.`,
    );
  const own = isGuest(asking, payee)
    ? plansFor(asking).find(plan => payerOf(plan) === 'member')
    : { contractId };
  if (!own)
    return words(
      'I didn’t save your card: your own premiums aren’t paid with one.',
      'No guardé su tarjeta: sus propias primas no se pagan con tarjeta.',
    );
  // Members may pay their own premium while another plan is open.
  const owner = isGuest(asking, payee) ? asking : payee;
  keepMethod(owner, bookToChange(owner, own.contractId), method, keeps.defaultPayment);
  return words('I’ve saved your card for later payments.', 'Guardé su tarjeta para otros pagos.');
}

const TOO_MUCH_PLANNED = words(
  'More is scheduled now than you owe. Cancel what you don’t need under 001.',
  'Ahora hay más pagos programados de lo que debe. Cancele en 001 los que no necesite.',
);

/** What the member should do next: cancel scheduled payments that aren't needed any more, or pay another bill. */
function leftToDo(payee: Payer): Words | undefined {
  const [plans, schedules] = [plansFor(payee), schedulesFor(payee)];
  if (overplanned(plans, schedules).length) return TOO_MUCH_PLANNED;
  const { kind, amount } = whatToPay(plans, schedules);
  if (kind !== 'due') return undefined;
  return words(`There is still *${dollars(amount)}* to pay.`, `Quedan *${dollars(amount)}* pendientes.`);
}

/** Makes the payment that the member has confirmed, only once, and says what is left to do. */
export function finishPayment(asking: Asking, draft: Draft): Answer {
  const { payee, contractId, owed, amount = 0, token, key } = draft;
  const { language } = asking;
  const book = bookFor(payee, contractId);
  delete draftIn(asking).draft;
  // Guests aren't told, because they could watch when somebody pays.
  if (!isGuest(asking, payee) && owedIn(book) !== owed) return hasMoved(asking, owedIn(book));
  const order = {
    amountToPay: amount,
    contractId,
    invoiceId: book.invoices[0]?.id,
    nextScheduledDate: writtenDay(day()),
    frequency: 'ONCE' as const,
    paymentToken: token,
    idempotencyKey: key,
  };
  const { data } = capture(payee, [order], { payer: asking.member, language });
  const [payment] = data?.capturePaymentResponseList ?? [];
  if (!payment?.confirmationNumber) return [say(payment?.message ?? '')];
  const thanks = words(
    `Thank you. We have your *${dollars(amount)}*. Your confirmation number is ${payment.confirmationNumber}.`,
    `Gracias. Recibimos sus *${dollars(amount)}*. Su número de confirmación es ${payment.confirmationNumber}.`,
  );
  const left = isGuest(asking, payee) ? undefined : leftToDo(payee);
  const isOpen = left && whatToPay(plansFor(payee), schedulesFor(payee)).kind === 'due';
  const text = [thanks, keepCard(asking, draft), left].flatMap(part => part?.[language] ?? []).join(' ');
  return [
    say(text, {
      quickReplies: offers(
        language,
        ...(isOpen ? [words('Pay my bill', 'Pagar mi factura')] : []),
        words('My past payments', 'Mis pagos anteriores'),
      ),
      ...(left === TOO_MUCH_PLANNED && {
        links: [link(1, paymentTexts[language].schedulePaymentTab, 'Payments')],
      }),
    }),
  ];
}
