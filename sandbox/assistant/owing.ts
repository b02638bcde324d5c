import {
  isOwed,
  isPastDue,
  leftToPay,
  paidBy,
  plannedFor,
  totalPlanned,
  whatToPay,
} from '../../src/member/payments/whatToPay';
import type { PaymentMethodRecord, PlanDetail } from '../../src/services/member/payments';
import type { Language } from '../../src/services/member/session';
import type { Asking as Payee } from '../answering';
import { isoDay } from '../members/days';
import { plansFor, schedulesFor } from '../payments/plans';
import { payments as english } from '../texts/en/payments';
import { payments as spanish } from '../texts/es/payments';
import { type Words, words } from '../words';
import { dollars } from '../writing';

export const paymentTexts = { en: english, es: spanish };

/** "January 1, 2027", from any of the date formats that payments use. */
export const dayIn = (date = '', language: Language) =>
  new Date(`${isoDay(date)}T12:00:00`).toLocaleDateString(`${language}-US`, { dateStyle: 'long' });

const inWords = (write: (language: Language) => string): Words => words(write('en'), write('es'));

/** "Visa ending in 1111", as on the pages. */
export const methodWords = ({ brand, bankName, lastFour = '' }: Partial<PaymentMethodRecord>): Words =>
  inWords(language => {
    const { bankAccount, schedulePaymentEndingIn } = paymentTexts[language];
    return `${brand ?? `${bankAccount} (${bankName})`} ${schedulePaymentEndingIn} ${lastFour}`;
  });

export const nameOf = ({ products }: PlanDetail) => products?.[0]?.displayPlanName ?? '';

/** The payments that are scheduled for one plan, if any. */
export function plannedWords(payee: Payee, plan: PlanDetail): Words | undefined {
  const planned = plannedFor(schedulesFor(payee), [plan]);
  const [first, second] = planned;
  if (!first) return undefined;
  const sum = `*${dollars(totalPlanned(planned))}*`;
  const on = inWords(language => dayIn(first.nextScheduledDate, language));
  return second
    ? words(
        `${sum} is already scheduled, the first payment for ${on.en}.`,
        `Ya hay ${sum} en pagos programados, el primero para el ${on.es}.`,
      )
    : words(`${sum} is already scheduled for ${on.en}.`, `Ya hay ${sum} programados para el ${on.es}.`);
}

const NOTHING_TO_DO = words('You don’t have to do anything.', 'No tiene que hacer nada.');

/** One plan's premium: what is due, or who takes care of it. */
function premiumWords(payee: Payee, plan: PlanDetail, isDue: boolean): Words {
  const name = nameOf(plan);
  const payer = paidBy(plan);
  if (payer) return words(`${name}: ${english[payer]}`, `${name}: ${spanish[payer]}`);
  const sum = `*${dollars(leftToPay(plan, schedulesFor(payee)))}*`;
  const monthly = dollars(plan.invoiceAmtDue ?? 0);
  if (!isOwed(plan)) {
    const [next] = plannedFor(schedulesFor(payee), [plan], 'Y');
    const told = words(
      `Your premium for ${name} is ${monthly} a month, and it is paid.`,
      `Su prima de ${name} es de ${monthly} al mes, y está pagada.`,
    );
    if (!next) return told;
    const amount = `*${dollars(next.amountToPay ?? 0)}*`;
    return words(
      `${told.en} We collect the next one by autopay: ${amount} on ${dayIn(next.nextScheduledDate, 'en')}.`,
      `${told.es} Cobraremos la próxima con el pago automático: ${amount} el ${dayIn(next.nextScheduledDate, 'es')}.`,
    );
  }
  const due = inWords(language => dayIn(plan.invoiceDueDt, language));
  const planned = plannedWords(payee, plan);
  // Of a bill that is scheduled in full, autopay takes nothing.
  if (whatToPay([plan], schedulesFor(payee)).kind === 'collected')
    return words(
      `We collect ${sum} for ${name} by autopay on ${due.en}. ${NOTHING_TO_DO.en}`,
      `Cobramos ${sum} de ${name} con el pago automático el ${due.es}. ${NOTHING_TO_DO.es}`,
    );
  const open = isPastDue(plan)
    ? words(
        `${sum} for ${name} was due on ${due.en}. Please pay it soon, so that you keep your coverage.`,
        `${sum} de ${name} venció el ${due.es}. Páguelo pronto para no perder su cobertura.`,
      )
    : words(`${sum} for ${name} is due on ${due.en}.`, `${sum} de ${name} vence el ${due.es}.`);
  if (!planned) return open;
  return isDue
    ? words(`${open.en} ${planned.en}`, `${open.es} ${planned.es}`)
    : words(`${planned.en} ${open.en} ${NOTHING_TO_DO.en}`, `${planned.es} ${open.es} ${NOTHING_TO_DO.es}`);
}

/** What is due for all premiums of the account, by the same rules as on the pages. */
export function owingWords(payee: Payee): Words {
  const plans = plansFor(payee);
  const { amount, plans: open } = whatToPay(plans, schedulesFor(payee));
  const total = dollars(amount);
  const lines = [
    ...(open.length > 1 ? [words(`You owe *${total}* in all.`, `Debe *${total}* en total.`)] : []),
    ...plans.map(plan => premiumWords(payee, plan, open.includes(plan))),
    ...(plans.some(isOwed) ? [] : [words('There is nothing to pay today.', 'Hoy no hay nada que pagar.')]),
  ];
  return inWords(language => lines.map(line => line[language]).join('\n'));
}
